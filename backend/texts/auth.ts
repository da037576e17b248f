import type { Texts } from '.';

export const authTexts: Texts = {
  // Welcome
  FIRST_WELCOME_MAIN_TEXT: ['Your club, always with you', 'ناديك معك أينما كنت'],
  FIRST_WELCOME_SUB_TEXT: [
    'Your card, the news and a chat with the club.',
    'بطاقتك وأخبار ناديك والدردشة معنا في مكان واحد.',
  ],
  SECOND_WELCOME_MAIN_TEXT: ['Made for the whole family', 'لكل أفراد العائلة'],
  SECOND_WELCOME_SUB_TEXT: [
    'Academies, trips and events for every age, in one place.',
    'أكاديميات ورحلات وفعاليات لكل الأعمار في مكان واحد.',
  ],
  THIRD_WELCOME_MAIN_TEXT: ['Every visit counts', 'كل زيارة لها مكافأة'],
  THIRD_WELCOME_SUB_TEXT: [
    'Collect points at the club and spend them on what you love.',
    'اجمع النقاط في النادي واستبدلها بما تحب.',
  ],
  REGISTER: ['Register', 'إنشاء حساب'],
  LOGIN_AS_MEMBER: ['Sign in as a member', 'دخول الأعضاء'],
  LOGIN_AS_LEAD: ['I’d like to join', 'أرغب في الانضمام'],
  LOGIN_AS_VISITOR: ['Continue as a visitor', 'المتابعة كزائر'],

  // The end of a limited member's access
  LIMITED_USER_CUSTOMER_STOP_SERVICES: ['Your access has ended', 'انتهت صلاحية دخولك'],
  LIMITED_USER_CUSTOMER_DESCRIPTION: [
    'The time to complete your details is over. Update them or talk to us, and you will be back in no time.',
    'انتهت المدة المحددة لاستكمال بياناتك. حدّث بياناتك أو تواصل معنا لتعود إلى استخدام التطبيق.',
  ],
  LIMITED_USER_UPDATE_DATA_BUTTON: ['Update my details', 'تحديث بياناتي'],
  LIMITED_USER_CUSTOMER_SERVICE_BUTTON: ['Talk to customer service', 'التحدث مع خدمة العملاء'],

  // Membership and password fields
  LOGIN: ['Sign in', 'تسجيل الدخول'],
  MEMBERSHIP_ID: ['Membership number', 'رقم العضوية'],
  SEQUENCE_NUMBER: ['Sequence', 'الرقم التسلسلي'],
  SEQUENCE_NUMBER_RULE: [
    'The sequence number is written in digits only.',
    'يتكون الرقم التسلسلي من أرقام فقط.',
  ],
  LOGIN_MEMBERSHIP_PLACEHOLDER: ['1234', '1234'],
  LOGIN_SEQUENCE_PLACEHOLDER: ['1', '1'],
  LOGIN_PASSWORD_PLACEHOLDER: ['Your password', 'كلمة المرور'],
  REGISTRATION_MEMBERSHIP_PLACEHOLDER: ['1234', '1234'],
  REGISTRATION_SEQUENCE_PLACEHOLDER: ['1', '1'],
  PASSWORD: ['Password', 'كلمة المرور'],
  DO_YOU_FORGET_PASSWORD: ['Forgot your password?', 'نسيت كلمة المرور؟'],

  // Registration
  CHOOSE_CONFIRM_MEMBERSHIP_METHOD: [
    'Where should we send your code?',
    'إلى أي رقم نرسل رمز التأكيد؟',
  ],
  UPDATE_PHONE_MESSAGE: [
    'We have no mobile number for this membership. Update your details to go on.',
    'لا يوجد رقم موبايل مسجل لهذه العضوية. حدّث بياناتك للمتابعة.',
  ],
  LIMITED_USER_CHANGE_PHONE_NUMBER: ['Use a new mobile number', 'استخدام رقم موبايل جديد'],
  CONFIRM_MEMBERSHIP: ['Send the code', 'إرسال الرمز'],
  NEXT: ['Next', 'التالي'],
  NO_PHONE_NUMBERS_UPDATE_DATA_TXT: ['Update my details', 'تحديث بياناتي'],
  NATIONAL_ID_CHECK: [
    'Type the national ID number that the club has on file for you.',
    'اكتب الرقم القومي المسجل لدى النادي.',
  ],
  PASSPORT_NO_CHECK: [
    'Type the passport number that the club has on file for you.',
    'اكتب رقم جواز السفر المسجل لدى النادي.',
  ],
  NATIONAL_ID: ['National ID number', 'الرقم القومي'],
  PASSPORT_NUMBER: ['Passport number', 'رقم جواز السفر'],
  NEW_PHONE: ['New mobile number', 'رقم الموبايل الجديد'],
  FOOTER_TITLE: ['Need help?', 'تحتاج مساعدة؟'],
  WELCOME: ['Welcome', 'مرحبًا'],
  EMAIL: ['E-mail', 'البريد الإلكتروني'],
  REGISTRATION_EMAIL_PLACEHOLDER: ['name@example.com', 'name@example.com'],
  // The field runs from left to right.
  REGISTRATION_PASSWORD_PLACEHOLDER: ['At least 8 characters', '\u200f8 أحرف على الأقل'],

  // New passwords
  PASSWORD_LENGTH_MESSAGE: ['At least 8 characters', '8 أحرف على الأقل'],
  PASSWORD_ALPHA_MESSAGE: ['At least one Latin letter', 'حرف لاتيني واحد على الأقل'],
  PASSWORD_UNIQUNESS_MESSAGE: ['At least 3 different characters', '3 أحرف مختلفة على الأقل'],
  PASSWORDS_MATCHING: ['Both passwords match', 'كلمتا المرور متطابقتان'],
  VERIFY_PASSWORD_MISMATCH: ['The passwords do not match.', 'كلمتا المرور غير متطابقتين.'],
  CHANGE_PASSWORD_HEADER: ['Change password', 'تغيير كلمة المرور'],
  OLD_PASSWORD: ['Current password or code', 'كلمة المرور الحالية أو الرمز'],
  ENTER_NEW_PASSWORD: ['Choose a new password', 'اختر كلمة مرور جديدة'],
  NEW_PASSWORD: ['New password', 'كلمة المرور الجديدة'],
  CONFIRM_NEW_PASSWORD: ['New password again', 'أعد كتابة كلمة المرور الجديدة'],
  RE_PASSWORD: ['Password again', 'أعد كتابة كلمة المرور'],

  // Recovery
  FORGOT_PASS_CONFIRMATION_CODE: [
    'How would you like to get your code?',
    'كيف تفضل استلام رمز التأكيد؟',
  ],
  FORGOT_PASS_PHONE_NUMBER: ['By SMS to my phone', 'رسالة نصية على هاتفي'],
  CHANGE_PASS_SUCCESS_MESSAGE_TITLE: ['Password changed', 'تم تغيير كلمة المرور'],
  CHANGE_PASS_SUCCESS_MESSAGE: [
    'Your new password is ready to use.',
    'يمكنك استخدام كلمة المرور الجديدة الآن.',
  ],
  CONFIRMATION_NEW_PASSWORD: ['Your password has been changed.', 'تم تغيير كلمة المرور بنجاح.'],
  BACK_TO_HOME: ['Back to home', 'العودة إلى الرئيسية'],
};
