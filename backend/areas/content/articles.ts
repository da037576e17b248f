import type { Text } from '../../http';
import type { Person } from '../../people';

export interface Article {
  articleId: number;
  countries: Person['country'][];
  categoryId: number;
  title: Text;
  preview: Text;
  /** Paragraphs of the page, under the preview. */
  body: Text[];
  /** The name of a picture in `media`, and those of more. */
  picture: string;
  more?: string[];
  film?: string;
  /** Days since it came out. */
  age: number;
}

/** Those of the sports have the ids by which the academies name them. */
export const categories: { articleCategoryId: number; title: Text }[] = [
  { articleCategoryId: 1, title: ['Football', 'كرة القدم'] },
  { articleCategoryId: 2, title: ['Swimming', 'السباحة'] },
  { articleCategoryId: 3, title: ['Tennis', 'التنس'] },
  { articleCategoryId: 4, title: ['Gymnastics', 'الجمباز'] },
  { articleCategoryId: 5, title: ['At the club', 'في النادي'] },
];

export const articles: Article[] = [
  {
    articleId: 1,
    countries: ['EG'],
    categoryId: 2,
    title: ['Our swimmers bring home eleven medals', 'سبّاحونا يعودون بإحدى عشرة ميدالية'],
    preview: [
      'Four of them are gold. The juniors show them by the pool on Saturday at 17:00.',
      'أربع منها ذهبية. يعرضها الناشئون بجانب المسبح يوم السبت في الخامسة مساءً.',
    ],
    body: [
      [
        'Hana Said won the 200 metres medley by half a second; nobody in her age group has been faster this season. The relay team came in second and has already asked for the next date.',
        'فازت هنا سعيد بسباق 200 متر متنوع بفارق نصف ثانية، وهو أسرع زمن في فئتها هذا الموسم. وجاء فريق التتابع ثانيًا وسأل بالفعل عن موعد البطولة القادمة.',
      ],
      [
        'New swimmers are welcome: the groups for beginners have four free places on Sundays and Tuesdays.',
        'السبّاحون الجدد مرحب بهم: توجد أربعة أماكن في مجموعات المبتدئين يومي الأحد والثلاثاء.',
      ],
    ],
    picture: 'swimming',
    more: ['kids-swimming', 'pool-cairo'],
    age: 2,
  },
  {
    articleId: 2,
    countries: ['EG', 'MU'],
    categoryId: 1,
    title: ['The under-twelves reach the cup final', 'فريق تحت 12 سنة في نهائي الكأس'],
    preview: [
      'A late goal in Zamalek decided it. Come and cheer on Friday: entry is free for families.',
      'هدف في الدقائق الأخيرة بالزمالك حسم اللقاء. شجعوهم يوم الجمعة: الدخول مجاني للعائلات.',
    ],
    body: [
      [
        'Two goals down at half-time, the team of coach Tarek Fouad turned the match in the last twenty minutes. The final begins at 16:00 on the main pitch.',
        'بعد التأخر بهدفين في الشوط الأول، قلب فريق المدرب طارق فؤاد النتيجة في آخر عشرين دقيقة. يبدأ النهائي في الرابعة مساءً على الملعب الرئيسي.',
      ],
    ],
    picture: 'champions-cup',
    more: ['kids-football', 'football-night'],
    film: 'academies-intro',
    age: 5,
  },
  {
    articleId: 3,
    countries: ['EG'],
    categoryId: 1,
    title: ['Evening trainings under new lights', 'تدريبات مسائية تحت إضاءة جديدة'],
    preview: [
      'From next week on, two more groups train after 19:00.',
      'ابتداءً من الأسبوع القادم تتدرب مجموعتان إضافيتان بعد السابعة مساءً.',
    ],
    body: [
      [
        'The lights use half the power of the old ones and don’t dazzle the goalkeepers. Groups of the over-fourteens move to the late hours first.',
        'تستهلك الأضواء الجديدة نصف طاقة القديمة ولا تبهر حراس المرمى. تنتقل مجموعات فوق 14 سنة إلى المواعيد المتأخرة أولًا.',
      ],
    ],
    picture: 'football-night',
    age: 11,
  },
  {
    articleId: 4,
    countries: ['EG', 'MU'],
    categoryId: 3,
    title: ['Three clay courts are as good as new', 'ثلاثة ملاعب ترابية عادت كالجديدة'],
    preview: [
      'The tennis school moves back on Monday, and the ladder starts again.',
      'تعود مدرسة التنس إليها يوم الاثنين، وتبدأ مباريات التصنيف من جديد.',
    ],
    body: [
      [
        'The clay has been laid anew from the ground up. For the first two weeks please play in flat soles, and sweep the court when you leave.',
        'أعيد فرش الملاعب الترابية بالكامل. يرجى اللعب بحذاء مسطح خلال أول أسبوعين وتسوية الأرض بعد الانتهاء.',
      ],
    ],
    picture: 'tennis',
    age: 8,
  },
  {
    articleId: 5,
    countries: ['EG'],
    categoryId: 4,
    title: ['The gymnasts invite you to their show', 'لاعبو الجمباز يدعونكم إلى عرضهم'],
    preview: [
      'Sixty children, forty minutes and one very long beam. Parents find seats from 16:30.',
      'ستون طفلًا وأربعون دقيقة وعارضة طويلة جدًا. المقاعد متاحة لأولياء الأمور من الرابعة والنصف.',
    ],
    body: [
      [
        'The show closes the season of all six groups. Afterwards everybody may try the beam, the youngest first.',
        'يختتم العرض موسم المجموعات الست. وبعده يمكن للجميع تجربة العارضة، والأصغر أولًا.',
      ],
    ],
    picture: 'gymnastics',
    age: 3,
  },
  {
    articleId: 6,
    countries: ['EG', 'KE', 'MU'],
    categoryId: 5,
    title: ['Breakfast by the pool, from seven', 'إفطار بجانب المسبح من السابعة صباحًا'],
    preview: [
      'The terrace opens earlier on weekdays, with fresh bread and the first coffee of the day.',
      'تفتح الشرفة مبكرًا خلال أيام الأسبوع، مع خبز طازج وأول قهوة في اليوم.',
    ],
    body: [
      [
        'Members who train before work asked for it, and the kitchen said yes. Order in the app while you swim, and it waits for you at the counter.',
        'طلبها الأعضاء الذين يتدربون قبل العمل، ووافق المطبخ. اطلب من التطبيق أثناء السباحة وستجد إفطارك جاهزًا.',
      ],
    ],
    picture: 'restaurant-garden',
    more: ['dish-breakfast', 'cafe'],
    age: 1,
  },
  {
    articleId: 7,
    countries: ['KE'],
    categoryId: 5,
    title: ['The garden grows by forty trees', 'أربعون شجرة جديدة في الحديقة'],
    preview: [
      'Families planted them last Sunday. Each carries the name of a child.',
      'زرعتها العائلات يوم الأحد الماضي، وتحمل كل شجرة اسم طفل.',
    ],
    body: [
      [
        'Most are acacias and will give shade to the tennis courts in a few years. The next planting day is in April, with the long rains.',
        'معظمها من أشجار السنط التي ستظلل ملاعب التنس بعد سنوات. يوم الزراعة القادم في أبريل مع موسم الأمطار.',
      ],
    ],
    picture: 'club-nairobi',
    more: ['pool-nairobi'],
    age: 4,
  },
];
