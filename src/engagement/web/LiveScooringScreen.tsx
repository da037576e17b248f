import { config } from '@/core/config';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import Header from '@/ui/pages/Header';

import { PageScreen } from '../PageScreen';

/** How the club's teams are doing right now. */
export default function LiveScooringScreen() {
  const { fromETicketingList } = useRouteParams('liveScooringScreen');
  const title = translate('LIVE_SCOORING');
  return (
    <PageScreen
      header={<Header title={title} fromEticketingList={!!fromETicketingList} />}
      title={title}
      address={config.LIVE_SCOORING_URL}
      needsInternet
    />
  );
}
