import { oldPaymentStore } from '@/payments/stores/OldPaymentStore';

import { PointsCodeScreen } from '../components/PointsCodeScreen';

const SrsPointsSmsVerification = () => <PointsCodeScreen store={oldPaymentStore} />;

export default SrsPointsSmsVerification;
