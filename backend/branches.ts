import type { Person } from './people';

/** The club's branches, as every area of the backend knows them. */
export interface Branch {
  branchId: number;
  /** The number in the club's own systems, by which push topics are known. */
  tvkBranchId: number;
  country: 'EG' | 'KE' | 'MU';
  title: string;
  titleAr: string;
  latitude: number;
  longitude: number;
}

export const branches: Branch[] = [
  {
    branchId: 1,
    tvkBranchId: 3,
    country: 'EG',
    title: 'Tavrosa Zamalek',
    titleAr: 'تافروسا الزمالك',
    latitude: 30.0618,
    longitude: 31.2197,
  },
  {
    branchId: 2,
    tvkBranchId: 5,
    country: 'EG',
    title: 'Tavrosa New Cairo',
    titleAr: 'تافروسا القاهرة الجديدة',
    latitude: 30.0131,
    longitude: 31.4289,
  },
  {
    branchId: 3,
    tvkBranchId: 0,
    country: 'EG',
    title: 'Tavrosa Alexandria',
    titleAr: 'تافروسا الإسكندرية',
    latitude: 31.2156,
    longitude: 29.9553,
  },
  {
    branchId: 4,
    tvkBranchId: 6,
    country: 'KE',
    title: 'Tavrosa Nairobi',
    titleAr: 'تافروسا نيروبي',
    latitude: -1.2921,
    longitude: 36.7856,
  },
  {
    branchId: 5,
    tvkBranchId: 7,
    country: 'MU',
    title: 'Tavrosa Port Louis',
    titleAr: 'تافروسا بورت لويس',
    latitude: -20.1609,
    longitude: 57.5012,
  },
];

/** Where a member collects the membership card. */
export const cardBranchOf = ({ favoriteBranchId, country }: Person): Branch | undefined =>
  branches.find(({ branchId }) => branchId === favoriteBranchId) ??
  branches.find(branch => branch.country === country);
