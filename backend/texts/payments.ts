import type { Texts } from '.';

export const paymentsTexts: Texts = {
  PAYMENT_ERROR: [
    'The payment could not be started. Please try again.',
    'تعذر بدء عملية الدفع. يرجى المحاولة مرة أخرى.',
  ],
  PAYMENT_SUCCESS: ['Payment successful', 'تم الدفع بنجاح'],
  PAYMENT_SUCCESS_DESC: [
    'Thank you. We have received your payment.',
    'شكرًا لك. لقد استلمنا دفعتك.',
  ],
  PAYMENT_FAILED: ['Payment failed', 'لم تتم عملية الدفع'],
  PAYMENT_FAILED_DESC: ['Nothing was taken from your account.', 'لم يُخصم أي مبلغ من حسابك.'],
  WHEEL_ROTATE: ['Spin the wheel', 'أدِر العجلة'],

  FAILED_LOADING_PAY_MOB_IFRAME: [
    'The payment page could not be opened. Please try again.',
    'تعذر فتح صفحة الدفع. يرجى المحاولة مرة أخرى.',
  ],
  RENEWAL_SEND_VERIFICATION_SUCCESS: [
    'We have sent a code to your phone.',
    'أرسلنا رمزًا إلى هاتفك.',
  ],
  RENEWAL_SEND_VERIFICATION_ERROR: [
    'We could not send you a code. Please try again.',
    'تعذر إرسال الرمز. يرجى المحاولة مرة أخرى.',
  ],
  RENEWAL_CODE_VERIFICATION_SUCCESS: ['Paid with your points.', 'تم الدفع بنقاطك.'],
  RENEWAL_CODE_VERIFICATION_ERROR: [
    'The payment with your points did not work. Please check the code.',
    'لم يتم الدفع بالنقاط. يرجى التحقق من الرمز.',
  ],

  PAYMENT_FAWRY_CHECKOUT_DESCRIPTION: [
    'The payment opens on the page of the card provider.',
    'تُستكمل عملية الدفع على صفحة مزود البطاقات.',
  ],
  PAYMENT_FAWRY_CHECKOUT_BUTTON: ['Pay now', 'ادفع الآن'],

  MPESA_PAYMENT_TITLE: ['Which phone do you pay with?', 'بأي هاتف تريد الدفع؟'],
  MPESA_PAYMENT_FIRST_OPTION: ['My registered number', 'رقمي المسجل'],
  MPESA_PAYMENT_SECOND_OPTION: ['Another number', 'رقم آخر'],
  MPESA_PAYMENT_NUMBER_TITLE: ['Mobile number', 'رقم الموبايل'],
  MPESA_PAYMENT_NUMBER_PLACEHOLDER: ['712 345 678', '712 345 678'],
  MPESA_PAYMENT_PHONE_ERROR_MESSAGE: [
    'Please enter a Kenyan mobile number, digits only.',
    'يرجى إدخال رقم موبايل كيني بالأرقام فقط.',
  ],
  MPESA_PAYMENT_SUCCESS_MAIN_TEXT: [
    'We have sent the request to your phone.',
    'أرسلنا الطلب إلى هاتفك.',
  ],
  MPESA_PAYMENT_SUCCESS_SUB_TEXT: [
    'Confirm it there with your M-Pesa PIN.',
    'أكّده هناك برقم إم-بيسا السري.',
  ],
  MPESA_PAYMENT_SUCCESS_BUTTON: ['Back to home', 'العودة إلى الرئيسية'],

  // The history; the side menu has its title.
  PAYMENTS_CANCEL_DROPDOWN: ['Cancel', 'إلغاء'],
  PAYMENTS_MEMBER_NO_PAYMENTS: ['There are no payments here yet.', 'لا توجد مدفوعات هنا بعد.'],
  PAYMENTS_DATE: ['Date', 'التاريخ'],
  PAYMENTS_TIME: ['Time', 'الوقت'],
  PAYMENTS_PRICE: ['Amount', 'المبلغ'],
  PAYMENTS_PAYMENT_METHOD: ['Paid with', 'طريقة الدفع'],
  PAYMENTS_DETAILS: ['Details', 'التفاصيل'],
  PAYMENTS_SHOW_RECEIPT: ['Show the receipt', 'عرض الإيصال'],
  PAYMENTS_RECEIPT_POPUP_TITLE: ['Your receipt', 'إيصالك'],
  PAYMENTS_SCAN_RECEIPT: ['Open the receipt', 'فتح الإيصال'],

  // What the status of a member in the member database means.
  USER_STATUS_NOT_LOGGED_IN: ['Sign in to see your renewal.', 'سجّل الدخول لعرض تجديد عضويتك.'],
  USER_STATUS_102: [
    'Your membership is suspended. Please contact the club to renew it.',
    'عضويتك موقوفة. يرجى التواصل مع النادي لتجديدها.',
  ],
  USER_STATUS_103: ['Your membership has been cancelled.', 'أُلغيت عضويتك.'],

  // Why a member can or can't buy the prime membership.
  PRIME_OFFERED: ['You can add the prime membership.', 'يمكنك إضافة عضوية برايم.'],
  PRIME_OWNED: ['You are a prime member.', 'أنت عضو برايم.'],
  PRIME_NOT_OFFERED: ['Your club has no prime membership.', 'لا تتوفر عضوية برايم في ناديك.'],

  // The ways to pay, by their ids in the ERP.
  PaymentMethod_1: ['Cash', 'نقدًا'],
  PaymentMethod_2: ['Fawry (card or outlet)', 'فوري (بطاقة أو منفذ دفع)'],
  PaymentMethod_3: ['Paymob (card)', 'باي موب (بطاقة)'],
  PaymentMethod_4: ['Points', 'النقاط'],
  PaymentMethod_5: ['Visa', 'فيزا'],
  PaymentMethod_6: ['Fawry (card, in the app)', 'فوري (بطاقة، من داخل التطبيق)'],
  PaymentMethod_7: ['Cash on delivery', 'نقدًا عند الاستلام'],
  PaymentMethod_8: ['M-Pesa', 'إم-بيسا'],
  PaymentMethod_9: ['Paymob (card or mobile wallet)', 'باي موب (بطاقة أو محفظة إلكترونية)'],
};
