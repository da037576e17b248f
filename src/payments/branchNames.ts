/** Where members collect their cards, as the club's systems spell it: each branch in both languages. */
const BRANCHES: [english: string, arabic: string][] = [
  ['Tavrosa Zamalek', 'تافروسا الزمالك'],
  ['Tavrosa New Cairo', 'تافروسا القاهرة الجديدة'],
  ['Tavrosa Alexandria', 'تافروسا الإسكندرية'],
  ['Tavrosa Maadi', 'تافروسا المعادي'],
  ['Tavrosa Heliopolis', 'تافروسا مصر الجديدة'],
  ['Tavrosa Nasr City', 'تافروسا مدينة نصر'],
  ['Tavrosa 6th of October', 'تافروسا السادس من أكتوبر'],
  ['Tavrosa Sheikh Zayed', 'تافروسا الشيخ زايد'],
  ['Tavrosa Mansoura', 'تافروسا المنصورة'],
  ['Tavrosa Tanta', 'تافروسا طنطا'],
  ['Tavrosa Ismailia', 'تافروسا الإسماعيلية'],
  ['Tavrosa Assiut', 'تافروسا أسيوط'],
  ['Tavrosa Port Louis', 'تافروسا بورت لويس'],
  ['Tavrosa Nairobi', 'تافروسا نيروبي'],
];

const NAMES = BRANCHES.flat();

/** The branch to which the card goes: the named one if the club knows it, else its first. */
export const renderBranchName = (name: string | undefined): string =>
  name && NAMES.includes(name) ? name : BRANCHES[0][0];
