import type { Branch } from '../../branches';
import { articles } from '../content/articles';

/** What differs from one telling of a story to the next. */
export interface Details {
  branch: Branch;
  points: number;
}

type Telling = [title: string, body: string];

/** A notification as the club's editors write it. */
export interface Story {
  english(details: Details): Telling;
  arabic(details: Details): Telling;
  type: 'internal' | 'ad';
  entityType?: string;
  entityId?: number | ((details: Details) => number);
  /** One of the club's pictures, which fills the page: its upright one. */
  picture?: string;
  link?: string;
  channelId: string;
}

const occupancy: Story = {
  english: ({ branch }) => [
    `${branch.title} is quiet right now`,
    'Plenty of room by the pool and in the gym. A good moment to come.',
  ],
  arabic: ({ branch }) => [
    `${branch.titleAr} هادئ الآن`,
    'هناك متسع كبير في المسبح والجيم. وقت مناسب للزيارة.',
  ],
  type: 'ad',
  entityType: 'clubsOccupancy',
  picture: 'pool-night',
  channelId: 'clubs-occupancy',
};

const trainings: Story = {
  english: () => [
    'Next month’s trainings are open',
    'Choose an academy and the days that suit your players, before the groups are full.',
  ],
  arabic: () => [
    'حجز تدريبات الشهر القادم متاح الآن',
    'اختر الأكاديمية والأيام المناسبة للاعبيك قبل اكتمال المجموعات.',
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
    `${points} نقطة فيلكورا لك`,
    'شكرًا على زيارتك الأخيرة. اكتشف ما يمكن أن تفعله نقاطك.',
  ],
  type: 'internal',
  entityType: 'Loyalty_Program',
  channelId: 'super-velkora',
};

const renewal: Story = {
  english: () => [
    'Another year at your club',
    'Renew your membership in the app, and the new card comes to your door.',
  ],
  arabic: () => ['عام آخر في ناديك', 'جدّد عضويتك من التطبيق لتصلك البطاقة الجديدة إلى باب بيتك.'],
  type: 'internal',
  entityType: 'renewal',
  channelId: 'renewal-success',
};

const offer: Story = {
  english: () => [
    '20% off at the club’s restaurants',
    'Any day before 17:00, for the whole family.',
  ],
  arabic: () => ['خصم 20% في مطاعم النادي', 'في أي يوم قبل الخامسة مساءً، ولجميع أفراد العائلة.'],
  type: 'internal',
  entityType: 'offer',
  entityId: 1,
  channelId: 'velkora-family-ads',
};

const trophy: Story = {
  english: () => [
    'You have won a trophy',
    'Your points have come far this year. See what is next.',
  ],
  arabic: () => ['لقد فزت بجائزة', 'قطعت نقاطك شوطًا كبيرًا هذا العام. اكتشف الجائزة التالية.'],
  type: 'internal',
  entityType: 'trophy',
  channelId: 'super-velkora',
};

const trip: Story = {
  english: () => [
    'A weekend away with the club',
    'Two nights, one bus and good company. The reception has the dates and the prices.',
  ],
  arabic: () => [
    'عطلة نهاية أسبوع مع النادي',
    'ليلتان وحافلة واحدة وصحبة طيبة. المواعيد والأسعار لدى الاستقبال.',
  ],
  type: 'ad',
  picture: 'offer-travel',
  channelId: 'announcement',
};

/** The same for members, who can book it in the app. */
const bookableTrip: Story = {
  english: () => [
    'A weekend away with the club',
    'Two nights, one bus and good company. Book your places now.',
  ],
  arabic: () => ['عطلة نهاية أسبوع مع النادي', 'ليلتان وحافلة واحدة وصحبة طيبة. احجز أماكنك الآن.'],
  type: 'internal',
  entityType: 'Travel',
  channelId: 'announcement',
};

const tickets: Story = {
  english: () => [
    'Bring a friend this weekend',
    'Guest tickets for Friday and Saturday are on sale at the gate.',
  ],
  arabic: () => [
    'اصطحب صديقًا في عطلة الأسبوع',
    'تذاكر الضيوف ليومي الجمعة والسبت متاحة عند البوابة.',
  ],
  type: 'ad',
  picture: 'gifts',
  channelId: 'main-channel',
};

const bookableTickets: Story = {
  english: () => [
    'Bring a friend this weekend',
    'Guest tickets for Friday and Saturday are on sale here in the app.',
  ],
  arabic: () => [
    'اصطحب صديقًا في عطلة الأسبوع',
    'تذاكر الضيوف ليومي الجمعة والسبت متاحة الآن في التطبيق.',
  ],
  type: 'internal',
  entityType: 'E_Ticketing',
  channelId: 'announcement',
};

const breakfast: Story = {
  english: () => [
    'Breakfast by the pool',
    'Order from your sunbed and we bring it to you. Every morning until noon.',
  ],
  arabic: () => ['إفطار بجانب المسبح', 'اطلب من مكانك ونوصله إليك. كل صباح حتى الظهر.'],
  type: 'ad',
  picture: 'kids-swimming',
  channelId: 'general-ads',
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
    'للبنات والأولاد من 6 إلى 14 سنة. الحصة الأولى مجانية.',
  ],
  type: 'internal',
  entityType: 'academy',
  entityId: 1,
  channelId: 'announcement',
};

/** An article of the club's news, in its own words. */
function article(id: number): Story {
  const { title, preview } = articles.find(({ articleId }) => articleId === id)!;
  return {
    english: () => [title[0], preview[0]],
    arabic: () => [title[1], preview[1]],
    type: 'internal',
    entityType: 'article',
    entityId: id,
    channelId: 'announcement',
  };
}

const wheel: Story = {
  english: () => [
    'Renewed? Then the wheel is yours',
    'One turn for the main member, and every field wins Velkora points.',
  ],
  arabic: () => [
    'جددت عضويتك؟ العجلة في انتظارك',
    'لفة واحدة للعضو الأساسي، وكل خانة تربح نقاط فيلكورا.',
  ],
  type: 'internal',
  entityType: 'WHEEL_OF_FORTUNE',
  entityId: 1,
  channelId: 'renewal-success',
};

const friends: Story = {
  english: () => [
    'Who would enjoy the club too?',
    'Tell us of up to three friends. We call them, and thank you for each who joins.',
  ],
  arabic: () => [
    'من سيستمتع بالنادي أيضًا؟',
    'رشّح ثلاثة أصدقاء بحد أقصى لنتصل بهم، ونشكرك عن كل صديق ينضم إلينا.',
  ],
  type: 'internal',
  entityType: 'referral',
  channelId: 'announcement',
};

export const padel: Story = {
  english: () => [
    'The padel league is back',
    'Four weeks, one cup. Sign up with a partner until Thursday.',
  ],
  arabic: () => ['عودة دوري البادل', 'أربعة أسابيع وكأس واحدة. سجّل مع زميلك قبل يوم الخميس.'],
  type: 'ad',
  picture: 'padel',
  link: 'www.tavrosa.example/padel',
  channelId: 'general-ads',
};

const maintenance: Story = {
  english: ({ branch }) => [
    'Lift out of service on Sunday',
    `The lift at ${branch.title} is being serviced from 9:00 to 13:00. Our team at the door helps you with prams and wheelchairs.`,
  ],
  arabic: ({ branch }) => [
    'المصعد خارج الخدمة يوم الأحد',
    `تُجرى صيانة مصعد ${branch.titleAr} من 9 صباحًا إلى 1 ظهرًا. فريقنا عند المدخل في خدمتكم.`,
  ],
  type: 'ad',
  channelId: 'announcement',
};

const joining: Story = {
  english: () => [
    'Shall we call you?',
    'Leave your number and we tell you all about joining the club.',
  ],
  arabic: () => ['هل تود أن نتصل بك؟', 'اترك رقمك لنخبرك بكل ما يخص الانضمام إلى النادي.'],
  type: 'internal',
  entityType: 'requestCall',
  channelId: 'announcement',
};

/** Kenya's app has no page for advertisements: there they lead to the branch that they tell of. */
const atBranch = (story: Story): Story => ({
  ...story,
  type: 'internal',
  entityType: 'branch',
  entityId: ({ branch }) => branch.branchId,
});

type Stories = Record<Branch['country'], Story[]>;

/** Of what each country's app can show, in the order in which they are told, again and again. */
export const memberStories: Stories = {
  EG: [
    occupancy,
    trainings,
    points,
    pool,
    breakfast,
    renewal,
    article(1),
    offer,
    academy,
    bookableTrip,
    padel,
    maintenance,
    bookableTickets,
    trophy,
    friends,
    wheel,
  ],
  KE: [
    pool,
    renewal,
    { ...article(6), entityType: 'News' },
    offer,
    atBranch(padel),
    atBranch(maintenance),
    friends,
  ],
  MU: [
    occupancy,
    trainings,
    points,
    pool,
    breakfast,
    article(4),
    offer,
    academy,
    bookableTrip,
    padel,
    maintenance,
    bookableTickets,
    trophy,
    friends,
  ],
};

export const guestStories: Stories = {
  EG: [academy, pool, padel, joining, article(1), breakfast, maintenance, trip, tickets],
  KE: [pool, joining, ...[padel, breakfast, maintenance, tickets].map(atBranch)],
  MU: [academy, pool, padel, joining, article(4), breakfast, maintenance, trip, tickets],
};
