import type { Club } from '../../club';
import { timeIn } from '../../dates';
import type { Text } from '../../http';
import type { Person } from '../../people';

/** What payments are for, as the history sorts them. */
export const SYSTEMS = [
  { id: 7, code: 'Renewal', nameEn: 'Membership renewal', nameAr: 'تجديد العضوية' },
  { id: 3, code: 'SRS', nameEn: 'Sports and academies', nameAr: 'الرياضات والأكاديميات' },
  { id: 5, code: 'ETicketing', nameEn: 'Tickets', nameAr: 'التذاكر' },
  { id: 8, code: 'OnlineSales', nameEn: 'Online shop', nameAr: 'المتجر الإلكتروني' },
  { id: 9, code: 'PrimeMembership', nameEn: 'Prime membership', nameAr: 'عضوية برايم' },
  { id: 12, code: 'Separation', nameEn: 'Member separation', nameAr: 'فصل العضوية' },
  { id: 99, code: 'Others', nameEn: 'Others', nameAr: 'أخرى' },
] as const;

export type SystemCode = (typeof SYSTEMS)[number]['code'];

export const METHODS = [
  { id: 2, nameEn: 'Fawry', nameAr: 'فوري' },
  { id: 3, nameEn: 'Paymob', nameAr: 'باي موب' },
  { id: 4, nameEn: 'Points', nameAr: 'النقاط' },
  { id: 8, nameEn: 'M-Pesa', nameAr: 'إم-بيسا' },
];

/** Fawry's plug-in and Paymob's checkout, by the provider who takes the money there. */
const PROVIDERS: Partial<Record<number, number>> = { 6: 2, 9: 3 };

export interface Payment {
  id: number;
  /** The membership id of who paid. */
  owner: string;
  paidOn: string;
  amount: number;
  method: number;
  system: SystemCode;
  /** In the words of the day, or in both languages. */
  description: string | Text;
}

const sample = (
  id: number,
  paidOn: string,
  system: SystemCode,
  amount: number,
  method: number,
  ...description: Text
): Payment => ({ id, owner: '1001_1', paidOn, amount, method, system, description });

/** Everything that was paid, the newest first. */
export const createPayments = (): Payment[] => [
  sample(
    9107,
    '2026-12-19T18:42:00',
    'SRS',
    650,
    3,
    'Padel, court 2, 60 minutes',
    'بادل، ملعب 2، 60 دقيقة',
  ),
  sample(
    9098,
    '2026-11-30T09:05:00',
    'ETicketing',
    240,
    2,
    'Two day tickets for guests',
    'تذكرتان يوميتان للضيوف',
  ),
  sample(
    9041,
    '2026-10-02T13:27:00',
    'SRS',
    1800,
    2,
    'Swimming academy, Youssef, October',
    'أكاديمية السباحة، يوسف، أكتوبر',
  ),
  sample(
    8990,
    '2026-08-14T20:11:00',
    'OnlineSales',
    425.5,
    3,
    'Club shirt, size L',
    'قميص النادي، مقاس L',
  ),
  sample(
    8712,
    '2026-05-03T11:48:00',
    'PrimeMembership',
    3000,
    2,
    'Prime membership, one year',
    'عضوية برايم لمدة عام',
  ),
  sample(
    8455,
    '2026-01-20T16:02:00',
    'Renewal',
    11_101,
    3,
    'Membership renewal 2026',
    'تجديد العضوية 2026',
  ),
  sample(8102, '2025-09-08T08:30:00', 'Others', 150, 4, 'New membership card', 'بطاقة عضوية جديدة'),
];

/** Enters a payment into the club's books. */
export function book(club: Club, owner: Person, payment: Omit<Payment, 'id' | 'owner' | 'paidOn'>) {
  const payments = club.part(createPayments);
  const id = 1 + Math.max(9200, ...payments.map(each => each.id));
  const method = PROVIDERS[payment.method] ?? payment.method;
  payments.unshift({ ...payment, method, id, owner: owner.membershipId, paidOn: timeIn(0) });
}
