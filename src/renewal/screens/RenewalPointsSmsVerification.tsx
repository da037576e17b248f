import { paymentStore } from '@/payments/stores/NewPaymentStore';

import { PointsCodeScreen } from '../components/PointsCodeScreen';

/** No screen opens it. */
const RenewalPointsSmsVerification = () => <PointsCodeScreen store={paymentStore} asksFirst />;

export default RenewalPointsSmsVerification;
