/** The club's branches, as every area of the backend knows them. */
export interface Branch {
  branchId: number;
  /** The id in the club's own systems, which push topics use. */
  tvkBranchId: number;
  country: 'EG' | 'KE' | 'MU';
  title: string;
  titleAr: string;
}

export const branches: Branch[] = [
  {
    branchId: 1,
    tvkBranchId: 101,
    country: 'EG',
    title: 'Tavrosa Zamalek',
    titleAr: 'تافروسا الزمالك',
  },
  {
    branchId: 2,
    tvkBranchId: 102,
    country: 'EG',
    title: 'Tavrosa New Cairo',
    titleAr: 'تافروسا القاهرة الجديدة',
  },
  {
    branchId: 3,
    tvkBranchId: 103,
    country: 'EG',
    title: 'Tavrosa Alexandria',
    titleAr: 'تافروسا الإسكندرية',
  },
  {
    branchId: 4,
    tvkBranchId: 201,
    country: 'KE',
    title: 'Tavrosa Nairobi',
    titleAr: 'تافروسا نيروبي',
  },
  {
    branchId: 5,
    tvkBranchId: 301,
    country: 'MU',
    title: 'Tavrosa Port Louis',
    titleAr: 'تافروسا بورت لويس',
  },
];
