import type { ComponentType } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native';
import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';
import type { DrawingProps } from '@/core/theme';

import type { OrderPaymentMethods, OrderType } from '../vocabulary';

/** What the main API needs to know of an order; the spelling is its own. */
export interface OrderRequest {
  orderType: OrderType;
  userId: Id | undefined;
  wifiPackages?: unknown[] | null;
  phoneNumber?: string | null;
  paymentMethod?: OrderPaymentMethods;
  sportsRervation?: { reservationId: Id; instalmentId: Id };
}

export interface TransactionRequest {
  orderId: Id | undefined;
  amount: Amount;
}

export interface FawryOrder {
  description: string;
  orderItems: {
    productSKU: string;
    description: string;
    price: number;
    quantity: string;
    weight: string;
  }[];
}

/** A way to pay an order, with what it does. */
export interface PaymentMethodOption {
  methodName: string;
  methodImage: ComponentType<DrawingProps> | ImageSourcePropType;
  methodImageStyles?: StyleProp<ImageStyle>;
  handler(): unknown;
}

export interface PointsPaymentRequest {
  /** From the text message. */
  code: string;
  points: number | undefined;
  transactionId: Id | undefined;
  /** For a reservation in an academy. */
  sku?: string;
  msisdn?: string;
}

export interface MPesaPaymentRequest {
  transactionId: Id | undefined;
  phoneNumber: string | undefined;
  amount: Amount;
}
