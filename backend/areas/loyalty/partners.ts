import type { Text } from '../../http';
import type { Person } from '../../people';

interface Category {
  id: number;
  title: Text;
}

export interface Partner {
  id: number;
  name: Text;
  /** The name of a picture in `media`. */
  sign: string;
  category: Category;
  countries: Person['country'][];
  branches: Text[];
}

const food: Category = { id: 1, title: ['Food and drinks', 'مطاعم ومقاهٍ'] };
const sports: Category = { id: 2, title: ['Sports', 'رياضة'] };
const leisure: Category = { id: 3, title: ['Travel and leisure', 'سفر وترفيه'] };
const health: Category = { id: 4, title: ['Health', 'صحة'] };

export const categories = [food, sports, leisure, health];

/** Points that are spent at the club itself. */
export const theClub: Partner = {
  id: 0,
  name: ['Tavrosa', 'تافروسا'],
  sign: 'club-cairo',
  category: sports,
  countries: [],
  branches: [],
};

export const terrace: Partner = {
  id: 1,
  name: ['The Terrace', 'ذا تراس'],
  sign: 'partner-terrace',
  category: food,
  countries: ['EG', 'KE', 'MU'],
  branches: [
    ['Zamalek, by the river', 'الزمالك، على النيل'],
    ['New Cairo, beside the pool', 'القاهرة الجديدة، بجوار المسبح'],
    ['Alexandria, Stanley', 'الإسكندرية، ستانلي'],
    ['Nairobi, in the garden', 'نيروبي، في الحديقة'],
    ['Port Louis, by the harbour', 'بورت لويس، على الميناء'],
  ],
};

export const coffee: Partner = {
  id: 2,
  name: ['Bean Street', 'بين ستريت'],
  sign: 'partner-coffee',
  category: food,
  countries: ['EG'],
  branches: [
    ['Zamalek, 26 July Street', 'الزمالك، شارع 26 يوليو'],
    ['Maadi, Road 9', 'المعادي، شارع 9'],
    ['Heliopolis, Korba', 'مصر الجديدة، الكوربة'],
    ['New Cairo, 90th Street', 'القاهرة الجديدة، شارع التسعين'],
  ],
};

export const sport: Partner = {
  id: 3,
  name: ['Match Point', 'ماتش بوينت'],
  sign: 'partner-sport',
  category: sports,
  countries: ['EG'],
  branches: [
    ['City Centre Almaza', 'سيتي سنتر ألماظة'],
    ['Cairo Festival City', 'كايرو فستيفال سيتي'],
  ],
};

export const travel: Partner = {
  id: 4,
  name: ['Blue Wing Travel', 'بلو وينج للسفر'],
  sign: 'partner-travel',
  category: leisure,
  countries: ['EG'],
  branches: [['Dokki, Tahrir Street', 'الدقي، شارع التحرير']],
};

export const pharmacy: Partner = {
  id: 5,
  name: ['Green Cross', 'جرين كروس'],
  sign: 'partner-pharmacy',
  category: health,
  countries: ['EG'],
  branches: [
    ['Zamalek, Brazil Street', 'الزمالك، شارع البرازيل'],
    ['Nasr City, Abbas El Akkad', 'مدينة نصر، عباس العقاد'],
    ['Alexandria, Smouha', 'الإسكندرية، سموحة'],
  ],
};

export const diving: Partner = {
  id: 6,
  name: ['Lagoon Divers', 'لاجون دايفرز'],
  sign: 'partner-diving',
  category: leisure,
  countries: ['MU'],
  branches: [
    ['Grand Baie, by the jetty', 'غراند باي، بجوار المرسى'],
    ['Flic en Flac', 'فليك آن فلاك'],
  ],
};

export const safari: Partner = {
  id: 7,
  name: ['Acacia Drives', 'أكاسيا درايفز'],
  sign: 'safari',
  category: leisure,
  countries: ['KE'],
  branches: [['Nairobi, Langata Road', 'نيروبي، طريق لانغاتا']],
};

export const partners = [terrace, coffee, sport, travel, pharmacy, diving, safari];
