import type { Text } from '../../http';

export interface Meal {
  name: Text;
  /** In the money of the restaurant's country. */
  price: number;
  picture?: string;
  description?: Text;
}

interface Category {
  name: Text;
  meals: Meal[];
}

const breakfast: Category = {
  name: ['Breakfast', 'الإفطار'],
  meals: [
    {
      name: ['Pancakes with berries', 'بان كيك بالتوت'],
      price: 145,
      picture: 'dish-breakfast',
      description: [
        'Four pancakes, date syrup, berries of the season and a spoon of cream.',
        'أربع قطع بان كيك مع دبس التمر وتوت الموسم وملعقة من القشطة.',
      ],
    },
    {
      name: ['Foul and falafel plate', 'طبق فول وطعمية'],
      price: 95,
      description: [
        'Slow-cooked beans, six falafels, pickles and warm baladi bread.',
        'فول مدمس وست قطع طعمية ومخلل وخبز بلدي ساخن.',
      ],
    },
    { name: ['Eggs as you like them', 'بيض على ذوقك'], price: 85 },
    { name: ['Feta and olive toast', 'توست بالجبن الأبيض والزيتون'], price: 90 },
  ],
};

const salads: Category = {
  name: ['Salads', 'السلطات'],
  meals: [
    {
      name: ['Garden salad with feta', 'سلطة خضراء بالجبن الأبيض'],
      price: 110,
      picture: 'dish-salad',
      description: [
        'Lettuce, tomatoes, cucumber and olives under a block of white cheese.',
        'خس وطماطم وخيار وزيتون مع قطعة من الجبن الأبيض.',
      ],
    },
    { name: ['Grilled halloumi salad', 'سلطة حلوم مشوي'], price: 135, picture: 'dish-salad' },
    { name: ['Lentil soup', 'شوربة عدس'], price: 70 },
  ],
};

const grill: Category = {
  name: ['From the grill', 'المشويات'],
  meals: [
    {
      name: ['Mixed grill for one', 'مشكل مشويات لفرد'],
      price: 320,
      picture: 'dish-grill',
      description: [
        'Kofta, shish tawook and lamb over charcoal, with rice, tahini and grilled vegetables.',
        'كفتة وشيش طاووق ولحم ضأن على الفحم، مع الأرز والطحينة والخضار المشوي.',
      ],
    },
    { name: ['Shish tawook', 'شيش طاووق'], price: 240, picture: 'dish-grill' },
    { name: ['Kofta with tahini', 'كفتة بالطحينة'], price: 255, picture: 'dish-grill' },
    {
      name: ['Sea bass with lemon', 'قاروص بالليمون'],
      price: 340,
      picture: 'dish-fish',
      description: [
        'A whole fish from the morning’s market, twenty minutes on the grill.',
        'سمكة كاملة من سوق الصباح، عشرون دقيقة على الشواية.',
      ],
    },
  ],
};

const burgers: Category = {
  name: ['Burgers', 'البرجر'],
  meals: [
    {
      name: ['Club burger', 'برجر النادي'],
      price: 210,
      picture: 'dish-burger',
      description: [
        '180 grams of beef, cheddar, tomato and our own sauce, with chips.',
        '180 جرامًا من اللحم البقري مع الشيدر والطماطم وصوصنا الخاص، ومعه البطاطس.',
      ],
    },
    { name: ['Crispy chicken burger', 'برجر دجاج مقرمش'], price: 190, picture: 'dish-burger' },
    { name: ['Mushroom burger', 'برجر المشروم'], price: 175, picture: 'dish-burger' },
  ],
};

const pizza: Category = {
  name: ['Pizza', 'البيتزا'],
  meals: [
    { name: ['Margherita', 'مارجريتا'], price: 165, picture: 'dish-pizza' },
    { name: ['Olives and peppers', 'زيتون وفلفل'], price: 180, picture: 'dish-pizza' },
    { name: ['Four cheeses', 'أربع أجبان'], price: 215, picture: 'dish-pizza' },
    {
      name: ['Alexandrian sausage', 'سجق إسكندراني'],
      price: 225,
      picture: 'dish-pizza',
    },
  ],
};

const sweets: Category = {
  name: ['Desserts', 'الحلويات'],
  meals: [
    {
      name: ['Three scoops of ice cream', 'ثلاث كرات آيس كريم'],
      price: 90,
      picture: 'dish-dessert',
    },
    { name: ['Om Ali', 'أم علي'], price: 105 },
    { name: ['Fruit of the day', 'فاكهة اليوم'], price: 75 },
  ],
};

const coffee: Category = {
  name: ['Coffee and tea', 'القهوة والشاي'],
  meals: [
    { name: ['Turkish coffee', 'قهوة تركي'], price: 45, picture: 'coffee' },
    { name: ['Cappuccino', 'كابتشينو'], price: 70, picture: 'coffee' },
    { name: ['Tea with mint', 'شاي بالنعناع'], price: 35 },
  ],
};

const juices: Category = {
  name: ['Juices', 'العصائر'],
  meals: [
    { name: ['Mango', 'مانجو'], price: 75, picture: 'juices' },
    { name: ['Lemon with mint', 'ليمون بالنعناع'], price: 60, picture: 'juices' },
    { name: ['Hibiscus, iced', 'كركديه مثلج'], price: 50, picture: 'juices' },
  ],
};

interface Restaurant {
  restaurantId: number;
  name: Text;
  logo: string;
  pictures: string[];
  gallery: string[][];
  branchIds: number[];
  menu: Category[];
}

export const restaurantList: Restaurant[] = [
  {
    restaurantId: 1,
    name: ['The Terrace', 'التراس'],
    logo: 'partner-terrace',
    pictures: ['restaurant-terrace'],
    gallery: [['restaurant-terrace', 'dish-grill', 'dish-fish'], ['pool-night']],
    branchIds: [1, 3],
    menu: [breakfast, salads, grill, burgers, pizza, sweets, coffee, juices],
  },
  {
    restaurantId: 2,
    name: ['Garden Kitchen', 'مطبخ الحديقة'],
    logo: 'partner-garden',
    pictures: ['restaurant-garden'],
    gallery: [['restaurant-garden', 'dish-salad']],
    branchIds: [1, 2, 4, 5],
    menu: [breakfast, salads, burgers, pizza, juices],
  },
  {
    restaurantId: 3,
    name: ['Corner Coffee', 'كافيه الركن'],
    logo: 'partner-coffee',
    pictures: ['cafe'],
    gallery: [['cafe', 'coffee']],
    branchIds: [2, 3, 5],
    menu: [coffee, juices, sweets],
  },
];
