import type { Texts } from '.';

export const loyaltyTexts: Texts = {
  VELKORA_WELCOME: ['Welcome to Velkora', 'أهلًا بك في فيلكورا'],
  VELKORA_WIN_POINTS: [
    'Members of the club earn points with every visit, every booking and every meal.',
    'يكسب أعضاء النادي نقاطًا مع كل زيارة وكل حجز وكل وجبة.',
  ],
  VELKORA_EXCHANGE_POINTS: [
    'Spend them in the club and with our partners.',
    'ويمكنهم استخدامها في النادي ولدى شركائنا.',
  ],

  NO_WALLET_TITLE: ['You have no wallet yet', 'ليس لديك محفظة بعد'],
  NO_WALLET_DESCRIPTION: [
    'Points need a wallet to go into. Our team can open one for you in a minute.',
    'تحتاج نقاطك إلى محفظة، وسيفتحها لك فريقنا خلال دقيقة.',
  ],
  VELKORA_CONTACT_US: ['Write to us', 'راسلنا'],

  CHANGE_PHONE_TEXT: ['Your points need an Egyptian mobile number', 'تتطلب نقاطك رقم موبايل مصريًا'],
  REGISTERED_PHONE_NUMBER_IS: ['Your number with us is', 'رقمك المسجل لدينا هو'],
  DETAILS_TEXT: [
    'Give us a number that starts with +20, and your wallet opens at once.',
    'أضف رقمًا يبدأ بـ ‎+20 لتُفتح محفظتك فورًا.',
  ],
  CHANGE_PHONE_NUMBER: ['Change my number', 'تغيير رقمي'],

  VELKORA_JOIN_REQUESTS: ['Your family would like to join', 'عائلتك تود الانضمام'],
  VELKORA_MEMBER_REQUESTS: ['wants to share your wallet', 'طلب لمشاركة محفظتك'],
  VELKORA_APPROVE_REQUEST: ['Approve', 'موافقة'],
  VELKORA_DECLINE_REQUEST: ['Decline', 'رفض'],

  OFFERS: ['Offers', 'العروض'],
  HISTORY: ['Used', 'المستخدمة'],
  VELKORA_OFFERS_DESCRIPTION_HEADER: ['Picked for you', 'مختارة لك'],
  ABOUT_OFFERS: [
    'Offers from the club and its partners, for members only.',
    'مزايا من النادي وشركائه، للأعضاء فقط.',
  ],
  EXPIRY_DATE: ['Until', 'حتى'],
  VELKORA_GET_OFFER: ['See the offer', 'عرض التفاصيل'],
  Velkora_No_Logs_Warning: ['Nothing used yet', 'لم تستخدم أي عرض بعد'],
  Velkora_No_Logs_Note: [
    'Offers that you have used are kept here.',
    'ستجد هنا العروض التي استخدمتها.',
  ],

  TAVROSA_PARTNER: ['Partner of Tavrosa', 'شريك تافروسا'],
  SHOW_CODE: ['Show my code', 'إظهار الرمز'],
  SHOW_STEPS: ['How to use it', 'طريقة الاستخدام'],
  SHARE_OFFER_LINK_MESSAGE: ['Look at this offer of the club:', 'شاهد هذا العرض من النادي:'],
  COPIED: ['Copied', 'تم النسخ'],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE1: [
    'Tap the code to copy it.',
    'اضغط على الرمز لنسخه.',
  ],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE2: ['Show it before you pay.', 'وأظهره قبل الدفع.'],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_CLOSE: ['Close', 'إغلاق'],
  CUSTOM_OFFER_CLICK_BUTTON: ['Take me there', 'انتقل إلى العرض'],

  VELKORA_OFFERS_DESCRIPTION_HEADER_KEN: ['Picked for you', 'مختارة لك'],
  ABOUT_OFFERS_KEN: [
    'Your membership opens more than the gate: show it and pay less.',
    'عضويتك تفتح لك أكثر من بوابة النادي: أظهرها وادفع أقل.',
  ],

  VELKORA_HISTORY: ['Points history', 'سجل النقاط'],
  VELKORA_CHANGE_POINTS: ['Exchange points', 'استبدال النقاط'],
  VELKORA_COLLECT_POINTS: ['Collected', 'المكتسبة'],
  OFFERS_HISTORY: ['Used offers', 'عروض سابقة'],
  VELKORA_EMPTY_POINTS_EXCHANGE_TITLE: ['Nothing here yet', 'لا توجد عمليات بعد'],
  VELKORA_EMPTY_POINTS_EXCHANGE_BODY: [
    'Points that you collect or spend with our partners are kept here.',
    'ستجد هنا النقاط التي تكسبها أو تستخدمها لدى شركائنا.',
  ],
  ENDED_AT: ['Until', 'حتى'],
  HOT_DEAL: ['Hot deal', 'عرض مميز'],

  PARTNERS: ['Partners', 'الشركاء'],
  VELKORA_PARTNERS_SCREEN_PROGRAM_DESCRIPTION: [
    'Your points are as good as cash with our partners. Tell them your membership number before you pay, confirm the code that we send to your phone, and the amount is taken off the bill. Whatever you still pay in money brings you new points.',
    'نقاطك لدى شركائنا بمثابة النقود. أخبرهم برقم عضويتك قبل الدفع، ثم أكّد الرمز الذي نرسله إلى هاتفك ليُخصم المبلغ من الفاتورة. وما تدفعه نقدًا بعد ذلك يمنحك نقاطًا جديدة.',
  ],
  VELKORA_PARTNERS_SCREEN_SHOW_MORE: ['Read more', 'المزيد'],
  VELKORA_PARTNERS_SCREEN_SHOW_LESS: ['Show less', 'عرض أقل'],
  CHOOSE_FIELD: ['Choose a category', 'اختر الفئة'],
  VELKORA_PARTNER_BRANCHES_HEADING_1: ['How to collect points', 'طريقة كسب النقاط'],
  VELKORA_PARTNER_COLLECTING_POINTS_STEP_1: [
    'Show your membership card before you pay.',
    'أظهر بطاقة عضويتك قبل الدفع.',
  ],
  VELKORA_PARTNER_COLLECTING_POINTS_STEP_2: [
    'Pay as usual, in cash or by card.',
    'ادفع كالمعتاد نقدًا أو بالبطاقة.',
  ],
  VELKORA_PARTNER_COLLECTING_POINTS_STEP_3: [
    'Find the points in your wallet the same day.',
    'ستجد النقاط في محفظتك في اليوم نفسه.',
  ],
  VELKORA_PARTNER_BRANCHES_HEADING_2: ['Branches', 'الفروع'],

  VELKORA_FAMILY_MEMBERS: ['Family wallet', 'محفظة العائلة'],
  VELKORA_MAIN_MEMBER: ['Main member', 'العضو الأساسي'],
  VELKORA_MEMBERS: ['They share your wallet', 'يشاركونك المحفظة'],
  VELKORA_ADD_FAMILY_MEMBER: ['Add somebody', 'إضافة فرد'],
  VELKORA_DELETE_MEMBER: ['Take them out of your wallet?', 'هل تريد الإزالة من المحفظة؟'],
  VELKORA_DELETE: ['Remove', 'إزالة'],
  VELKORA_FAMILY_MEMBERS_EMPTY_SCREEN_TITLE: [
    'Points grow faster together',
    'النقاط تنمو أسرع معًا',
  ],
  VELKORA_FAMILY_MEMBERS_EMPTY_SCREEN_SUBTITLE: [
    'Share your wallet with your family: everybody collects, and everybody can spend.',
    'شارك محفظتك مع عائلتك ليكسب الجميع النقاط ويستخدموها.',
  ],
  ADD_FAMILY_MEMBER: ['Add to the wallet', 'إضافة إلى المحفظة'],
  VELKORA_NO_FAMILY_MEMBERS_MAIN: ['Is somebody missing?', 'هل ينقص أحد؟'],
  VELKORA_NO_FAMILY_MEMBERS_SUB: [
    'Send them the app. Whoever has signed up with a mobile number shows here.',
    'أرسل إليهم التطبيق، وسيظهر هنا كل من سجّل برقم موبايله.',
  ],
  SHARE_WITH_FAMILY_MEMBERS: ['Share the app', 'مشاركة التطبيق'],
  SHARE_APP_WITH_CHILD: [
    'Join me in the Tavrosa app: https://tavrosa.example/app',
    'انضم إليّ في تطبيق تافروسا: https://tavrosa.example/app',
  ],

  Velkora_Featured_Screen_Title: ['Ways to earn', 'طرق كسب النقاط'],
  Velkora_Featured_Refferal_Card_title: ['Recommend the club', 'رشّح النادي لأصدقائك'],
  Velkora_Featured_Refferal_Card_subTitle: ['Good company pays off.', 'الصحبة الطيبة لها مكافأة.'],
  Velkora_Featured_Refferal_Card_button: ['Invite friends', 'دعوة الأصدقاء'],
  Velkora_Featured_Points_Card_title: ['Collect with every purchase', 'اكسب مع كل عملية شراء'],
  Velkora_Featured_Points_Card_subTitle: [
    'In the club and with our partners.',
    'في النادي ولدى شركائنا.',
  ],
  Velkora_Featured_Points_Card_button: ['How it works', 'كيف يعمل؟'],
  Velkora_Featured_Card_button: ['Read more', 'المزيد'],
  VELKORA_POINT: ['points', 'نقطة'],
  Velkora_collect_Points_screen_title: ['Four points for each pound', 'أربع نقاط عن كل جنيه'],
  Velkora_Featured_Points_screen_subTitle: [
    'Show your membership card before you pay, in the club or with a partner. The points are in your wallet the same day, and twenty of them are worth a pound.',
    'أظهر بطاقة عضويتك قبل الدفع في النادي أو لدى أحد الشركاء. تصل النقاط إلى محفظتك في اليوم نفسه، وكل عشرين نقطة تساوي جنيهًا.',
  ],

  VELKORA_ABOUT_PRIMARY_TITLE: ['Your club says thank you', 'ناديك يقول لك شكرًا'],
  VELKORA_ABOUT_SECONDARY_TITLE: ['What is Velkora?', 'ما هو برنامج فيلكورا؟'],
  VELKORA_ABOUT_DESCRIPTION: [
    'Velkora is the loyalty programme of the Tavrosa clubs. Members earn points whenever they eat, train or travel with us and our partners, and pay with them later: for a renewal, a court, a coffee. The whole family can share one wallet.',
    'فيلكورا هو برنامج الولاء لأندية تافروسا. يكسب الأعضاء نقاطًا كلما تناولوا الطعام أو تدربوا أو سافروا معنا ومع شركائنا، ثم يدفعون بها لاحقًا: لتجديد العضوية أو حجز ملعب أو فنجان قهوة. ويمكن للعائلة كلها أن تتشارك محفظة واحدة.',
  ],
  WON_TROPHIES: ['Trophies', 'الجوائز'],

  EASY_FINANCE: ['Pay in instalments', 'الدفع بالتقسيط'],
  EASY_FINANCE_TITLE_1: ['Choose now', 'اختر الآن'],
  EASY_FINANCE_1: [
    'Memberships, trips and sports gear from EGP 2,000.',
    'العضويات والرحلات والمستلزمات الرياضية بدءًا من 2000 جنيه.',
  ],
  EASY_FINANCE_1_URL: [
    'https://example.com/instalments/shops',
    'https://example.com/ar/instalments/shops',
  ],
  EASY_FINANCE_TITLE_2: ['Pay month by month', 'ادفع شهريًا'],
  EASY_FINANCE_2: [
    'Six, twelve or eighteen months, without interest for members.',
    'على 6 أو 12 أو 18 شهرًا، وبدون فوائد للأعضاء.',
  ],
  EASY_FINANCE_2_URL: [
    'https://example.com/instalments/plans',
    'https://example.com/ar/instalments/plans',
  ],
  EASY_FINANCE_TITLE_3: ['Approved by phone', 'موافقة عبر الهاتف'],
  EASY_FINANCE_3: [
    'Your ID and two minutes are all it takes.',
    'يكفي رقمك القومي ودقيقتان من وقتك.',
  ],
  EASY_FINANCE_3_URL: [
    'https://example.com/instalments/apply',
    'https://example.com/ar/instalments/apply',
  ],
  READ_MORE: ['Read more', 'المزيد'],

  REDEEM_DESCRIPTION: [
    'Turn your points into meals, lessons and days out.',
    'حوّل نقاطك إلى وجبات ودروس ونزهات.',
  ],
  START_REDEEMING: ['Start now', 'ابدأ الآن'],
  AVALIABLE_POINTS: ['Available points', 'النقاط المتاحة'],
  POINT: ['points', 'نقطة'],
  EVERY_1_POINT_EQUAL_1: ['1 point is worth 1', 'كل نقطة تساوي 1'],
  POIT_ABOUT_TO_EXPIRE: ['Next to expire', 'نقاط قاربت على الانتهاء'],
  ALL: ['All', 'الكل'],
  PENDING: ['Pending', 'قيد الانتظار'],
  APPROVED: ['Approved', 'المقبولة'],
  REDEEMED_POINTS: ['Points', 'النقاط'],
  STATUS: ['Status', 'الحالة'],
  VALID_TO: ['Valid until', 'صالح حتى'],
  APPROVE: ['Approve', 'موافقة'],
  REJECT: ['Reject', 'رفض'],
  APPROVED_CONFIRMATION_MESSAGE: [
    'Are you sure? You cannot change your answer later.',
    'هل أنت متأكد؟ لا يمكنك تغيير ردك لاحقًا.',
  ],
  NO_REQUESTS_FOUND: ['No requests', 'لا توجد طلبات'],
  TRANSACTIONS: ['Transactions', 'العمليات'],
  ACCUMULATION: ['Earned', 'مكتسبة'],
  REDEMPTIONS: ['Spent', 'مستخدمة'],
  CONSUMED_POINTS: ['Used so far', 'المستخدم حتى الآن'],
  NO_TRANSACTIONS_FOUND: ['No transactions', 'لا توجد عمليات'],
};
