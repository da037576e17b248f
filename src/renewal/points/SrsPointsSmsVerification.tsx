import { oldPaymentStore } from '@/payments/OldPaymentStore';

import { PointsCodeScreen } from './PointsCodeScreen';

/** Follows the summary, which has worked out the points. */
const SrsPointsSmsVerification = () => <PointsCodeScreen store={oldPaymentStore.methods} />;

export default SrsPointsSmsVerification;
