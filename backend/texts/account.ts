import type { Texts } from '.';

export const accountTexts: Texts = {
  // Profile
  PROFILE_HEADER_TITLE: ['My profile', 'ملفي الشخصي'],
  NUMBER: ['Mobile number', 'رقم الموبايل'],
  PROFILE_CHANGE_BUTTON: ['Change', 'تغيير'],
  PROFILE_CHANGE_VERIFY: ['Save', 'حفظ'],
  DATA_SAVED_SUCCESSFULLY: ['Saved', 'تم الحفظ'],
  EMAIL_IS_VERIFIED: ['Confirmed', 'تم التأكيد'],
  VERIFICATION_SENT_EMAIL_TEXT: [
    'Please follow the link we e-mailed you',
    'يرجى فتح الرابط المرسل إلى بريدك',
  ],
  VERIFICATION_EMAIL_SUCCESS_MESSAGE: [
    'We have sent you an e-mail. Open the link in it to confirm your address.',
    'أرسلنا إليك رسالة. افتح الرابط الموجود بها لتأكيد بريدك الإلكتروني.',
  ],
  RENEWAL_SEND_VERIFICATION_FAILED_TITLE: ['No e-mail sent', 'لم يتم إرسال الرسالة'],
  VERIFICATION_EMAIL_FAILED_MESSAGE: [
    'The confirmation e-mail could not be sent. Please try again later.',
    'تعذر إرسال رسالة التأكيد. يرجى المحاولة لاحقًا.',
  ],
  RESEND_OTP_ERROR: [
    'The code could not be sent again. Please start over.',
    'تعذرت إعادة إرسال الرمز. يرجى البدء من جديد.',
  ],

  // Mobile numbers
  CHANGE_PHONE_NUMBER_HEDER_TEXT: ['Change mobile number', 'تغيير رقم الموبايل'],
  CHANGE_PHONENUMBER: ['Change number', 'تغيير الرقم'],
  INVALID_PHONE_NUMBER: ['Please enter a valid mobile number.', 'يرجى إدخال رقم موبايل صحيح.'],
  CHANGE_PHONE_NUMBER_ACTIVATION_CODE: [
    'Enter the code that we have sent to your new number.',
    'أدخل الرمز المرسل إلى رقمك الجديد.',
  ],
  BACK_TO_PROFILE: ['Back to my profile', 'العودة إلى ملفي الشخصي'],
  SUCCED_SCREEN_VERIFIED_PHONE_NUMBER_DESCRIPTION: [
    'Mobile number changed',
    'تم تغيير رقم الموبايل',
  ],
  SUCCED_SCREEN_VERIFIED_PHONE_NUMBER_TITLE: [
    'From now on our codes and messages go to your new number.',
    'ستصلك رموزنا ورسائلنا على رقمك الجديد من الآن.',
  ],
  UPDATE_PHONE_NUMBER_TITLE: ['Update your mobile number', 'تحديث رقم الموبايل'],
  REGISTRATION_PHONE_PLACEHOLDER: ['Mobile number', 'رقم الموبايل'],
  VERIFY: ['Send the code', 'إرسال الرمز'],
  PHONE_VERIFICATION_TITLE: ['Confirm your number', 'تأكيد الرقم'],
  UPDATE_PHONE_VERIFICATION_MESSAGE: [
    'Enter the 4 digits that we have sent to your new number',
    'أدخل الأرقام الأربعة المرسلة إلى رقمك الجديد',
  ],
  VALIDATE: ['Confirm', 'تأكيد'],
  CODE: ['Code', 'الرمز'],
  PHONE_UPDATED: [
    'Your mobile number has been updated. Please sign in again.',
    'تم تحديث رقم موبايلك. يرجى تسجيل الدخول مرة أخرى.',
  ],

  // Membership code
  QR_CODE: ['QR code', 'رمز QR'],
  QR_CODE_WARNING: [
    'Show this code at the gate. It is valid for',
    'اعرض هذا الرمز عند البوابة. صالح لمدة',
  ],
  QR_CODE_INFO: [
    'The code is yours alone. A picture of it opens no gate once the time is up.',
    'هذا الرمز خاص بك وحدك، ولا تعمل صورته بعد انتهاء الوقت.',
  ],

  // Leads
  LEAD_LOGIN: ['Discover Tavrosa', 'اكتشف تافروسا'],
  LEAD_VERIFICATION_TITLE: ['Confirm your number', 'تأكيد الرقم'],
  LEAD_WELCOME_SCREEN: ['Good to have you here', 'سعداء بوجودك معنا'],
  NAME: ['Name', 'الاسم'],
  PHONE: ['Mobile number', 'رقم الموبايل'],
  LEAD_TERMS_CONDITIONS: ['I accept the terms and conditions', 'أوافق على الشروط والأحكام'],
  NAME_REQUIRED: ['Please enter your name.', 'يرجى إدخال اسمك.'],
  PHONE_REQUIRED: ['Please enter your mobile number.', 'يرجى إدخال رقم الموبايل.'],
  PHONE_INVALID: [
    'Please enter 11 digits, such as 01001234567.',
    'يرجى إدخال 11 رقمًا، مثل 01001234567.',
  ],
  TERMS_REQUIRED: ['Please accept the terms to go on.', 'يرجى الموافقة على الشروط للمتابعة.'],
  LOGIN_DONE: ['A code is on its way to you.', 'الرمز في طريقه إليك.'],
  LOGIN_ERROR: [
    'The code could not be sent. Please try again.',
    'تعذر إرسال الرمز. يرجى المحاولة مرة أخرى.',
  ],
  VERIFY_PHONE_DONE: ['Welcome to Tavrosa', 'مرحبًا بك في تافروسا'],
  VERIFY_PHONE_ERROR: [
    'The code could not be checked. Please try again.',
    'تعذر التحقق من الرمز. يرجى المحاولة مرة أخرى.',
  ],
  SPIN_WHEEL_ERROR: [
    'The wheel is stuck. Please try again later.',
    'تعذر تدوير العجلة. يرجى المحاولة لاحقًا.',
  ],

  // Mobile numbers of the family
  MEMBER_DATA_UPDATE_SCREEN_TITLE: ['Family mobile numbers', 'أرقام موبايل العائلة'],
  MEMBER_DATA_UPDATE_NO_ACCESSS: [
    'Only the main member can change the family’s numbers.',
    'العضو الأساسي وحده يمكنه تغيير أرقام العائلة.',
  ],
  MEMBER_DATA_UPDATE_GET_ERROR: [
    'The family could not be loaded. Please try again.',
    'تعذر تحميل بيانات العائلة. يرجى المحاولة مرة أخرى.',
  ],
  MEMBER_DATA_UPDATE_UPDATE_SUCCESS: ['The number has been saved.', 'تم حفظ الرقم.'],
  MEMBER_DATA_UPDATE_UPDATE_ERROR: [
    'The number could not be saved. Please try again.',
    'تعذر حفظ الرقم. يرجى المحاولة مرة أخرى.',
  ],
  MEMBER_DATA_UPDATE_PHONE_NUMBER_IN_USED: [
    'Somebody in your family has this number already.',
    'هذا الرقم مسجل بالفعل لأحد أفراد العائلة.',
  ],
  MEMBER_DATA_UPDATE_WARNING_TEXT_1: [
    'This number belongs to the account of',
    'هذا الرقم مرتبط بحساب',
  ],
  MEMBER_DATA_UPDATE_WARNING_TEXT_2: [
    'and can only be changed there.',
    'ولا يمكن تغييره إلا من خلاله.',
  ],
  MEMBER_DATA_UPDATE_TERMS_TEXT: [
    'Codes for registering in the app go to this number. Make sure that it belongs to the member.',
    'تُرسل رموز التسجيل في التطبيق إلى هذا الرقم. تأكد من أنه يخص العضو.',
  ],
  MEMBER_DATA_UPDATE_CONFIRMATION_TEXT_1: ['New mobile number of', 'رقم الموبايل الجديد لـ'],
  MEMBER_DATA_UPDATE_PHONE: ['Mobile number', 'رقم الموبايل'],
  NOT_REGISTERED_FROM_APP: ['Not registered in the app', 'غير مسجل في التطبيق'],
  CANCEL: ['Cancel', 'إلغاء'],
  SAVE: ['Save', 'حفظ'],
  ET_SEARCH: ['Search', 'بحث'],

  // Limited access
  'LIMITED_USER_BANNER_DAYS-TRAILING-TEXT': [
    'days of limited access left',
    'الأيام المتبقية من الدخول المحدود',
  ],
  LIMITED_USER_BANNER_ACTIVATE: ['Get full access', 'تفعيل الحساب'],
  LIMITED_USER_PLACEHOLDER_REMAINING_DAYS_BEFORE: ['You have', 'المدة المتبقية:'],
  LIMITED_USER_PLACEHOLDER_REMAINING_DAYS_AFTER: ['days left', '(بالأيام)'],
  LIMITED_USER_PLACEHOLDER_ACCOUNT_SUSPENDED: [
    'Your access is limited for now.',
    'حسابك محدود الصلاحيات حاليًا.',
  ],
  LIMITED_USER_PLACEHOLDER_FILL_DATA: [
    'Complete your details, and this page opens to you.',
    'أكمل بياناتك لتتمكن من استخدام هذه الصفحة.',
  ],
  PHONE_NUMBER_NOT_REGISTERED: ['We do not know this number yet', 'هذا الرقم غير مسجل لدينا'],
  UPDATE_PHONE_NUMBER_DESC: [
    'Your account is ready. To protect your membership it stays limited until you have told us who you are.',
    'حسابك جاهز. لحماية عضويتك يظل محدودًا إلى أن تؤكد هويتك.',
  ],
  LIMITED_ACCESS_ONLY: ['You have limited access for', 'صلاحياتك محدودة. المدة المتبقية:'],
  LIMITED_ACCESS_REMAINING_DAYS: ['days.', '(بالأيام)'],
  DISABLED_FEATURE_1: ['No points and offers', 'لا يمكنك استخدام النقاط والعروض'],
  DISABLED_FEATURE_2: ['No sports bookings', 'لا يمكنك حجز الأنشطة الرياضية'],
  DISABLED_FEATURE_3: ['Access ends after', 'المدة المتبقية للدخول:'],
  LIMITED_ACCESS_DAYS: ['days', '(بالأيام)'],
  DISABLED_FEATURE_4: ['No payments for the family', 'لا يمكنك الدفع لأفراد العائلة'],
  LIMITED_ACCESS_BUTTON_TEXT: ['Complete my details', 'استكمال بياناتي'],

  // Suspended account
  SUSPENDED_ACCOUNT_TEXT: ['Account suspended', 'الحساب موقوف'],
  SUSPENDED_ACCOUNT_ACCOUNT_PROBLEM: [
    'There is a problem with your membership. Please contact us, and we will sort it out together.',
    'هناك مشكلة في عضويتك. يرجى التواصل معنا لنحلها معًا.',
  ],
  SUSPENDED_ACCOUNT_CALL_CUSTOMER_SERVICE: ['Call customer service', 'الاتصال بخدمة العملاء'],
  SUSPENDED_ACCOUNT_CHAT: ['Chat with us', 'تحدث معنا'],
  CUSTOMER_SERVICE_NUMBER: ['19190', '19190'],
  CUSTOMER_SERVICE_NUMBER_KEN: ['+254700000190', '+254700000190'],
};
