import type { Texts } from '.';

export const feedbackTexts: Texts = {
  // The request for a call
  CUSTOMER_SERVICE_FORM_TITLE: ['We will call you', 'اطلب مكالمة'],
  CUSTOMER_SERVICE_FORM_NAME_PLACEHOLDER: ['Your name', 'الاسم'],
  CUSTOMER_SERVICE_FORM_NAME_ERROR: ['Please enter your name.', 'يرجى إدخال اسمك.'],
  CUSTOMER_SERVICE_FORM_NUMBER_PLACEHOLDER: ['Phone number', 'رقم الهاتف'],
  CUSTOMER_SERVICE_FORM_PHONE_ERROR: [
    'Please enter a phone number that exists.',
    'يرجى إدخال رقم هاتف صحيح.',
  ],
  CUSTOMER_SERVICE_FORM_BRANCH_PLACEHOLDER: ['Your club', 'النادي'],
  CUSTOMER_SERVICE_FORM_BUTTON_LABEL: ['Call me', 'اتصلوا بي'],
  CUSTOMER_SERVICE_FORM_SUCESS_MESSAGE: [
    'Thank you. We will call you back soon.',
    'شكرًا لك. سنتصل بك قريبًا.',
  ],
  CUSTOMER_SERVICE_FORM_ERROR_MESSAGE: [
    'Your request was not sent. Please check what you entered and try again.',
    'لم يتم إرسال طلبك. يرجى مراجعة بياناتك والمحاولة مرة أخرى.',
  ],

  // The chat
  CHAT_OPENING: ['Connecting you with customer service…', 'جارٍ توصيلك بخدمة العملاء…'],

  // Outside the working hours
  CUSTOMER_SERVICE_UNAVAILABLE_MODAL_OUT_OF_TIME: [
    'Our chat is closed right now',
    'المحادثة مغلقة حاليًا',
  ],
  CUSTOMER_SERVICE_UNAVAILABLE_NOW: [
    'Customer service can’t answer the chat at this hour.',
    'لا يمكن لخدمة العملاء الرد على المحادثات في هذا الوقت.',
  ],
  CUSTOMER_SERVICE_UNAVAILABLE_MODAL_HOTLINE_TEXT: [
    'Call our hotline: 19190',
    'اتصل بالخط الساخن: 19190',
  ],
  CUSTOMER_SERVICE_UNAVAILABLE_MODAL_EMAIL: [
    'Or write to us, and you will have an answer by tomorrow.',
    'أو راسلنا، وسيصلك ردنا في موعد أقصاه الغد.',
  ],
  CUSTOMER_SERVICE_UNAVAILABLE_MODAL_SEND_EMAIL_BTN: ['Write an e-mail', 'إرسال بريد إلكتروني'],

  // The chat
  CUSTOMER_SERVICE_CONNECTION_ERROR_TITLE: ['The chat did not open', 'تعذر فتح المحادثة'],
  CUSTOMER_SERVICE_CONNECTION_ERROR_BODY: [
    'Please check your connection and try again.',
    'يرجى التحقق من اتصالك بالإنترنت والمحاولة مرة أخرى.',
  ],
  FRESHCHAT_INITIALIZATION_FAILURE_MESSAGE: [
    'The chat with customer service is not ready.',
    'المحادثة مع خدمة العملاء غير جاهزة.',
  ],
  CHAT_TOPIC_Inbox: ['Inbox', 'الرسائل'],
  CHAT_TOPIC_Ideas: ['Ideas', 'الاقتراحات'],
  CHAT_WELCOME: ['You are talking to Tavrosa customer service', 'أنت تتحدث مع خدمة عملاء تافروسا'],
  CHAT_MESSAGE: ['Write a message', 'اكتب رسالة'],
  CHAT_SEND: ['Send', 'إرسال'],
  CHAT_NOT_SENT: ['Not sent. Please try again.', 'لم يتم الإرسال. يرجى المحاولة مرة أخرى.'],
  CHAT_NOT_LOADED: ['The messages could not be loaded.', 'تعذر تحميل الرسائل.'],
};
