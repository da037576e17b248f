import { config } from '@/core/config';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';
import { isIOS } from '@/ui/platformConstants';

import { TermsPage } from '../TermsPage';

/** The terms of the camps, a document that only iOS draws by itself. */
export default function CampsTermsAndConditions() {
  const file = `${config.TV_URL}/UploadedImages/Camps/T&C/${isRTL ? 'AR' : 'EN'}.pdf`;
  const viewer = `${config.DOCUMENT_VIEWER_URL}?embedded=true&url=`;
  return (
    <TermsPage
      title={translate('CAMPS_TERMS_AND_CONDITIONS')}
      address={isIOS ? file : `${viewer}${encodeURIComponent(file)}`}
    />
  );
}
