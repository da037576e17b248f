import type { Texts } from '.';

export const engagementTexts: Texts = {
  WHEEL_HEADER: ['Wheel of fortune', 'عجلة الحظ'],
  WHEEL_ABOUT: ['Spin and win', 'أدِر العجلة واربح'],
  WHEEL_DESCRIPTION: [
    'You have renewed, so one turn is yours. Every field of the wheel wins.',
    'لأنك جددت عضويتك، لك لفة واحدة. كل خانة في العجلة رابحة.',
  ],
  WHEEL_DESCRIPTION_LEAD: [
    'One turn on the house. What you win waits for you until you join.',
    'لفة هدية من النادي. ما تربحه محفوظ لك حتى تنضم إلينا.',
  ],
  WHEEL_ACCEPT: ['I accept:', 'أوافق على:'],
  WHEEL_AGREEMENT_TERMS: ['Terms of the wheel', 'شروط العجلة'],
  WHEEL_VELKORA_POINTS: ['and of Velkora points.', 'وشروط نقاط فيلكورا.'],
  WHEEL_TERMS_HEADER: ['One turn, one prize', 'لفة واحدة وجائزة واحدة'],
  WHEEL_TERMS_CONTENT: [
    'Main members who have renewed this year may spin the wheel once. The prize is drawn by the club’s system in the moment of the spin and can’t be changed for money. Points are in your wallet at once and expire after a year.',
    'يمكن للأعضاء الأساسيين الذين جددوا عضويتهم هذا العام تدوير العجلة مرة واحدة. يختار نظام النادي الجائزة لحظة الدوران ولا يمكن استبدالها بالنقود. تضاف النقاط إلى محفظتك في الحال وتنتهي بعد عام.',
  ],
  WOF_CONFIRMATION_BACK_TITLE: ['Leave the wheel?', 'مغادرة العجلة؟'],
  WOF_CONFIRMATION_BACK_MESSAGE: [
    'Your prize stays yours, and so does a turn that you have not taken.',
    'تبقى جائزتك لك، وكذلك لفتك إن لم تستخدمها بعد.',
  ],
  WOF_NOT_ALLOWED_TITLE: ['Main members only', 'للعضو الأساسي فقط'],
  WOF_NOT_ALLOWED_DESCRIPTION: [
    'The wheel turns for main members who are signed in. Ask the head of your family to spin it.',
    'العجلة للأعضاء الأساسيين بعد تسجيل الدخول. اطلب من العضو الأساسي في عائلتك تدويرها.',
  ],
  WOF_NOT_ALLOWED_BUTTON_TITLE: ['Back to home', 'العودة إلى الرئيسية'],
  WHEEL_RENEW_AND_WIN: ['Renew and win', 'جدّد واربح'],
  WHEEL_RENEW_DESCRIPTION: [
    'As soon as your membership is renewed, the wheel is yours for one turn.',
    'بمجرد تجديد عضويتك تحصل على لفة واحدة.',
  ],
  WHEEL_RENEW_NOW: ['Renew now', 'جدّد الآن'],
  RENEW_FIRST_TITLE: ['Renew first', 'جدّد أولًا'],
  RENEW_FIRST_CONTENT: [
    'The wheel turns for members whose membership is renewed',
    'العجلة للأعضاء الذين جددوا عضويتهم',
  ],

  WHEEL_CONGRATULATIONS: ['Congratulations!', 'تهانينا!'],
  WHEEL_POINTS_ADDED: ['These points are in your wallet:', 'أضيفت هذه النقاط إلى محفظتك:'],
  WHEEL_POINTS_LEAD_ADDED: ['These points wait for you:', 'هذه النقاط في انتظارك:'],
  WHEEL_PHYSICAL_ADDED: ['This is yours:', 'هذه الجائزة لك:'],
  WHEEL_WIFI_PACKAGE_ADDED: ['You have won a wifi package:', 'ربحت باقة واي فاي:'],
  WHEEL_POINT: ['points', 'نقطة'],
  WHEEL_MESSAGE: [
    'Pay with them at the club and at its partners.',
    'ادفع بها في النادي ولدى شركائه.',
  ],
  WHEEL_MESSAGE_PHYSICAL: [
    'Fetch it at the front desk of your branch within a month.',
    'استلمها من مكتب الاستقبال في فرعك خلال شهر.',
  ],
  WHEEL_LEAD_MESSAGE: [
    'They are yours on the day you become a member.',
    'تصبح لك في اليوم الذي تنضم فيه إلى النادي.',
  ],
  WHEEL_SAVE: ['Make something of it', 'استفد من جائزتك'],
  WIFI_SUBSCRIBE_BUTTON: ['Get the package', 'تفعيل الباقة'],

  FAN_SUPPORT_EXIT_BUTTON_TEXT: ['Exit', 'خروج'],
  CAMERA_PERMISSIONS_MODAL_TITLE: ['May we use the camera?', 'هل تسمح باستخدام الكاميرا؟'],
  CAMERA_PERMISSIONS_MODAL_SUBTITLE: [
    'Fans film their cheers with it. Without it everything else works.',
    'يصوّر بها المشجعون هتافاتهم. وكل شيء آخر يعمل بدونها.',
  ],
  CAMERA_PERMISSIONS_MODAL_ALLOW_BUTTON: ['Allow the camera', 'السماح بالكاميرا'],
  CAMERA_PERMISSIONS_MODAL_DISALLOW_BUTTON: ['Not now', 'ليس الآن'],

  REFERRAL_FOOTER_TEXT: ['Who would enjoy the club?', 'من سيستمتع بالنادي؟'],
  REFERRAL_INTRO_ONE_HEADER: ['Choose up to three friends', 'اختر ثلاثة أصدقاء بحد أقصى'],
  REFERRAL_INTRO_ONE_DESCRIPTION: [
    'From your phone’s contacts, or typed by hand.',
    'من جهات الاتصال في هاتفك أو بكتابة أسمائهم.',
  ],
  REFERRAL_INTRO_TWO_HEADER: ['We call them', 'نتصل بهم'],
  REFERRAL_INTRO_TWO_DESCRIPTION: [
    'Once, at a friendly hour, to invite them to a day at the club.',
    'مرة واحدة وفي وقت مناسب لدعوتهم إلى يوم في النادي.',
  ],
  REFERRAL_INTRO_THREE_HEADER: ['You are thanked', 'نشكرك'],
  REFERRAL_INTRO_THREE_DESCRIPTION: [
    '500 Velkora points for each friend who joins.',
    '500 نقطة فيلكورا عن كل صديق ينضم.',
  ],
  REFERRAL_INTRO_THREE_DESCRIPTION_KENYA: [
    'One free month per friend who joins.',
    'شهر مجاني عن كل صديق ينضم.',
  ],
  CONTACT_LIST: ['Choose from my contacts', 'الاختيار من جهات الاتصال'],
  INFORMATION_LIST: ['Type names and numbers', 'كتابة الأسماء والأرقام'],
  LIMIT_REACHED: ['Three at a time', 'ثلاثة في كل مرة'],
  LIMIT_REACHED_MSG: [
    'Send these three first; then you can name more.',
    'أرسل هؤلاء الثلاثة أولًا، ثم يمكنك ترشيح المزيد.',
  ],
  REMOVE_ITEM: ['Remove from the list', 'إزالة من القائمة'],
  SAVE_CHANGES: ['Save', 'حفظ'],
  SEND_INFORMATION: ['Send', 'إرسال'],
  ADD_FROM_CONTACTS: ['Add from my contacts', 'إضافة من جهات الاتصال'],
  ADD_MORE: ['Type another one', 'كتابة اسم آخر'],
  CONTACT_YOU_LATER: ['Thank you!', 'شكرًا لك!'],
  GIFT_DESC: [
    'We call your friends in the next days, and tell you as soon as one of them joins.',
    'سنتصل بأصدقائك خلال الأيام القادمة ونخبرك فور انضمام أحدهم.',
  ],
  DENY_PERMISSION_TITLE: ['Your contacts stay yours', 'جهات اتصالك تبقى لك'],
  DENY_PERMISSION_SUBTITLE: ['We only receive contacts you choose.', 'لا يصلنا إلا من تختاره.'],
  DENY_PERMISSION_INFO_TITLE: ['Without them we can’t show a list', 'بدونها لا يمكن عرض القائمة'],
  DENY_PERMISSION_INFO_SUBTITLE: [
    'You can also go back and type names and numbers.',
    'يمكنك أيضًا العودة وكتابة الأسماء والأرقام.',
  ],
  DENY_PERMISSION_ALLOW_BUTTON_TEXT: ['Allow access', 'السماح بالوصول'],
  DENY_PERMISSION_NOT_ALLOW_BUTTON_TEXT: ['Go back', 'العودة'],
};
