import type { Texts } from '.';

export const renewalTexts: Texts = {
  TOP_PANEL_RENEW_SUBSCRIPTION: ['Renew membership', 'تجديد العضوية'],
  GENERAL_EGP: ['EGP', 'جنيه'],
  GENERAL_SHELN: ['KES', 'شلن كيني'],

  // The renewal's first screen.
  RENEWAL_TITLE: ['Annual renewal', 'التجديد السنوي'],
  RENEWAL_BUTTON_TEXT: ['Renew now', 'جدّد الآن'],
  RETRY: ['Try again', 'حاول مرة أخرى'],
  CHANGE_PAYMENT_METHOD: ['Pay another way', 'الدفع بطريقة أخرى'],
  SUCCESS_RETRIEVE_RENEWAL_AMOUNT_MSG: [
    'Your membership is due for another year. Renew it here in two minutes.',
    'حان موعد تجديد عضويتك لعام آخر. جدّدها من هنا في دقيقتين.',
  ],
  RENEWAL_SCREEN_NO_RENEWALS: [
    'You are a member for this year. There is nothing to pay.',
    'عضويتك سارية لهذا العام، ولا توجد أي مبالغ مستحقة.',
  ],
  RENEWAL_SCREEN_PROCESSING: [
    'We have received your payment, and you stay a member. Our records follow within a few hours.',
    'استلمنا دفعتك وعضويتك مستمرة، وسنحدّث سجلاتنا خلال بضع ساعات.',
  ],
  RENEWAL_SCREEN_PENDING: [
    'Your renewal waits for your payment at an outlet.',
    'تجديد عضويتك في انتظار سدادك في أحد منافذ الدفع.',
  ],
  RENEWAL_SCREEN_UNAVAILABLE: [
    'Your membership can’t be renewed in the app. Please visit the membership office.',
    'لا يمكن تجديد عضويتك من التطبيق. يرجى زيارة مكتب العضوية.',
  ],
  RENEWAL_SCREEN_ERROR: [
    'We could not find out whether a renewal is due.',
    'تعذر علينا معرفة ما إذا كان التجديد مستحقًا.',
  ],

  // The prime membership.
  PRIME_HEADER: ['One more year at your club', 'عام آخر في ناديك'],
  PRIME_TITLE: ['Velkora Prime', 'فيلكورا برايم'],
  PRIME_AMOUNT_NOTE: ['for one year', 'لمدة عام'],
  PRIME_BUTTON_TEXT: ['Go prime', 'اشترك في برايم'],
  VELKORA_PRIME_FEATURES_TITLE: ['Why Velkora Prime?', 'لماذا فيلكورا برايم؟'],
  VELKORA_PRIME_FEATURES_1: ['Courts open for you two days earlier', 'حجز الملاعب قبل غيرك بيومين'],
  VELKORA_PRIME_FEATURES_2: ['Double points in every restaurant', 'نقاط مضاعفة في كل المطاعم'],
  VELKORA_PRIME_FEATURES_3: ['Four guest tickets each month', 'أربع تذاكر للضيوف كل شهر'],
  VELKORA_PRIME_FEATURES_4: ['10% off trips and camps', 'خصم 10% على الرحلات والمعسكرات'],
  VELKORA_PRIME_FEATURES_5: ['A parking place near the gate', 'موقف سيارة قريب من البوابة'],
  SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_1: ['One price covers', 'سعر واحد يشمل'],
  SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_2: ['the whole family', 'العائلة كلها'],
  SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_3: ['in every branch.', 'في جميع الفروع.'],
  TERMS_AND_CONDITIONS_APPLIED: ['Terms and conditions apply.', 'تطبق الشروط والأحكام.'],
  PRIME_MEMBERS_NOTE: ['Prime would cover', 'تشمل برايم'],
  PRIME_MEMBERS_BUTTON_TEXT: ['Close', 'إغلاق'],
  PRIME_ERROR_MSG_NOT_RENEW_MEMBERSHIP: [
    'Prime comes on top of a renewed membership. Please come back once yours is.',
    'تتاح برايم بعد اكتمال تجديد العضوية. يرجى العودة حينها.',
  ],
  PRIME_ERROR_BUTTON_TEXT_NOT_RENEW_MEMBERSHIP: ['All right', 'حسنًا'],
  PRIME_FAWRY_PAYMENT_HEADER_TITLE: ['Velkora Prime', 'فيلكورا برايم'],
  PRIME_FAWRY_PAYMENT_SUCCESS_MSG: ['Welcome to Velkora Prime!', 'أهلًا بك في فيلكورا برايم!'],
  PRIME_FAWRY_PAYMENT_SUCCESS_BUTTON_TEXT: ['Continue', 'متابعة'],
  PRIME_FAWRY_PAYMENT_ERROR_BUTTON_TEXT: ['Back', 'رجوع'],

  // The checkout.
  MEMBERSHIP_INFO: ['Your membership', 'عضويتك'],
  RENEWAL_INFO_TITLE: ['What you pay for', 'تفاصيل الفاتورة'],
  TOTAL_PRICE: ['Total', 'الإجمالي'],
  OR: ['or', 'أو'],
  DISMISS: ['Cancel', 'إلغاء'],
  RENEWALS_COUNTINUE_PAYMENT: [
    'You collect your new card at your branch. Go on to the payment?',
    'ستستلم بطاقتك الجديدة من فرعك. هل تود متابعة الدفع؟',
  ],
  CARD_SELECTED_BRANCH: [
    'Your new card will be waiting for you at --.',
    'ستجد بطاقتك الجديدة في انتظارك في --.',
  ],
  RENEALS_PHONENUMBER_HEADER_KENYA: ['Which mobile number is yours?', 'ما رقم موبايلك؟'],
  RENEWALS_PHONENUMBER_KENYA: ['Mobile number', 'رقم الموبايل'],
  RENEWALS_REPHONENUMBER_KENYA: ['The same number again', 'أعد كتابة الرقم'],
  RENEWALS_REPHONENUMBER_KENYA_VALIDATION_ERROR: [
    'Please type the same number twice: 254 and nine digits.',
    'يرجى كتابة الرقم نفسه مرتين: 254 ثم تسعة أرقام.',
  ],

  // The ways to pay.
  PAYMENT_METHODS: ['How would you like to pay?', 'كيف تود الدفع؟'],
  RENEWALS_NO_METHODS_TITLE: ['No way to pay right now', 'لا توجد وسيلة دفع متاحة الآن'],
  RENEWALS_NO_METHODS_DESCRIPTION: [
    'Please try again later, or renew at any reception.',
    'يرجى المحاولة لاحقًا أو التجديد لدى أي استقبال.',
  ],
  RENEWALS_NO_METHODS_BUTTON: ['Back to home', 'العودة إلى الرئيسية'],
  RENEWAL_POINTS_TUTORIAL_HEADER: [
    'New: pay your renewal with your points',
    'جديد: ادفع تجديدك بنقاطك',
  ],
  PAYMENT_USING_CREDIT_CARD: ['Fawry (card or outlet)', 'فوري (بطاقة أو منفذ دفع)'],
  PAYMENT_CASH_ON_DELIVERY: ['Cash on delivery', 'نقدًا عند الاستلام'],
  PAYMENT_STATUS_CASH_ON_DELIVERY_SCREEN_TITLE_SUCCESS: ['Renewal', 'التجديد'],
  PAYMENT_STATUS_CASH_ON_DELIVERY_TITLE_SUCCESS: ['We are on our way', 'نحن في الطريق إليك'],
  PAYMENT_CASH_ON_DELIVERY_DESCRIPTION: [
    'Please have the amount ready when the courier brings your card.',
    'يرجى تجهيز المبلغ عند وصول المندوب ببطاقتك.',
  ],
  PAYMENT_STATUS_CASH_ON_DELIVERY_BUTTON: ['Back to home', 'العودة إلى الرئيسية'],
  WIFI_PAYMENT_FAWRY_DESCRIPTION: ['Wifi package', 'باقة واي فاي'],

  // Paying with points.
  PAY_WITH_POINTS_MEMBER_RENEWAL_AMOUNT_HEADER: ['The renewal costs', 'تكلفة التجديد'],
  RENEWAL_CODE_VERIFICATION_SCREEN_HEADER: [
    'We have sent you a code. Type it here to pay with your points.',
    'أرسلنا إليك رمزًا. اكتبه هنا للدفع بنقاطك.',
  ],

  // Delivery of the card.
  CARD_DELIVERY_ADDRESS: ['Your new card', 'بطاقتك الجديدة'],
  RENEWAL_DELIVER_TO_HOME: ['Send the card to me', 'أرسلوا البطاقة إليّ'],
  TRY_LATER: ['please try later', 'يرجى المحاولة لاحقًا'],
  SELECTED_ADDRESS: ['We send it to', 'سنرسلها إلى'],
  CARD_DELIVERY_FEES: ['Delivery', 'التوصيل'],
  CARDS_DELIVERY_FEES: ['Delivery', 'التوصيل'],
  FAILED_TO_GET_DELIVERY_FEES: [
    'We don’t know yet what the delivery costs. Please try again.',
    'لا نعرف بعد تكلفة التوصيل. يرجى المحاولة مرة أخرى.',
  ],
  CALCULATING_CARDS_DELIVERY_FEES_ERROR: [
    'We could not find out what the delivery costs.',
    'تعذر حساب تكلفة التوصيل.',
  ],
  CARDS_DELIVERY_PHONE_CONFIRM: ['Your mobile number', 'رقم موبايلك'],
  CARDS_DELIVERY_PHONE_QUESTION: [
    'is where the courier will call you.',
    'سيتصل بك المندوب على هذا الرقم.',
  ],
  CARDS_DELIVERY_WRONG_PHONE: ['Please correct your number first', 'يرجى تصحيح رقمك أولًا'],
  CARDS_DELIVERY_WRONG_PHONE_TEXT: [
    'You can change it in your details. Or collect the card at your branch and pay now.',
    'يمكنك تغييره من بياناتك، أو استلام البطاقة من فرعك والدفع الآن.',
  ],
  CARDS_DELIVERY_ADDRESS_EDIT: ['Change', 'تعديل'],
  CARDS_DELIVERY_ADDRESS_DISMISS: ['Cancel', 'إلغاء'],
  CARDS_DELIVERY_ADDRESS_SAVE: ['Save address', 'حفظ العنوان'],
  CARDS_DELIVERY_ADD_ADDRESS_SAVE: ['Save address', 'حفظ العنوان'],
  CARDS_DELIVERY_ADD_ADDRESS_DISMISS: ['No delivery', 'بدون توصيل'],
  CARDS_DELIVERY_ADDRESS_CITY: ['City', 'المدينة'],
  CARDS_DELIVERY_ADDRESS_CITY_ERROR: ['Please choose a city.', 'يرجى اختيار المدينة.'],
  CARDS_DELIVERY_ADDRESS_ZONE: ['District', 'المنطقة'],
  CARDS_DELIVERY_ADDRESS_ZONE_ERROR: ['Please choose a district.', 'يرجى اختيار المنطقة.'],
  CARDS_DELIVERY_STREET: ['Street', 'الشارع'],
  CARDS_DELIVERY_STREET_ERROR: ['Please name the street.', 'يرجى كتابة اسم الشارع.'],
  CARDS_DELIVERY_BUILDING: ['Building', 'رقم المبنى'],
  CARDS_DELIVERY_BUILDING_ERROR: ['Please add the number.', 'يرجى كتابة رقم المبنى.'],
  CARDS_DELIVERY_APARTMENT: ['Flat', 'رقم الشقة'],
  CARDS_DELIVERY_APARTMENT_ERROR: ['0 if there is none.', 'اكتب 0 إن لم يوجد.'],
  CARDS_DELIVERY_FLOOR: ['Floor', 'الطابق'],
  CARDS_DELIVERY_FLOOR_ERROR: ['0 for the ground floor.', 'اكتب 0 للطابق الأرضي.'],
  CARD_ADDRESS_DETAILS: [
    'The courier brings the card within a week of your payment.',
    'يصلك المندوب بالبطاقة خلال أسبوع من الدفع.',
  ],
  CARD_ADDRESS_MAIN: ['My main address', 'عنواني الأساسي'],
  CARD_ADDRESS_TEMP: ['Only for this time', 'لهذه المرة فقط'],
  ADDRESS_HOME: ['Home', 'المنزل'],
  ADDRESS_OFFICE: ['Office', 'العمل'],
  CARDS_DELIVERY_ADDRESS_TYPE: ['Kind of address', 'نوع العنوان'],
  CARDS_DELIVERY_ADDRESS_TYPE_ERROR: ['Please choose one.', 'يرجى اختيار نوع العنوان.'],
  CARDS_DELIVERY_ADDRESS: ['Address', 'العنوان'],
  CARDS_DELIVERY_ADDRESS_ERROR: ['Please add the address.', 'يرجى كتابة العنوان.'],
  CARDS_DELIVERY_ADDRESS_GOVERNORATE: ['Governorate', 'المحافظة'],
  CARDS_DELIVERY_ADDRESS_GOVERNORATE_ERROR: [
    'Please choose a governorate.',
    'يرجى اختيار المحافظة.',
  ],

  // Where the delivery stands. One of the headers' keys ends in a blank.
  CARDS_DELIVERY_HEADER_NO_ADDRESSES: ['Your card', 'بطاقتك'],
  CARDS_DELIVERY_HEADER_REQUEST_SENT: ['Card delivery', 'توصيل البطاقة'],
  'CARDS_DELIVERY_HEADER_REQUEST_SENT ': ['Card delivery', 'توصيل البطاقة'],
  CARDS_DELIVERY_HEADER_RENEWAL_NOT_PAID: ['Card delivery', 'توصيل البطاقة'],
  CARDS_DELIVERY_PENDING: ['We bring your card to you', 'سنوصل بطاقتك إليك'],
  CARDS_DELIVERY_PENDING_DURATION: [
    'As soon as your renewal is paid, the courier calls you and brings it within a week.',
    'فور سداد التجديد سيتصل بك المندوب ويسلمها إليك خلال أسبوع.',
  ],
  CARDS_DELIVERY_DONE: ['Your card has been delivered', 'تم توصيل بطاقتك'],
  CARDS_DELIVERY_CUSTOMER_SERVICE_MEESAGE: [
    'Didn’t you get it? Tell us in the chat.',
    'لم تستلمها؟ أخبرنا في الدردشة.',
  ],
  CARDS_DELIVERY_CUSTOMER_SERVICE: ['Open the chat', 'افتح الدردشة'],
  CARDS_DELIVERY_RENEW: ['A new card with every renewal', 'بطاقة جديدة مع كل تجديد'],
  CARDS_DELIVERY_RENEW_GUIDE: [
    'Renew your membership, and we bring the new card to your door.',
    'جدّد عضويتك لنوصل بطاقتك الجديدة إلى باب بيتك.',
  ],
  CARDS_DELIVERY_RENEW_NOW: ['Renew now', 'جدّد الآن'],
  CARDS_DELIVERY_ADDRESS_REQUEST: [
    'Add an address, so that the courier finds you.',
    'أضف عنوانًا ليصل إليك المندوب.',
  ],
  CARDS_DELIVERY_ADD_ADDRESS: ['Add an address', 'أضف عنوانًا'],

  // Delivery to a saved address.
  DELIVERY_SERVICE: ['Delivery service', 'خدمة التوصيل'],
  CARDS_DELIVERY_WARNING: [
    'Please check the address: the courier comes only once.',
    'يرجى التأكد من العنوان: يأتي المندوب مرة واحدة فقط.',
  ],
  CARDS_DELIVERY_ADDRESS_LIST: ['My addresses', 'عناويني'],
  CARDS_DELIVERY_UPDATE_ADDRESS: ['Edit', 'تعديل'],
  CARDS_DELIVERY_PAY_NOW: ['Renew and pay', 'جدّد وادفع'],

  // Family members who leave the membership.
  MEMBER_SEPARATION_PAGE_HEADER: ['Separate memberships', 'فصل العضوية'],
  MEMBER_SEPARATION_TITLE: ['Who gets a membership of their own?', 'من سيحصل على عضوية مستقلة؟'],
  NO_SPEARATION_MEMBERS: [
    'Nobody in your family can have a membership of their own right now.',
    'لا يحق حاليًا لأحد من عائلتك عضوية مستقلة.',
  ],
  MEMBERSHIP_NUMBER: ['Membership number', 'رقم العضوية'],
  AGE: ['Age', 'العمر'],
  SEPARATION_NEAR_OFFICE: ['At the membership office', 'في مكتب العضوية'],
  SEPARATION_ALREADY_PAID: ['Paid', 'مدفوعة'],
  SEPARATION_TERMS_1: [
    'Adults can pay here. For children, please come to the membership office.',
    'يمكن للبالغين الدفع من هنا، أما الأطفال فيُرجى زيارة مكتب العضوية.',
  ],
  SEPARATION_TERMS_2: [
    'After the payment the membership office calls you about the new card.',
    'بعد الدفع سيتصل بك مكتب العضوية بشأن البطاقة الجديدة.',
  ],
  SEPARATION_TOTAL: ['Total', 'الإجمالي'],
  SEPARATION_PAY: ['Pay', 'ادفع'],
  SEPARATION_PAYMENT_METHODS: ['How would you like to pay?', 'كيف تود الدفع؟'],
  SEPARATION_FAWRY: ['Fawry (card or outlet)', 'فوري (بطاقة أو منفذ دفع)'],
  SEPARATION_PAYMOB: ['Paymob (card)', 'باي موب (بطاقة)'],
  SEPARATION_RENEW_TITLE: ['Please renew your membership first.', 'يرجى تجديد عضويتك أولًا.'],
  SEPARATION_RENEW_BUTTON: ['Renew now', 'جدّد الآن'],
};
