/** Everybody whom the club knows at the start, so that developers and tests can rely on them. */
export interface Person {
  userId: number;
  /** Country prefix, membership number, sequence within the membership. */
  membershipId: string;
  country: 'EG' | 'KE' | 'MU';
  firstName: string;
  lastName: string;
  firstNameAr: string;
  lastNameAr: string;
  email: string;
  isEmailVerified: boolean;
  phoneNumber: string;
  /** A second number on file, to which codes may be sent too. */
  secondPhoneNumber?: string;
  /** National id or passport number, for those who lost their phone. */
  documentId: string;
  birthDate: string;
  gender: 'male' | 'female';
  relation: 'main' | 'spouse' | 'child';
  /** The name of a picture in `media`, or an address. */
  profilePicture: string;
  password: string;
  /** Whether the person has an account in the app. */
  registered: boolean;
  isMainMember: boolean;
  accessLevel: 'full' | 'limited';
  remainingDays?: number;
  kycFilled?: boolean;
  kycStatus?: string;
  isSuspended?: boolean;
  dueForRenewal?: boolean;
  mustChangePassword?: boolean;
  mustUpdatePhoneNumber?: boolean;
  appLanguage: string;
  appVersion?: string;
  favoriteBranchId?: number;
  favoriteBranchNotificationsEnabled: boolean;
  freshchatRestoreId?: string;
}

export interface Lead {
  id: number;
  fullName: string;
  phoneNumber: string;
}

export const PASSWORD = 'Club1234';
/** The code in every SMS. */
export const CODE = '123456';

type Given = Pick<
  Person,
  'membershipId' | 'firstName' | 'lastName' | 'firstNameAr' | 'lastNameAr' | 'phoneNumber'
> &
  Partial<Person>;

const person = (given: Given, index: number): Person => ({
  userId: 501 + index,
  country: 'EG',
  email: `${given.firstName}.${given.lastName}@example.com`.toLowerCase(),
  isEmailVerified: true,
  documentId: `2900101010${1001 + index}`,
  birthDate: '1988-04-12',
  gender: 'male',
  relation: 'main',
  profilePicture: '',
  password: PASSWORD,
  registered: true,
  isMainMember: given.membershipId.endsWith('_1'),
  accessLevel: 'full',
  appLanguage: 'en',
  favoriteBranchNotificationsEnabled: false,
  ...given,
});

/** Children stay children, however long the club lives: they turn this age this year. */
export const born = (age: number, day: string) => `${new Date().getFullYear() - age}-${day}`;

export const createPeople = (): Person[] =>
  [
    {
      membershipId: '1001_1',
      profilePicture: 'member-karim',
      firstName: 'Karim',
      lastName: 'Mansour',
      firstNameAr: 'كريم',
      lastNameAr: 'منصور',
      phoneNumber: '+201001234561',
      secondPhoneNumber: '+201201234561',
      favoriteBranchId: 1,
      favoriteBranchNotificationsEnabled: true,
    },
    {
      membershipId: '1001_2',
      profilePicture: 'member-salma',
      firstName: 'Salma',
      lastName: 'Mansour',
      firstNameAr: 'سلمى',
      lastNameAr: 'منصور',
      phoneNumber: '+201001234562',
      gender: 'female' as const,
      relation: 'spouse' as const,
      birthDate: '1990-09-03',
    },
    {
      membershipId: '1001_3',
      profilePicture: 'member-youssef',
      firstName: 'Youssef',
      lastName: 'Mansour',
      firstNameAr: 'يوسف',
      lastNameAr: 'منصور',
      phoneNumber: '',
      relation: 'child' as const,
      birthDate: born(13, '02-20'),
      registered: false,
    },
    {
      membershipId: '1001_4',
      profilePicture: 'member-layla',
      firstName: 'Laila',
      lastName: 'Mansour',
      firstNameAr: 'ليلى',
      lastNameAr: 'منصور',
      phoneNumber: '',
      gender: 'female' as const,
      relation: 'child' as const,
      birthDate: born(10, '11-08'),
      registered: false,
    },
    {
      membershipId: '1002_1',
      profilePicture: 'member-omar',
      firstName: 'Omar',
      lastName: 'Farid',
      firstNameAr: 'عمر',
      lastNameAr: 'فريد',
      phoneNumber: '+201001234563',
      accessLevel: 'limited' as const,
      remainingDays: 12,
      kycFilled: false,
    },
    {
      membershipId: '1003_1',
      firstName: 'Hany',
      lastName: 'Zaki',
      firstNameAr: 'هاني',
      lastNameAr: 'زكي',
      phoneNumber: '+201001234564',
      isSuspended: true,
    },
    {
      membershipId: '1004_1',
      profilePicture: 'member-nour',
      firstName: 'Nadia',
      lastName: 'Helmy',
      firstNameAr: 'نادية',
      lastNameAr: 'حلمي',
      phoneNumber: '+201001234565',
      gender: 'female' as const,
      dueForRenewal: true,
      favoriteBranchId: 2,
    },
    {
      membershipId: '1005_1',
      firstName: 'Tarek',
      lastName: 'Selim',
      firstNameAr: 'طارق',
      lastNameAr: 'سليم',
      phoneNumber: '+201001234566',
      secondPhoneNumber: '+201101234566',
      registered: false,
      password: '',
    },
    {
      membershipId: 'KEN2001_1',
      profilePicture: 'member-wanjiru',
      country: 'KE' as const,
      firstName: 'Wanjiru',
      lastName: 'Kamau',
      firstNameAr: 'وانجيرو',
      lastNameAr: 'كاماو',
      phoneNumber: '+254701234561',
      gender: 'female' as const,
      dueForRenewal: true,
    },
    {
      membershipId: 'TVQ3001_1',
      profilePicture: 'member-ravi',
      country: 'MU' as const,
      firstName: 'Anil',
      lastName: 'Ramgoolam',
      firstNameAr: 'أنيل',
      lastNameAr: 'رامغولام',
      phoneNumber: '+23052512345',
      favoriteBranchId: 5,
    },
    {
      membershipId: 'TVQ3001_2',
      country: 'MU' as const,
      firstName: 'Priya',
      lastName: 'Ramgoolam',
      firstNameAr: 'بريا',
      lastNameAr: 'رامغولام',
      phoneNumber: '',
      gender: 'female' as const,
      relation: 'child' as const,
      birthDate: born(12, '07-14'),
      registered: false,
    },
    {
      membershipId: '1006_1',
      firstName: 'Tamer',
      lastName: 'Fahmy',
      firstNameAr: 'تامر',
      lastNameAr: 'فهمي',
      phoneNumber: '+201001234567',
      dueForRenewal: true,
      favoriteBranchId: 1,
      registered: false,
      password: '',
    },
    {
      membershipId: '1006_2',
      firstName: 'Malak',
      lastName: 'Fahmy',
      firstNameAr: 'ملك',
      lastNameAr: 'فهمي',
      phoneNumber: '',
      gender: 'female' as const,
      relation: 'child' as const,
      birthDate: born(11, '03-09'),
      registered: false,
    },
    {
      membershipId: '1006_3',
      firstName: 'Adam',
      lastName: 'Fahmy',
      firstNameAr: 'آدم',
      lastNameAr: 'فهمي',
      phoneNumber: '',
      relation: 'child' as const,
      birthDate: born(9, '10-21'),
      registered: false,
    },
  ].map(person);

export const createLeads = (): Lead[] => [
  { id: 1, fullName: 'Mona Adel', phoneNumber: '+201000000001' },
];
