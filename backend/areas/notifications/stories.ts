import type { Branch } from '../../branches';

/** What differs from one telling of a story to the next. */
export interface Details {
  branch: Branch;
  court: number;
  hour: number;
  points: number;
}

type Telling = [title: string, body: string];

/** A notification as the club's editors write it. */
export interface Story {
  english(details: Details): Telling;
  arabic(details: Details): Telling;
  /** Members only, unless it is for everybody. */
  isPublic?: boolean;
  type: 'internal' | 'native' | 'ad';
  entityType?: string;
  entityId?: (details: Details) => number;
  /** A file of the club's pictures. */
  picture?: string;
  link?: string;
  showTitle?: boolean;
  nativeModuleName?: string;
  nativeModuleMethodName?: string;
  channelId: string;
}

const digits = (value: number): string => value.toLocaleString('ar-EG', { useGrouping: false });
const first = () => 1;

const occupancy: Story = {
  english: ({ branch }) => [
    `${branch.title} is quiet right now`,
    'Plenty of room by the pool and in the gym. A good moment to come.',
  ],
  arabic: ({ branch }) => [
    `${branch.titleAr} هادئ الآن`,
    'هناك متسع كبير في المسبح والجيم. وقت مناسب للزيارة.',
  ],
  type: 'internal',
  entityType: 'clubsOccupancy',
  channelId: 'clubs-occupancy',
};

const court: Story = {
  english: ({ branch, court, hour }) => [
    `Court ${court} is yours at ${hour}:00`,
    `See you today at ${branch.title}. Please be there ten minutes early.`,
  ],
  arabic: ({ branch, court, hour }) => [
    `الملعب ${digits(court)} محجوز لك الساعة ${digits(hour)}:٠٠`,
    `نراك اليوم في ${branch.titleAr}. يُرجى الحضور قبل الموعد بعشر دقائق.`,
  ],
  type: 'internal',
  entityType: 'SRS',
  channelId: 'main-channel',
};

const points: Story = {
  english: ({ points }) => [
    `${points} Velkora points for you`,
    'Thank you for your last visit. See what your points can do.',
  ],
  arabic: ({ points }) => [
    `${digits(points)} نقطة فيلكورا لك`,
    'شكرًا على زيارتك الأخيرة. اكتشف ما يمكن أن تفعله نقاطك.',
  ],
  type: 'internal',
  entityType: 'Loyalty_Program',
  channelId: 'super-velkora',
};

const renewal: Story = {
  english: () => [
    'Your membership runs until 31 March',
    'Renew early and keep your locker. It takes two minutes in the app.',
  ],
  arabic: () => [
    'عضويتك سارية حتى ٣١ مارس',
    'جدّد مبكرًا واحتفظ بخزانتك. لن يستغرق الأمر سوى دقيقتين في التطبيق.',
  ],
  type: 'internal',
  entityType: 'renewal',
  channelId: 'renewal-success',
};

const offer: Story = {
  english: () => [
    '20% off at the club’s restaurants',
    'Show your Velkora card any day before 17:00, for the whole family.',
  ],
  arabic: () => [
    'خصم ٢٠٪ في مطاعم النادي',
    'أظهر بطاقة فيلكورا في أي يوم قبل الخامسة مساءً، ولجميع أفراد العائلة.',
  ],
  type: 'internal',
  entityType: 'offer',
  entityId: first,
  channelId: 'velkora-family-ads',
};

const trip: Story = {
  english: () => [
    'Four days in the Siwa Oasis',
    'Salt lakes, palm groves and a night under the stars. Places are filling up quickly.',
  ],
  arabic: () => [
    'أربعة أيام في واحة سيوة',
    'بحيرات الملح وبساتين النخيل وليلة تحت النجوم. الأماكن تنفد بسرعة.',
  ],
  type: 'internal',
  entityType: 'Travel',
  channelId: 'announcement',
};

const wheel: Story = {
  english: () => ['One free spin is waiting', 'Turn the wheel before midnight and win.'],
  arabic: () => ['لديك محاولة مجانية', 'أدر العجلة قبل منتصف الليل واربح.'],
  type: 'internal',
  entityType: 'WHEEL_OF_FORTUNE',
  entityId: first,
  channelId: 'super-velkora',
};

const tickets: Story = {
  english: () => [
    'Bring a friend this weekend',
    'Guest tickets for Friday and Saturday are on sale now.',
  ],
  arabic: () => ['اصطحب صديقًا في عطلة الأسبوع', 'تذاكر الزوار ليومي الجمعة والسبت متاحة الآن.'],
  type: 'internal',
  entityType: 'E_Ticketing',
  channelId: 'main-channel',
};

const breakfast: Story = {
  english: () => [
    'Breakfast by the pool',
    'Order from your sunbed and we bring it to you. Every morning until noon.',
  ],
  arabic: () => ['فطور بجانب المسبح', 'اطلب من مكانك ونوصله إليك. كل صباح حتى الظهر.'],
  type: 'ad',
  picture: 'restaurant-terrace.webp',
  showTitle: true,
  channelId: 'general-ads',
};

const ordering: Story = {
  english: () => ['Hungry after training?', 'Order now and pick it up on your way out.'],
  arabic: () => ['هل أنت جائع بعد التمرين؟', 'اطلب الآن واستلم طلبك في طريق خروجك.'],
  type: 'native',
  nativeModuleName: 'OnlineOrderingModule',
  nativeModuleMethodName: 'startOrdering',
  channelId: 'main-channel',
};

const pool: Story = {
  english: ({ branch }) => [
    `The pool at ${branch.title} opens at 6:00`,
    'Early swimmers asked for it: from this week on, an hour more each morning.',
  ],
  arabic: ({ branch }) => [
    `مسبح ${branch.titleAr} يفتح السادسة صباحًا`,
    'تلبيةً لطلب محبي السباحة المبكرة: ساعة إضافية كل صباح بدءًا من هذا الأسبوع.',
  ],
  isPublic: true,
  type: 'internal',
  entityType: 'branch',
  entityId: ({ branch }) => branch.branchId,
  channelId: 'announcement',
};

const academy: Story = {
  english: () => [
    'The football academy has places again',
    'For girls and boys from 6 to 14. The first training is free.',
  ],
  arabic: () => [
    'أماكن جديدة في أكاديمية كرة القدم',
    'للبنات والأولاد من ٦ إلى ١٤ سنة. الحصة الأولى مجانية.',
  ],
  isPublic: true,
  type: 'internal',
  entityType: 'academy',
  entityId: first,
  channelId: 'announcement',
};

const article: Story = {
  english: () => [
    'Our swimmers bring home eleven medals',
    'Read how the juniors did it, and who trains them.',
  ],
  arabic: () => [
    'سبّاحونا يعودون بإحدى عشرة ميدالية',
    'اقرأ كيف حقق الناشئون ذلك، ومن يقف وراء تدريبهم.',
  ],
  isPublic: true,
  type: 'internal',
  entityType: 'article',
  entityId: first,
  channelId: 'announcement',
};

export const padel: Story = {
  english: () => [
    'The padel league is back',
    'Four weeks, one cup. Sign up with a partner until Thursday.',
  ],
  arabic: () => ['عودة دوري البادل', 'أربعة أسابيع وكأس واحدة. سجّل مع زميلك قبل يوم الخميس.'],
  isPublic: true,
  type: 'ad',
  picture: 'padel.webp',
  link: 'www.tavrosa.example/padel',
  showTitle: true,
  channelId: 'general-ads',
};

const maintenance: Story = {
  english: ({ branch }) => [
    'Lift out of service on Sunday',
    `The lift at ${branch.title} is being serviced from 9:00 to 13:00. Our team at the door helps you with prams and wheelchairs.`,
  ],
  arabic: ({ branch }) => [
    'المصعد خارج الخدمة يوم الأحد',
    `تُجرى صيانة مصعد ${branch.titleAr} من ٩ صباحًا إلى ١ ظهرًا. فريقنا عند المدخل في خدمتكم.`,
  ],
  isPublic: true,
  type: 'ad',
  channelId: 'announcement',
};

const joining: Story = {
  english: () => [
    'Shall we call you?',
    'Leave your number and we tell you all about joining the club.',
  ],
  arabic: () => ['هل تود أن نتصل بك؟', 'اترك رقمك لنخبرك بكل ما يخص الانضمام إلى النادي.'],
  isPublic: true,
  type: 'internal',
  entityType: 'requestCall',
  channelId: 'announcement',
};

/** In the order in which they are told, again and again. */
export const memberStories = [
  occupancy,
  court,
  points,
  pool,
  breakfast,
  renewal,
  article,
  offer,
  academy,
  trip,
  padel,
  wheel,
  maintenance,
  ordering,
  tickets,
];

export const guestStories = [academy, pool, padel, joining, article, maintenance];
