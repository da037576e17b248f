import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

import type { PaymentMethodERP } from '../vocabulary';

/** A line of an ERP cart; the spelling is the ERP's. */
export interface CartItem {
  amount: Amount;
  description: string;
  /** The company that receives the money. */
  compnyCodeId: number;
  image: '';
  quantity: 1;
  sku: '';
  transactionSystemId: number;
  systemItemId: Id;
  /** Whose separation the line pays for. */
  fileNumber?: Id;
}

export interface MultiPaymentRequest {
  paymentMethod: PaymentMethodERP;
  transactionOwnerID: string;
  transactionSystem: number;
  cartItems: CartItem[];
  description: string;
}

export interface PayRequest {
  /** The currency is the same in every country. */
  amount: { currency: 'EGP'; paymentMethod: PaymentMethodERP; total: number };
  company: number;
  customer: { name?: string; customerProfileId: string; email?: string; mobile?: string };
  paymentMethod: 'CARD';
  paymentStatus: 1;
  returnUrl: '';
  transaction: {
    description: string;
    expiry: '';
    imageUrl: '';
    installmentNo: string;
    link: '';
    paidForID: Id | undefined;
    transactionID: string;
    transactionOwnerID: string;
  };
  message: '';
  eReceiptDto: Record<string, never>;
}
