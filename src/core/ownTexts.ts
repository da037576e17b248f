/**
 * The texts that the app brings along, by key: those that the club's server has no key for, and those
 * that are shown before it has answered. Where it has a text of the same key, that one shows.
 */
export const ownTexts: Record<string, [english: string, arabic: string]> = {
  // Everywhere
  ANSWER_LOST: [
    'We don’t know whether this has reached the club. Please check before you try again.',
    'لا نعلم إن كان طلبك قد وصل إلى النادي. يرجى التحقق قبل المحاولة مرة أخرى.',
  ],
  CALL_MAY_COME: [
    'Your request may have reached us. If nobody calls today, please ask again.',
    'ربما وصلنا طلبك. إذا لم يتصل بك أحد اليوم، يرجى إرسال الطلب مرة أخرى.',
  ],
  LOOK_BEFORE_PAYING: [
    'If you have paid already, it will show in a moment. Please look before you pay again.',
    'إذا كنت قد دفعت بالفعل فسيظهر ذلك خلال لحظات. يرجى التحقق قبل الدفع مرة أخرى.',
  ],
  PRICE_CHANGED: [
    'The price has changed. Please look at it before you pay.',
    'تغيّر السعر. يرجى مراجعته قبل الدفع.',
  ],
  CODE_MAY_COME: [
    'We don’t know whether our message is on its way to you. If none comes, ask for another one.',
    'لا نعلم إن كانت رسالتنا في طريقها إليك. إن لم تصل، اطلب رسالة أخرى.',
  ],
  CODE_LOST: [
    'The club did not answer. Please try again: only the newest code counts.',
    'لم يصلنا رد من النادي. يرجى المحاولة مرة أخرى، فأحدث رمز هو الصالح.',
  ],
  CODE_MAY_BE_USED: [
    'We don’t know whether your code has arrived. Try again. If it is refused, go back and ask for a new one.',
    'لا نعلم إن كان رمزك قد وصل إلينا. حاول مرة أخرى، وإن رُفض فارجع واطلب رمزًا جديدًا.',
  ],
  ASK_FOR_NEW_CODE: ['You can go back and ask for a new code.', 'يمكنك الرجوع وطلب رمز جديد.'],
  PASSWORD_MAY_BE_CHANGED: [
    'We don’t know whether your new password has been saved. Try again to find out.',
    'لا نعلم إن كانت كلمة مرورك الجديدة قد حُفظت. حاول مرة أخرى للتأكد.',
  ],
  USE_NEW_PASSWORD: [
    'If your connection broke just now, try the new password too.',
    'إذا انقطع اتصالك للتو، فجرّب كلمة المرور الجديدة أيضًا.',
  ],
  SCREEN_NOT_LOADED: [
    'This page could not be loaded. Please check your connection.',
    'تعذر تحميل هذه الصفحة. يرجى التحقق من اتصالك بالإنترنت.',
  ],
  SHARING_FAILED: [
    'This could not be shared. Please try again.',
    'تعذرت المشاركة. يرجى المحاولة مرة أخرى.',
  ],
  SOMETHING_WENT_WRONG: ['Something went wrong', 'حدث خطأ ما'],
  NO_NETWORK: ['Network Connection Error', 'حدث خطأ فى الاتصال بالنترنت'],
  TRY_AGAIN: ['Try again', 'حاول مرة أخرى'],
  PLEASE_WAIT: ['Please wait', 'يرجى الانتظار'],
  CODE_DIGIT: ['Digit %{number} of %{count}', 'الرقم %{number} من %{count}'],
  CANCEL_CHOICE: ['Cancel', 'إلغاء'],
  COMING_SOON: ['Comming Soon', 'قريبًا'],
  CLEAR: ['Clear', 'مسح'],
  CHOOSE_COUNTRY: ['Choose a country', 'اختر الدولة'],
  STEP_OF: ['Step %{number} of %{count}', 'الخطوة %{number} من %{count}'],
  GALLERY_PICTURE: ['Picture %{number}', 'صورة %{number}'],
  GALLERY_VIDEO: ['Video %{number}', 'فيديو %{number}'],
  VIDEO: ['Video', 'فيديو'],
  PLAY: ['Play', 'تشغيل'],
  PAUSE: ['Pause', 'إيقاف مؤقت'],
  SHOW_PASSWORD: ['Show password', 'إظهار كلمة المرور'],
  HIDE_PASSWORD: ['Hide password', 'إخفاء كلمة المرور'],
  PREVIOUS_MONTH: ['Previous month', 'الشهر السابق'],
  NEXT_MONTH: ['Next month', 'الشهر التالي'],
  DONE: ['Done', 'تم'],

  // What the phone may keep from the app
  NOT_NOW: ['Not now', 'ليس الآن'],
  GO_TO_SETTINGS: ['Go to Settings', 'فتح الإعدادات'],
  CONTACTS_BLOCKED: ['No access to your contacts', 'لا يمكن الوصول إلى جهات الاتصال'],
  CONTACTS_BLOCKED_TEXT: [
    'To choose somebody from your contacts, allow the app to read them in your device settings.',
    'لاختيار شخص من جهات اتصالك، اسمح للتطبيق بقراءتها من إعدادات جهازك.',
  ],
  NOTIFICATIONS_BLOCKED: ['Permission Blocked', 'الإشعارات محظورة'],
  NOTIFICATIONS_BLOCKED_TEXT: [
    'You have blocked notifications for this app. Please enable them in your device settings.',
    'لقد حظرت إشعارات هذا التطبيق. يرجى تفعيلها من إعدادات جهازك.',
  ],
  NOTIFICATIONS_DENIED: ['Permission Denied', 'الإشعارات غير مسموح بها'],
  NOTIFICATIONS_DENIED_TEXT: [
    'You need to allow notification permissions for the app to work properly.',
    'يحتاج التطبيق إلى إذن الإشعارات ليعمل بشكل صحيح.',
  ],

  // While the app starts
  UPDATING: ['Updating...', 'جارٍ التحديث...'],
  SLOGAN_0: [
    'Discover what is new, stay updated \u{1F5D3}\uFE0F\u2728',
    'اكتشف الجديد وابقَ على اطلاع \u{1F5D3}\uFE0F\u2728',
  ],
  SLOGAN_1: ['Get exclusive offers for you \u{1F4B8}\u{1F381}', 'عروض حصرية لك \u{1F4B8}\u{1F381}'],
  SLOGAN_2: ['Order food fast and easy \u{1F354}\u26A1', 'اطلب طعامك بسرعة وسهولة \u{1F354}\u26A1'],
  SLOGAN_3: [
    'Book courts, academies, stay active \u{1F3BE}\u{1F525}',
    'احجز الملاعب والأكاديميات وحافظ على نشاطك \u{1F3BE}\u{1F525}',
  ],
  SLOGAN_4: [
    'Tavrosa - All in one \u{1F4F2}\u{1F3C6}',
    'تافروسا: كل شيء في تطبيق واحد \u{1F4F2}\u{1F3C6}',
  ],
  SLOGAN_5: ['Champions are connected, always \u{1F4AA}', 'الأبطال على تواصل دائمًا \u{1F4AA}'],
  START_SLOW: [
    'This is taking longer than usual. Thank you for waiting.',
    'يستغرق الأمر وقتًا أطول من المعتاد. شكرًا لانتظارك.',
  ],
  START_OFFLINE: [
    'You are offline. We will carry on as soon as you are connected.',
    'أنت غير متصل بالإنترنت. سنتابع فور عودة الاتصال.',
  ],
  START_UNAVAILABLE: [
    'We can’t reach the club right now, but we keep trying.',
    'لا يمكننا الوصول إلى النادي الآن، لكننا نواصل المحاولة.',
  ],
  UNEXPECTED_ERROR: ['Unexpected error occurred', 'حدث خطأ غير متوقع'],
  RESTART_NEEDED: ['We will need to restart the app.', 'يجب إعادة تشغيل التطبيق.'],
  RESTART: ['OK', 'حسنًا'],

  // The bars and the menu
  OPEN_NOTIFICATIONS: ['Notifications', 'الإشعارات'],
  SEND_EMAIL_AGAIN: ['Send the e-mail again', 'إعادة إرسال الرسالة'],
  OPEN_PROFILE: ['Profile', 'الملف الشخصي'],
  CONTACT_THE_CLUB: ['Contact the club', 'تواصل مع النادي'],
  CALL_US: ['Call us', 'اتصل بنا'],
  CHAT_WITH_US: ['Chat with us', 'تحدث معنا'],
  CHANGE_NEEDS_INTERNET: [
    'You need to be online to change this.',
    'يجب أن تكون متصلًا بالإنترنت لتغيير ذلك.',
  ],

  // Academies
  VIDEO_LARGER: ['Enlarge the video', 'تكبير الفيديو'],
  VIDEO_SMALLER: ['Shrink the video', 'تصغير الفيديو'],
  RELATIONSHIP: ['Relationship to the player', 'صلة القرابة باللاعب'],
  REMOVE_CONTACT: ['Remove this contact', 'حذف هذا الشخص'],
  NO_TRAININGS_PLANNED: [
    'No trainings are planned for this month yet.',
    'لم تُحدَّد تدريبات هذا الشهر بعد.',
  ],
  SPORTS_SUBSCRIPTION_MENU: ['Subscription', 'الاشتراك'],
  NO_MEMBER_FOR_NUMBER: ['No member for this number', 'لا يوجد عضو بهذا الرقم'],
  AVAILABLE_MEMBERSHIP: ['Available Membership:', 'العضوية المتاحة:'],

  // Account
  ANONYMOUS: ['Anonymous', 'مجهول'],
  NO_NAME: ['No Name', 'بدون اسم'],
  PHONE_NUMBER_INVALID: ['Invalid Phone Number', 'رقم الموبايل غير صحيح'],
  DELETION_REQUEST: ['Delete Account Request', 'طلب حذف الحساب'],
  SHOP_CONNECTING: ['Store connecting...', 'جارٍ الاتصال بالمتجر...'],
  CHANGE_PICTURE: ['Change picture', 'تغيير الصورة'],
  QR_CODE_RELOAD: ['Show a new code', 'عرض رمز جديد'],
  QR_CODE_MEMBERS_ONLY: ['Sign in as a member to see your code.', 'سجل الدخول كعضو لعرض رمزك.'],
  CHOOSE_FROM_CONTACTS: ['Choose from contacts', 'الاختيار من جهات الاتصال'],

  // Signing in
  CODE_BY_EMAIL: [
    'A code is on its way to your e-mail address.',
    'الرمز في طريقه إلى بريدك الإلكتروني.',
  ],
  ENTER_CODE: [
    'Type the 6 digits that we have sent you.',
    'اكتب الأرقام الستة التي أرسلناها إليك.',
  ],
  ADD_PROFILE_PICTURE: ['Add a profile picture', 'إضافة صورة شخصية'],
  FORGOT_PASS_NO_CONTACT: [
    'The club has neither a mobile number nor an e-mail address of yours to which a code could go. Customer service helps you to a new password.',
    'لا يوجد لدى النادي رقم موبايل أو بريد إلكتروني لإرسال الرمز إليه. ستساعدك خدمة العملاء في الحصول على كلمة مرور جديدة.',
  ],

  // Customer service and ratings
  CHAT_OPENING: ['Connecting you with customer service…', 'جارٍ توصيلك بخدمة العملاء…'],
  CHAT_TOPIC_Inbox: ['Inbox', 'الرسائل'],
  CHAT_TOPIC_Ideas: ['Ideas', 'الاقتراحات'],
  CHAT_WELCOME: ['You are talking to Tavrosa customer service', 'أنت تتحدث مع خدمة عملاء تافروسا'],
  CHAT_MESSAGE: ['Write a message', 'اكتب رسالة'],
  CHAT_SEND: ['Send', 'إرسال'],
  CHAT_NOT_SENT: ['Not sent. Please try again.', 'لم يتم الإرسال. يرجى المحاولة مرة أخرى.'],
  CHAT_LEFT_UNSENT: [
    'Your message may not have reached customer service. Open the chat to check.',
    'ربما لم تصل رسالتك إلى خدمة العملاء. افتح المحادثة للتأكد.',
  ],
  CHAT_NOT_LOADED: ['The messages could not be loaded.', 'تعذر تحميل الرسائل.'],
  SCANNER_NO_CAMERA: [
    'The app can’t use the camera, so it can’t read the code.',
    'لا يمكن للتطبيق استخدام الكاميرا، لذا يتعذر قراءة الرمز.',
  ],
  SCANNER_ALLOW_CAMERA: ['Allow the camera', 'السماح بالكاميرا'],
  RATING_FACILITY_NOTE: ['Your note', 'ملاحظتك'],

  // Points and offers
  SHARES_WALLET_ALREADY: [
    'This relative shares your wallet already. You can take them out under “Family wallet”.',
    'هذا الفرد يشاركك المحفظة بالفعل. يمكنك إزالته من «محفظة العائلة».',
  ],
  SHARE_OFFER: ['Share the offer', 'مشاركة العرض'],
  TROPHY_WON: ['Won', 'فزت بها'],
  SIGN_IN_FOR_POINTS: ['Sign in to see your points.', 'سجّل الدخول لعرض نقاطك.'],
  TRANSACTION_FROM: ['From', 'من'],
  TRANSACTION_TO: ['To', 'إلى'],

  // Payments and the membership card
  PAY_AT_OUTLET_TITLE: ['Pay at the outlet', 'ادفع في المنفذ'],
  PAY_AT_OUTLET_BODY: [
    'Nothing is paid yet. Your bill counts as paid as soon as the club hears of your payment.',
    'لم يُدفع شيء بعد. تُسجَّل فاتورتك مدفوعة فور وصول إشعار الدفع إلى النادي.',
  ],
  CONFIRM_NAVIGATION: ['Confirm Navigation', 'تأكيد المغادرة'],
  SURE_TO_GO_BACK: ['Are you sure you want to go back?', 'هل أنت متأكد من أنك تريد الرجوع؟'],
  PAYMENT_PAGE: ['Payment', 'الدفع'],
  PAYMENT_PAGE_LOST: [
    'The connection was lost. Your payment may have gone through. Please go back and look before you pay again.',
    'انقطع الاتصال. ربما تمت عملية الدفع. يرجى الرجوع والتحقق قبل الدفع مرة أخرى.',
  ],
  SEPARATION_NOT_STARTED: [
    'Something went wrong, Please try again',
    'حدث خطأ ما، يرجى المحاولة مرة أخرى',
  ],
  PRIME_IS_YOURS: ['You are a prime member.', 'أنت عضو برايم.'],
  PRIME_UNAVAILABLE: [
    'The prime membership isn’t available to you at the moment.',
    'عضوية برايم غير متاحة لك حاليًا.',
  ],
  NO_ADDRESSES: ['No addresses yet', 'لا يوجد عناوين مضافة'],
  DELIVERY_AT_CHECKOUT: [
    'When you pay, you choose where your card goes. Please check the address and the price there.',
    'عند الدفع تختار إلى أين نرسل بطاقتك. يرجى مراجعة العنوان والتكلفة هناك.',
  ],
  PAYMENTS_SYSTEM: ['Payment', 'نوع الدفعة'],
  PAYMENTS_METHOD: ['Method', 'طريقة الدفع'],
  USER_STATUS_UNKNOWN: [
    'We could not find your membership. Please contact the club.',
    'تعذر العثور على عضويتك. يرجى التواصل مع النادي.',
  ],

  // Sports
  NEW_SRS_COLUMNS: ['In columns', 'في أعمدة'],
  NEW_SRS_ROWS: ['In rows', 'في صفوف'],
  NEW_SRS_ABOUT_ACADEMY: ['About the academy', 'عن الأكاديمية'],
  SEARCH_ACADEMIES: ['Search sports academies', 'ابحث في الأكاديميات'],
  BOOKINGS_OF_DAY: ['%{count} Events', '%{count} من الحجوزات'],
  NO_HOURS_IN_PACKAGE: [
    'validation error',
    'لا تشمل هذه الباقة ساعات تدريب. يرجى إزالة ما اخترته منها.',
  ],
  ADD_TO_CART_QUESTION: ['Add this to your cart?', 'هل تريد إضافة هذا إلى سلتك؟'],
  NOT_ADDED_TO_CART: ['Failed to add to cart', 'تعذرت الإضافة إلى السلة'],
  NA: ['NA', 'لا يوجد'],
  CART_IS_EMPTY: ['Your cart is empty', 'سلتك فارغة'],
  ITEMS_ADDED: ['%{count} items added', 'في السلة: %{count}'],

  // Academy reservations
  ACADEMY_RESERVATION: ['Academy Reservation', 'حجز الأكاديمية'],
  CHOOSE_START_DATE: ['Start Date', 'تاريخ البدء'],
  MONTHS: ['Months: %{count}', 'عدد الأشهر: %{count}'],
  CARD_IS_AVAILABLE: [
    'Your membership card is available in %{branch} branch',
    'بطاقة عضويتك متاحة في فرع %{branch}',
  ],
  CARD_BACK: ['Back To Home', 'العودة'],
  SRS_PAY_AT_OUTLET_TITLE: ['Your number: %{number}', 'رقمك: %{number}'],
  SRS_PAY_AT_OUTLET_BODY: [
    'Give it at any Fawry outlet. The instalment counts as paid as soon as the club hears of it.',
    'اذكره في أي منفذ فوري. يُسجَّل القسط مدفوعًا فور وصول الإشعار إلى النادي.',
  ],
  SCORE_OF: ['%{score} of %{total}', '%{score} من %{total}'],
  EVALUATION_PERIOD: ['Period of the evaluation', 'فترة التقييم'],
  PREVIOUS: ['Previous', 'السابق'],
  // English shows such codes as they are.
  SUBSCRIBE_ERROR: ['SUBSCRIBE_ERROR', 'تعذرت إضافة اللاعب. يرجى المحاولة مرة أخرى.'],
  GET_MEMBER_ERROR: ['GET_MEMBER_ERROR', 'تعذر تحميل بيانات اللاعب.'],
  GET_SPORTS_ERROR: ['GET_SPORTS_ERROR', 'تعذر تحميل الرياضات.'],
  SPORTS_SELECT_ERROR: ['SPORTS_SELECT_ERROR', 'تعذر تحميل السنوات.'],
  YEARS_SELECT_ERROR: ['YEARS_SELECT_ERROR', 'تعذر تحميل أرباع السنة.'],
  VIEW_REPORT_ERROR: ['VIEW_REPORT_ERROR', 'تعذر تحميل التقرير.'],

  // Trips
  METHODS_NOT_LOADED: [
    'Something went wrong while getting payment methods.',
    'تعذر تحميل طرق الدفع.',
  ],
  PAYMENT_NOT_STARTED: [
    'Something went wrong while payment.',
    'حدث خطأ أثناء الدفع. لم يُخصم أي مبلغ.',
  ],
  BOOKING_CHANGED: [
    'Your booking has changed meanwhile. Please have a look at it first.',
    'تغيّر حجزك في هذه الأثناء. يرجى مراجعته أولًا.',
  ],
  FEWER: ['Fewer', 'أقل'],
  MORE: ['More', 'أكثر'],
  RESERVATION_NOT_CREATED: [
    'Something went wrong while creating reservation',
    'تعذر إنشاء الحجز. يرجى المحاولة مرة أخرى.',
  ],
  RATE_NOT_SAVED: [
    'Something went wrong while adding rate.',
    'تعذر حفظ تقييمك. يرجى المحاولة مرة أخرى.',
  ],

  // Camps
  HOW_MANY_CAMPERS: ['How many are coming?', 'كم عدد المشاركين؟'],
  PLEASE_CHOOSE: ['Please choose.', 'يرجى الاختيار.'],
  PLEASE_FILL_IN: ['Please fill this in.', 'يرجى إدخال البيانات.'],
  CAMPER_LISTED_TWICE: ['This person is listed twice.', 'تم إدخال هذا الشخص مرتين.'],
  DUPLICATE_SEQUENCE_NUMBER: ['Duplicate sequence number', 'رقم تسلسلي مكرر'],
  USE_UNIQUE_SEQUENCE_NUMBERS: [
    'found. Please use unique sequence numbers for each camper.',
    'يرجى استخدام رقم تسلسلي مختلف لكل مشارك.',
  ],

  // Day tickets
  QUESTION: ['%{question}\u00a0?', '%{question}؟'],
  ET_UNITS_ONLY: [
    'Only tickets for today can be paid online; for other days you need units.',
    'يمكن الدفع عبر الإنترنت لتذاكر اليوم فقط، أما الأيام الأخرى فتُدفع بالوحدات.',
  ],
  ET_HOME: ['E-tickets home', 'الصفحة الرئيسية للتذاكر'],
  ET_FEWER_TICKETS: ['One ticket less', 'تقليل عدد التذاكر'],
  ET_MORE_TICKETS: ['One ticket more', 'زيادة عدد التذاكر'],
  ET_EDIT_VISITOR: ['Edit', 'تعديل'],
  ET_REMOVE_VISITOR: ['Remove', 'حذف'],
  ET_SHOW_GRID: ['Show as a grid', 'عرض كشبكة'],
  ET_SHOW_LIST: ['Show as a list', 'عرض كقائمة'],
  ET_OPEN_REQUEST: ['Open the request', 'فتح الطلب'],
  ET_PAY_REQUEST: ['Pay the request', 'دفع الطلب'],
  ET_SHOW_CODE: ['Show the code', 'عرض الرمز'],

  // Friends and fans
  WIFI_PRIZE_ADDED: [
    'Your wifi package has been added to the number you chose.',
    'تمت إضافة باقة الواي فاي إلى الرقم الذي اخترته.',
  ],
  PAGE_NOT_OPENED: ["Couldn't load page", 'تعذر فتح الصفحة'],
  FAN_SUPPORT: ['Fan support', 'تشجيع الفريق'],
  NO_CONTACTS_FOUND: ['Nobody found.', 'لم يتم العثور على أحد.'],
  REFERRAL_WITHOUT_NUMBER: ['No number yet', 'بدون رقم'],

  // Branches and restaurants
  WIFI_PACKAGES_NOT_SOLD: [
    'Packages can’t be bought in the app yet. Please ask at the reception.',
    'لا يمكن شراء الباقات من التطبيق بعد. يرجى السؤال في الاستقبال.',
  ],
  GET_ADS_ERROR: ['GET_ADS_ERROR', 'تعذر تحميل الإعلانات.'],
  GET_RESTAURANTS_ERROR: ['GET_RESTAURANTS_ERROR', 'تعذر تحميل المطاعم.'],
  GET_BRANCH_BY_ID_ERROR: ['GET_BRANCH_BY_ID_ERROR', 'تعذر تحميل مطاعم هذا الفرع.'],
  GET_RESTAURANT_BY_ID_ERROR: ['GET_RESTAURANT_BY_ID_ERROR', 'تعذر تحميل هذا المطعم.'],
  OPEN_IN_MAPS: ['Open in Maps', 'فتح في الخرائط'],
  CHOOSE_MAP_APP: ['What app would you like to use?', 'أي تطبيق تود استخدامه؟'],
  SHARE_BRANCH: ['Share this branch', 'مشاركة الفرع'],
  SHOW_ON_MAP: ['Show %{place} on a map', 'عرض %{place} على الخريطة'],

  // News, gallery, calendar
  NO_NEWS: ['Nothing new here yet.', 'لا توجد أخبار هنا بعد.'],
  SHARE_ARTICLE: ['Share the article', 'مشاركة الخبر'],
  NONE: ['None', 'بلا اختيار'],
  GALLERY_CATEGORY_article: ['article', 'من الأخبار'],
  GALLERY_CATEGORY_event: ['event', 'الفعاليات'],
  GALLERY_CATEGORY_branch: ['branch', 'الفروع'],
  GALLERY_EMPTY: ['There are no pictures here.', 'لا توجد صور هنا.'],
  CALENDAR_SELECT_DAY: ['Select a day', 'اختر يومًا'],
  CALENDAR_NOTHING_PLANNED: ['Nothing Planned.', 'لا توجد فعاليات.'],
  CALENDAR_OPEN: ['Show or hide the month', 'إظهار الشهر أو إخفاؤه'],
};
