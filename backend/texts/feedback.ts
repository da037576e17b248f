import type { Texts } from '.';

export const feedbackTexts: Texts = {
  // The request for a call
  CUSTOMER_SERVICE_FORM_TITLE: ['We will call you', 'اطلب مكالمة'],
  CUSTOMER_SERVICE_FORM_NAME_PLACEHOLDER: ['Your name', 'الاسم'],
  CUSTOMER_SERVICE_FORM_NAME_ERROR: ['Please enter your name.', 'يرجى إدخال اسمك.'],
  CUSTOMER_SERVICE_FORM_NUMBER_PLACEHOLDER: ['Mobile number', 'رقم الموبايل'],
  CUSTOMER_SERVICE_FORM_PHONE_ERROR: [
    'Please enter a valid mobile number.',
    'يرجى إدخال رقم موبايل صحيح.',
  ],
  CUSTOMER_SERVICE_FORM_BRANCH_PLACEHOLDER: ['Branch', 'الفرع'],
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

  // Ratings
  VERY_GOOD: ['Very good', 'جيد جدًا'],
  GOOD: ['Good', 'جيد'],
  NORMAL: ['Fair', 'مقبول'],
  BAD: ['Bad', 'سيئ'],
  VERY_BAD: ['Very bad', 'سيئ جدًا'],

  // The survey
  MODAL_SURVEY_TEXT: [
    'Tell us what is good and what isn’t. It takes two minutes.',
    'أخبرنا بما أعجبك وما لم يعجبك. لن يستغرق الأمر سوى دقيقتين.',
  ],
  SURVEY_ONBOARDING_MAIN_TITLE: ['Your opinion counts', 'رأيك يهمنا'],
  SURVEY_ONBOARDING_MAIN_SUBTITLE: [
    'You can stop at any time and go on later. Your answers stay on this phone until you send them.',
    'يمكنك التوقف في أي وقت والمتابعة لاحقًا. تبقى إجاباتك على هاتفك حتى ترسلها.',
  ],
  START_SURVEY_BUTTON_TITLE: ['Start', 'ابدأ'],
  SURVEY_QUESTION_NUMBER: ['Question', 'السؤال'],
  SURVEY_FROM: ['of', 'من'],
  SURVEY_PREVIOUS_QUESTION: ['Previous', 'السابق'],
  SURVEY_NEXT_QUESTION: ['Next', 'التالي'],
  SURVEY_SEND_ANSWERS: ['Send my answers', 'إرسال إجاباتي'],
  SURVEY_ANSWER_PLACEHOLDER: ['Your answer', 'إجابتك'],
  ANOTHER_ANSWER_TITLE: ['Another answer', 'إجابة أخرى'],
  SURVEY_QUESTION_TITLE: ['In your own words', 'اكتبها بكلماتك'],
  SURVEY_NOT_ELIGIBLE: ['This doesn’t concern me', 'لا ينطبق عليّ'],
  SURVEY_THANK_MESSAGE_TITLE: ['Thank you!', 'شكرًا لك!'],
  SURVEY_THANK_MESSAGE: [
    'Your answers have reached us. We will tell you what comes of them.',
    'وصلتنا إجاباتك، وسنخبرك بما نحققه بناءً عليها.',
  ],
  SURVEY_EXIT_BUTTON: ['Back to the club', 'العودة إلى النادي'],
  SURVEY_HEADER_TITLE: ['Survey', 'استبيان'],
  SURVEY_SUBMITTED_BEFORE_TITLE: ['You have already answered', 'لقد أجبت من قبل'],
  SURVEY_SUBMITTED_BEFORE_SUBTITLE: [
    'Thank you for your answers. We will ask you again next season.',
    'شكرًا على إجاباتك. سنسألك مجددًا في الموسم القادم.',
  ],

  // The rating of facilities
  RATING_FACILITY_INTRO_TITLE: ['How do you like it here?', 'ما رأيك في مرافقنا؟'],
  RATING_FACILITY_INTRO_DESCRIPTION: [
    'Every pool, court and hall has a code on its wall. Scan it and tell us what you think.',
    'ستجد رمزًا على جدار كل مسبح وملعب وقاعة. امسحه وأخبرنا برأيك.',
  ],
  RATING_FACILITY_INTRO_RATE_NOW: ['Scan a code', 'مسح الرمز'],
  RATING_FACILITY_INTRO_LEAVE_BUTTON: ['Not now', 'ليس الآن'],
  'PLEASE_SCAN_CODE ': [
    'Hold the camera over the code at the facility.',
    'وجّه الكاميرا نحو الرمز الموجود في المرفق.',
  ],
  INVALID_QR_CODE: [
    'We don’t know this code. Please try another one.',
    'هذا الرمز غير معروف. يرجى تجربة رمز آخر.',
  ],
  RATING_FACILITY_SATISFIED: ['How satisfied are you?', 'ما مدى رضاك؟'],
  IMPROVE_THE_SERVICES_TEXT: ['What should we improve?', 'ما الذي ينبغي أن نحسّنه؟'],
  NOTES: ['Something else', 'ملاحظات أخرى'],
  IS_REQUIRED: ['We need an answer here', 'إجابة مطلوبة'],
  PLS_ANSWER_ALL_REQUIRED: [
    'Please answer everything that has a star.',
    'يرجى الإجابة عن كل ما يحمل علامة النجمة.',
  ],
  RATE_FACILITY: ['Send my rating', 'إرسال تقييمي'],
  UPDATE_RATE_FACILITY: ['Change my rating', 'تعديل تقييمي'],
  PREVIOUSLY_RATED_TEXT: ['You have rated this before', 'لقد قيّمت هذا المرفق من قبل'],
  PREVIOUSLY_RATED_DESC: [
    'Has anything changed since? You can change your rating at any time.',
    'هل تغير شيء منذ ذلك الحين؟ يمكنك تعديل تقييمك في أي وقت.',
  ],
  UPDATE_RATE_FACILITY_SUBMIT_BTN: ['Change my rating', 'تعديل تقييمي'],
  SUCCESSED_SCREEN_TITLE: ['Thank you!', 'شكرًا لك!'],
  SUCCESSED_SCREEN_DESCRIPTION: [
    'Your rating goes straight to the team of the facility.',
    'يصل تقييمك مباشرة إلى فريق المرفق.',
  ],
};
