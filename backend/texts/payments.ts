import type { Texts } from '.';

export const paymentsTexts: Texts = {
  PAYMENT_ERROR: [
    'The payment could not be started. Please try again.',
    'تعذر بدء عملية الدفع. يرجى المحاولة مرة أخرى.',
  ],
  PAYMENT_SUCCESS: ['Payment successful', 'تم الدفع بنجاح'],
  PAYMENT_SUCCESS_DESC: [
    'Thank you. You will find it among your payments.',
    'شكرًا لك. ستجد العملية ضمن مدفوعاتك.',
  ],
  PAYMENT_FAILED: ['Payment failed', 'لم تتم عملية الدفع'],
  PAYMENT_FAILED_DESC: ['Nothing was taken from your account.', 'لم يُخصم أي مبلغ من حسابك.'],
  CONTINUE: ['Continue', 'متابعة'],
  WHEEL_ROTATE: ['Spin the wheel', 'أدِر العجلة'],

  // The ways to pay, by their ids in the ERP.
  PaymentMethod_1: ['Cash', 'نقدًا'],
  PaymentMethod_2: ['Card or payment outlet', 'بطاقة أو منفذ دفع'],
  PaymentMethod_3: ['Debit or credit card', 'بطاقة خصم أو ائتمان'],
  PaymentMethod_4: ['Points', 'النقاط'],
  PaymentMethod_5: ['Visa', 'فيزا'],
  PaymentMethod_6: ['Card, paid in the app', 'بطاقة من داخل التطبيق'],
  PaymentMethod_7: ['Cash on delivery', 'نقدًا عند الاستلام'],
  PaymentMethod_8: ['M-Pesa', 'إم-بيسا'],
  PaymentMethod_9: ['Card or mobile wallet', 'بطاقة أو محفظة إلكترونية'],
};
