import type { Request } from 'express';

import { timeIn } from '../../dates';
import {
  pictureAddress,
  Refusal,
  say,
  signedInMember,
  type AreaRoutes,
  type Text,
} from '../../http';
import { CODE } from '../../people';

interface Transaction {
  transactionTypeId: 1 | 2;
  pointsValue: number;
  consumedValue: number;
  /** Days from now. */
  from: number;
  to: number;
}

const STATUSES: Record<number, Text> = {
  1: ['Pending', 'قيد الانتظار'],
  2: ['Approved', 'مقبول'],
  3: ['Expired', 'منتهي'],
  4: ['Rejected', 'مرفوض'],
};

interface RedemptionRequest {
  id: number;
  status: number;
  item: Text;
  picture: string;
  points: number;
  to: number;
}

interface PointsWallet {
  transactions: Transaction[];
  requests: RedemptionRequest[];
}

const createPointsWallets = () =>
  new Map<string, PointsWallet>([
    [
      'KEN2001_1',
      {
        transactions: [
          { transactionTypeId: 1, pointsValue: 1_200, consumedValue: 350, from: -30, to: 335 },
          { transactionTypeId: 2, pointsValue: 350, consumedValue: 350, from: -12, to: 18 },
          { transactionTypeId: 1, pointsValue: 640, consumedValue: 0, from: -95, to: 270 },
        ],
        requests: [
          {
            id: 31,
            status: 1,
            item: ['Lunch for two', 'غداء لشخصين'],
            picture: 'dish-grill',
            points: 480,
            to: 14,
          },
          {
            id: 30,
            status: 1,
            item: ['Tennis lesson', 'درس تنس'],
            picture: 'tennis',
            points: 600,
            to: 9,
          },
          {
            id: 28,
            status: 2,
            item: ['Fresh juice', 'عصير طازج'],
            picture: 'juices',
            points: 350,
            to: 18,
          },
          {
            id: 22,
            status: 3,
            item: ['Guest ticket', 'تذكرة ضيف'],
            picture: 'club-nairobi',
            points: 300,
            to: -20,
          },
        ],
      },
    ],
  ]);

/** What was earned and is still there; the club takes first what expires first. */
const unspent = ({ transactions }: PointsWallet): Transaction[] =>
  transactions
    .filter(
      ({ transactionTypeId, pointsValue, consumedValue }) =>
        transactionTypeId === 1 && consumedValue < pointsValue,
    )
    .sort((one, other) => one.to - other.to);

const balanceOf = (wallet: PointsWallet): number =>
  unspent(wallet).reduce(
    (total, { pointsValue, consumedValue }) => total + pointsValue - consumedValue,
    0,
  );

function spend(wallet: PointsWallet, points: number, to: number): void {
  let left = points;
  for (const earned of unspent(wallet)) {
    const taken = Math.min(left, earned.pointsValue - earned.consumedValue);
    earned.consumedValue += taken;
    left -= taken;
  }
  const spent = { pointsValue: points, consumedValue: points, from: 0, to };
  wallet.transactions.unshift({ transactionTypeId: 2, ...spent });
}

/** The points wallet of Kenya, from which the club takes points only when the member agrees. */
export const kenya: AreaRoutes = ({ apic }, club) => {
  const walletFor = (request: Request): PointsWallet => {
    const { membershipId } = signedInMember(club(), request);
    const asked = request.params.id ?? request.query.fileNumber ?? membershipId;
    if (asked !== membershipId) {
      throw new Refusal(403, {
        message: say(request, 'This wallet is not yours.', 'هذه المحفظة ليست لك.'),
      });
    }
    const wallets = club().part(createPointsWallets);
    const wallet = wallets.get(membershipId) ?? { transactions: [], requests: [] };
    wallets.set(membershipId, wallet);
    return wallet;
  };

  apic.get('/Points/api/Wallet/Summary/:id', (request, response) => {
    const wallet = walletFor(request);
    const next = unspent(wallet).at(0);
    response.json({
      pointBalance: balanceOf(wallet),
      pointExpiryValue: next ? next.pointsValue - next.consumedValue : 0,
      pointExpiryDate: next ? timeIn(next.to) : '0001-01-01T00:00:00',
      currency: say(request, 'Kenyan shilling', 'شلن كيني'),
      transactions: wallet.transactions.map(({ from, to, ...transaction }) => ({
        ...transaction,
        validFrom: timeIn(from),
        validTo: timeIn(to),
      })),
    });
  });

  apic.get('/Points/Get/RedemptionRequests', (request, response) => {
    const { requests } = walletFor(request);
    response.json(
      requests.map(({ id, status, item, picture, points, to }) => {
        const [name, nameArabic] = STATUSES[status];
        return {
          redemptionRequestId: id,
          redemptionRequestStatusId: status,
          redemptionRequestStatus: { name, nameArabic },
          item: { name: say(request, ...item) },
          image: pictureAddress(request, picture),
          pointsValue: points,
          validTo: timeIn(to),
          requestCode: status === 2 ? `KP-${7000 + id}` : undefined,
        };
      }),
    );
  });

  apic.post('/Points/Update/UpdateRedemptionRequests', (request, response) => {
    const wallet = walletFor(request);
    const { requestId, status } = request.query;
    const wanted = wallet.requests.find(({ id }) => String(id) === requestId);
    if (wanted?.status !== 1 || !['2', '4'].includes(String(status))) {
      throw new Refusal(409, {
        message: say(
          request,
          'This request has been answered already.',
          'تم الرد على هذا الطلب من قبل.',
        ),
      });
    }
    if (status === '2') {
      const { points, to } = wanted;
      if (points > balanceOf(wallet)) {
        throw new Refusal(422, {
          message: say(
            request,
            'Your wallet does not hold enough points for this.',
            'لا تكفي النقاط في محفظتك لهذا الطلب.',
          ),
        });
      }
      spend(wallet, points, to);
    }
    wanted.status = Number(status);
    response.json({ isUpdated: true });
  });

  apic.post('/Points/api/Customer/IsValid', (request, response) => {
    walletFor(request);
    response.json({ isValid: request.query.otp === CODE });
  });
};
