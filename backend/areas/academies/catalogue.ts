import { branches, type Branch } from '../../branches';
import type { Text } from '../../http';

/** One course of a sport, in which players are registered. */
export interface Academy {
  academyId: number;
  name: Text;
  ages: [from: number, to: number];
  gender?: 'male' | 'female';
  /** Why nobody can join for now, as the app's reason codes say it. */
  closed?: 'FULL_GROUPS' | 'CANT_SUBSCRIBE_NOW';
  /** Who may join only by invitation reads this. */
  invitation?: Text;
}

/** A sport with the academies that teach it; its page shows the first one's name. */
export interface Sport {
  sportGroupId: number;
  name: Text;
  description: Text;
  /** Names of pictures in `media`, by rows. */
  gallery: string[][];
  picture: string;
  branchIds: number[];
  articleCategoryId: number;
  academies: Academy[];
}

export const sports: Sport[] = [
  {
    sportGroupId: 101,
    name: ['Football', 'كرة القدم'],
    description: [
      'Small groups, one ball for everybody and a match at the end of every training. Our coaches hold the licence of the national federation, and the juniors play in the league of the clubs from the age of ten.\n\nBring boots, shin pads and water. The club lends shirts for the first month.',
      'مجموعات صغيرة وكرة لكل لاعب ومباراة في نهاية كل تدريب. مدربونا حاصلون على رخصة الاتحاد الوطني، ويشارك الناشئون في دوري الأندية من سن العاشرة.\n\nأحضر حذاءً رياضيًا وواقيًا للساق وماءً، ويعيرك النادي القميص في الشهر الأول.',
    ],
    picture: 'kids-football',
    gallery: [['football-night', 'kids-football'], ['champions-cup']],
    branchIds: [1, 2, 3, 5],
    articleCategoryId: 1,
    academies: [
      { academyId: 1, name: ['Football school', 'مدرسة كرة القدم'], ages: [6, 16] },
      {
        academyId: 11,
        name: ['Girls’ football', 'كرة القدم للبنات'],
        ages: [6, 16],
        gender: 'female',
      },
    ],
  },
  {
    sportGroupId: 102,
    name: ['Swimming', 'السباحة'],
    description: [
      'From the first breath under water to the four strokes. Beginners train in the warm pool with one coach for six swimmers.\n\nWho can swim already shows it in a short test that finds the right group.',
      'من أول نَفَس تحت الماء حتى إتقان أنواع السباحة الأربعة. يتدرب المبتدئون في المسبح الدافئ مع مدرب لكل ستة سبّاحين.\n\nمن يجيد السباحة يبدأ باختبار قصير لتحديد المجموعة المناسبة.',
    ],
    picture: 'swimming',
    gallery: [['kids-swimming', 'pool-cairo', 'pool-night'], ['swimming']],
    branchIds: [1, 2, 3, 5],
    articleCategoryId: 2,
    academies: [
      { academyId: 2, name: ['Swimming school', 'مدرسة السباحة'], ages: [4, 99] },
      {
        academyId: 12,
        name: ['Competition squad', 'فريق المنافسات'],
        ages: [8, 99],
        invitation: [
          'The squad is open to swimmers whom a coach has recommended. Ask at the pool for a test.',
          'الفريق متاح لمن يرشحه أحد المدربين. اطلب موعد الاختبار من إدارة المسبح.',
        ],
      },
    ],
  },
  {
    sportGroupId: 103,
    name: ['Tennis', 'التنس'],
    description: [
      'Clay courts, red balls for the youngest and ladder matches for everybody else. Adults train in the evening.',
      'ملاعب ترابية وكرات حمراء للصغار ومباريات تصنيف لبقية اللاعبين. يتدرب الكبار في المساء.',
    ],
    picture: 'tennis',
    gallery: [['tennis', 'club-cairo']],
    branchIds: [1, 3, 5],
    articleCategoryId: 3,
    academies: [{ academyId: 3, name: ['Tennis school', 'مدرسة التنس'], ages: [5, 99] }],
  },
  {
    sportGroupId: 104,
    name: ['Gymnastics', 'الجمباز'],
    description: [
      'Balance, strength and courage on bars, beam and floor. Parents are welcome at the show that closes every term.',
      'توازن وقوة وثقة على المتوازي والعارضة والأرض. ندعو أولياء الأمور إلى عرض في نهاية كل فصل.',
    ],
    picture: 'gymnastics',
    gallery: [['gymnastics', 'gym']],
    branchIds: [1, 2],
    articleCategoryId: 4,
    academies: [{ academyId: 4, name: ['Gymnastics school', 'مدرسة الجمباز'], ages: [4, 14] }],
  },
  {
    sportGroupId: 105,
    name: ['Martial arts', 'الفنون القتالية'],
    description: [
      'Judo, karate and taekwondo under one roof. Gradings take place three times a year.',
      'الجودو والكاراتيه والتايكوندو في مكان واحد. تقام اختبارات الأحزمة ثلاث مرات في السنة.',
    ],
    picture: 'martial-arts',
    gallery: [['martial-arts']],
    branchIds: [1, 2, 5],
    articleCategoryId: 5,
    academies: [{ academyId: 5, name: ['Judo and karate', 'الجودو والكاراتيه'], ages: [6, 99] }],
  },
  {
    sportGroupId: 106,
    name: ['Horse riding', 'ركوب الخيل'],
    description: [
      'Twelve calm school horses, and a coach at your side until you trot alone. Helmets are lent at the stable.',
      'اثنا عشر حصانًا مدربًا، ومدرب بجانبك حتى تنطلق وحدك. تتوفر الخوذ في الإسطبل.',
    ],
    picture: 'horse-riding',
    gallery: [['horse-riding']],
    branchIds: [2],
    articleCategoryId: 6,
    academies: [{ academyId: 6, name: ['Riding school', 'مدرسة الفروسية'], ages: [7, 99] }],
  },
  {
    sportGroupId: 107,
    name: ['Basketball', 'كرة السلة'],
    description: [
      'Ball handling, fast breaks and a league game every second Friday.',
      'مهارات الكرة والهجمات السريعة ومباراة في الدوري كل أسبوعين يوم الجمعة.',
    ],
    picture: 'basketball',
    gallery: [['basketball']],
    branchIds: [1, 2],
    articleCategoryId: 7,
    academies: [
      {
        academyId: 7,
        name: ['Basketball school', 'مدرسة كرة السلة'],
        ages: [8, 18],
        closed: 'FULL_GROUPS',
      },
    ],
  },
  {
    sportGroupId: 108,
    name: ['Squash', 'الإسكواش'],
    description: [
      'Egypt’s best game, taught by former professionals on four glass courts.',
      'لعبة مصر الأولى على أربعة ملاعب زجاجية مع مدربين من المحترفين السابقين.',
    ],
    picture: 'squash',
    gallery: [['squash']],
    branchIds: [1, 3],
    articleCategoryId: 8,
    academies: [{ academyId: 8, name: ['Squash school', 'مدرسة الإسكواش'], ages: [8, 99] }],
  },
  {
    sportGroupId: 109,
    name: ['Athletics', 'ألعاب القوى'],
    description: [
      'Running, jumping and throwing for everybody who likes to measure themselves.',
      'الجري والوثب والرمي لكل من يحب أن يتحدى نفسه.',
    ],
    picture: 'athletics',
    gallery: [['athletics']],
    branchIds: [1, 5],
    articleCategoryId: 9,
    academies: [
      {
        academyId: 9,
        name: ['Athletics school', 'مدرسة ألعاب القوى'],
        ages: [8, 18],
        closed: 'CANT_SUBSCRIBE_NOW',
      },
    ],
  },
];

export const levels: { id: number; name: Text }[] = [
  { id: 1, name: ['Beginners', 'مبتدئ'] },
  { id: 2, name: ['Intermediate', 'متوسط'] },
  { id: 3, name: ['Advanced', 'متقدم'] },
];

export const ageBrackets: { id: number; name: Text }[] = [
  { id: 1, name: ['4 to 7 years', 'من 4 إلى 7 سنوات'] },
  { id: 2, name: ['8 to 12 years', 'من 8 إلى 12 سنة'] },
  { id: 3, name: ['13 years and older', 'من 13 سنة فأكثر'] },
];

export const sportOf = (academyId: number): Sport | undefined =>
  sports.find(({ academies }) => academies.some(academy => academy.academyId === academyId));

export const academyOf = (academyId: number): Academy | undefined =>
  sportOf(academyId)?.academies.find(academy => academy.academyId === academyId);

/** Nobody says in which country a sport's page is read, so that branches abroad name theirs. */
export const branchesOf = ({ branchIds }: Sport): Branch[] =>
  branches
    .filter(({ branchId }) => branchIds.includes(branchId))
    .map(branch =>
      branch.country === 'EG'
        ? branch
        : {
            ...branch,
            title: `${branch.title}, Mauritius`,
            titleAr: `${branch.titleAr}، موريشيوس`,
          },
    );
