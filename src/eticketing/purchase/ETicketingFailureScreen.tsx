import { useRouteParams } from '@/core/hooks';

import { ResultScreen } from './ResultScreen';

export default function ETicketingFailureScreen() {
  const params = useRouteParams('ETicketingFailureScreen');
  return <ResultScreen isSuccess={false} {...params} />;
}
