import type { Texts } from '.';

export const eticketingTexts: Texts = {
  // The home and the header.
  ET_YOU_HAVE: ['You have', 'لديك'],
  ET_UNITS: ['units', 'من الوحدات'],
  ET_DETAILS: ['Details', 'التفاصيل'],
  UPCOMING_TICKET: ['upcoming tickets', 'من التذاكر القادمة'],
  ET_HOME_BOOK_NOW: ['Bring your friends along', 'اصطحب أصدقاءك معك'],
  ET_HOME_BOOK_INFO: [
    'Buy day tickets for your guests at Marivel, and pay with units or online.',
    'اشترِ تذاكر يومية لضيوفك في ماريفيل، وادفع بالوحدات أو عبر الإنترنت.',
  ],
  ET_BUY_TICKETS: ['Buy tickets', 'شراء تذاكر'],
  ET_BUY_BUNDLES: ['Buy units', 'شراء وحدات'],
  ET_RESERVATIONS: ['My requests', 'طلباتي'],
  ET_TERMS_AND_CONDITIONS: ['Terms and conditions', 'الشروط والأحكام'],

  // Buying tickets.
  ET_TICKET_PRICE_FOR_DAY: ['A ticket for this day', 'سعر التذكرة لهذا اليوم'],
  ET_TICKET_UNIT_PER_PERSON: ['units per person', 'من الوحدات للفرد'],
  ET_OR: ['or', 'أو'],
  ET_CURRENCY_PERSON: ['EGP per person', 'جنيه للفرد'],
  ET_CURRENCY: ['EGP', 'جنيه'],
  ET_TOTAL_UNITS: ['All together', 'الإجمالي'],
  ET_DAY_NOT_ALLOWED: [
    'Marivel is closed on this day. Please choose another one.',
    'ماريفيل مغلق في هذا اليوم. يرجى اختيار يوم آخر.',
  ],
  ET_CONTINUE_RESERVING: ['Continue', 'متابعة'],
  ET_POINTS: ['Units', 'الوحدات'],
  ET_FAWRY_TIP: ['For tickets for today only', 'لتذاكر اليوم فقط'],
  ET_BRANCH: ['Branch', 'الفرع'],
  ET_PAYMENT_PROCEED: ['Proceed', 'استمرار'],
  ET_DATE: ['Date', 'التاريخ'],
  ET_PAYMENT_METHOD: ['Payment', 'طريقة الدفع'],
  ET_PAY_ONLINE: ['Online', 'عبر الإنترنت'],
  ET_NUMBER_TICKETS: ['Tickets', 'عدد التذاكر'],
  ET_TOTAL: ['Total', 'الإجمالي'],
  ET_ACCEPT_TERMS: ['I accept the terms and conditions', 'أوافق على الشروط والأحكام'],
  ET_CONVERT_CONFIRMATION_ONE: ['Units to spend:', 'الوحدات المطلوبة:'],
  ET_CONVERT_CONFIRMATION_TWO: ['– tickets:', '– التذاكر:'],
  ET_CONVERT_CONFIRMATION_THREE: ['– go ahead', '– هل تريد المتابعة'],
  ET_CONFIRM: ['Confirm', 'تأكيد'],
  ET_CANCEL: ['Cancel', 'إلغاء'],
  ET_REFILL_WALLET: [
    'Your wallet holds too few units. Fill it up first.',
    'لا تكفي الوحدات في محفظتك. يرجى شراء المزيد أولًا.',
  ],
  ET_SUCCESSFULLY_PURCHASED: ['Your purchase is complete.', 'تمت عملية الشراء بنجاح.'],
  ET_SUCCESSFULLY_PURCHASED_ERRROR: ['The payment did not go through.', 'لم تكتمل عملية الدفع.'],

  // Visitors.
  ET_VISITOR_NOTE: ['Name a visitor for each ticket.', 'حدد زائرًا لكل تذكرة.'],
  ET_YOU_ADDED: ['You have added', 'أضفت'],
  ET_VISITOR_OUT_OF: ['of', 'من'],
  ET_TICKET_IS_ASSIGNED: [
    'This ticket has a visitor already.',
    'تم تحديد زائر لهذه التذكرة بالفعل.',
  ],
  ET_ADD_ENGOUGH_VISITOR: [
    'Add a visitor for each of your tickets.',
    'أضف زائرًا لكل تذكرة من تذاكرك.',
  ],
  ET_PRESS_CONTINUE_TO_SAVE_CHANGES_THIS_WILL_CANCEL_THE_RESERVATION_REQUEST: [
    'No visitor is left. If you continue, your request will be cancelled.',
    'لم يتبق أي زائر. إذا تابعت فسيتم إلغاء طلبك.',
  ],
  ET_ADD_USING_PHONEBOOK: ['Choose from contacts', 'اختيار من جهات الاتصال'],
  ET_ENTER_VISITOR_DATA: ['Enter name and number', 'إدخال الاسم والرقم'],
  ET_NAME: ['Name', 'الاسم'],
  ET_PHONE: ['Mobile number', 'رقم الموبايل'],
  ET_PHONE_VALIDATION: ['Please enter the whole mobile number.', 'يرجى إدخال رقم الموبايل كاملًا.'],
  ET_SAVE_AND_BACK: ['Save', 'حفظ'],
  ET_SAVE_AND_ADD: ['Save and add another', 'حفظ وإضافة زائر آخر'],
  ET_NOT_ASSIGNED: ['No visitor yet', 'لم يتم تحديد زائر'],

  // Units.
  ETICKETING_NO_ACTIVE_BUNDLES: ['No units are on sale now.', 'لا توجد باقات متاحة الآن.'],
  ET_CONFIRM_PACKAGE: ['Buy', 'شراء'],
  ET_PURCHASED_BUNDLE_DETAILS: ['Your units', 'وحداتك'],
  ET_EXPIRY_DATE: ['Valid until', 'صالحة حتى'],
  ET_BUNDLES_TOTAL_UNITS: ['Units bought', 'الوحدات المشتراة'],
  ET_CONSUMED: ['Spent', 'المستخدم'],
  ET_REMAINING: ['Left', 'المتبقي'],

  // Requests and their tickets.
  ET_PURCHASED_ON: ['Ordered on', 'تاريخ الطلب'],
  ET_USED_ON: ['Valid on', 'تاريخ الزيارة'],
  ET_CANCEL_REQUEST: ['Cancel the request', 'إلغاء الطلب'],
  ET_CANCEL_REQUEST_CONFIRMATION: [
    'You will lose its tickets. Tap Confirm to cancel the request.',
    'ستفقد تذاكرك. اضغط «تأكيد» لإلغاء الطلب.',
  ],
  ET_NO_RESERVATIONS: ['You have not asked for any tickets yet.', 'لم تطلب أي تذاكر بعد.'],
  ET_ADD_RESERVATION: ['Buy tickets', 'شراء تذاكر'],
  ET_TICKET_PRICE: ['Price', 'السعر'],
  ET_SERIAL_NUMBER: ['Ticket', 'رقم التذكرة'],
  ET_SHARE: ['Share', 'مشاركة'],
};
