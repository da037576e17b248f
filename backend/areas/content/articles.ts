import type { Person } from '../../people';

type Text = [english: string, arabic: string];

export interface Article {
  articleId: number;
  countries: Person['country'][];
  categoryId: number;
  title: Text;
  preview: Text;
  /** The name of a picture in `media`. */
  picture: string;
  /** Days since it came out. */
  age: number;
}

/** Those of the sports have the ids by which the academies name them. */
export const categories: { articleCategoryId: number; title: Text }[] = [
  { articleCategoryId: 1, title: ['Football', 'كرة القدم'] },
  { articleCategoryId: 2, title: ['Swimming', 'السباحة'] },
  { articleCategoryId: 3, title: ['Tennis', 'التنس'] },
  { articleCategoryId: 4, title: ['Gymnastics', 'الجمباز'] },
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
    picture: 'swimming',
    age: 2,
  },
  {
    articleId: 2,
    countries: ['EG', 'MU'],
    categoryId: 1,
    title: ['The under-twelves reach the cup final', 'فريق تحت ١٢ سنة في نهائي الكأس'],
    preview: [
      'A late goal in Zamalek decided it. Come and cheer on Friday: entry is free for families.',
      'هدف في الدقائق الأخيرة بالزمالك حسم اللقاء. شجعوهم يوم الجمعة: الدخول مجاني للأسر.',
    ],
    picture: 'champions-cup',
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
    picture: 'gymnastics',
    age: 3,
  },
];
