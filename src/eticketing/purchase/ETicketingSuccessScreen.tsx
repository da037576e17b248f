import { useRouteParams } from '@/core/hooks';

import { ResultScreen } from './ResultScreen';

export default function ETicketingSuccessScreen() {
  const params = useRouteParams('ETicketingSuccessScreen');
  return <ResultScreen isSuccess={true} {...params} />;
}
