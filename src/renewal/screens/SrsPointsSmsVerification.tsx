import { oldPaymentStore } from '@/payments/stores/OldPaymentStore';

import { PointsCodeScreen } from '../components/PointsCodeScreen';

/** Follows the summary, which has worked out the points. */
const SrsPointsSmsVerification = () => <PointsCodeScreen store={oldPaymentStore} />;

export default SrsPointsSmsVerification;
