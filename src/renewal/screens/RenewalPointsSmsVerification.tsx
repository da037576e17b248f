import { paymentStore } from '@/payments/stores/NewPaymentStore';

import { PointsCodeScreen } from '../components/PointsCodeScreen';

const RenewalPointsSmsVerification = () => <PointsCodeScreen store={paymentStore} />;

export default RenewalPointsSmsVerification;
