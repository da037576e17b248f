import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { orNothing } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { readAmount, type Amount } from '@/core/money';
import { load, quietly } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import type { CartItem } from '@/payments/cart/erpRequests';
import { paymentServiceERP } from '@/payments/cart/PaymentServiceStoreERP';
import { openPaymentPage, type PaymentMethodERP } from '@/payments/pay';
import { rememberPage } from '@/payments/rememberPage';
import { alert } from '@/platform/alert';

import { hasFee } from '../amounts';
import { separationEndpoints } from '../endpoints';

const { tokenAccessControlAxios } = Connections;

/** What a separation pays for, as the ERP counts it. */
const SEPARATION = 12;
/** The app, as the source of a payment. */
const APP = 2;

/** Somebody of the family who can leave the membership. */
export interface SeparableMember {
  fileNumber: Id;
  personNameEnglish: string;
  personNameArabic: string;
  dateofBirth: string;
  separationFee?: Amount;
  isPaid: boolean;
}

export enum SeparationStatus {
  /** Nothing is paid in the app. */
  OFFICE = 'OFFICE',
  PAID = 'PAID',
  /** The fee is due. */
  AMOUNT = 'AMOUNT',
}

export function statusOf({ separationFee, isPaid }: SeparableMember): SeparationStatus {
  if (!hasFee(separationFee)) return SeparationStatus.OFFICE;
  return isPaid ? SeparationStatus.PAID : SeparationStatus.AMOUNT;
}

interface Customer {
  FileNumber: string;
  Mobile1: string | undefined;
  Name: string | undefined;
}

const companyOf = (membershipId: string) => (membershipId.startsWith('00400') ? 14 : 15);

const toCartItem = (member: SeparableMember, compnyCodeId: number): CartItem => ({
  amount: member.separationFee ?? 0,
  description: `Seaparation - Mobile - ${member.fileNumber} ${member.personNameEnglish}`,
  compnyCodeId,
  image: '',
  quantity: 1,
  sku: '',
  transactionSystemId: SEPARATION,
  systemItemId: member.fileNumber,
  fileNumber: member.fileNumber,
});

/** Parts family members from a membership, and pays for it. */
class AccessControlStore {
  membersState = LoadingState.IDLE;
  members: SeparableMember[] = [];
  paymentSate = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  /** Who can be separated. If it isn't known who has been paid for, nobody is listed: fees are paid once. */
  getMembersToSperate = (): Promise<void> =>
    load(
      this,
      'membersState',
      async () => {
        const [MembershipNumber] = (memberStore.user?.membershipId ?? '').split('_');
        const { data } = await tokenAccessControlAxios.get<Body<SeparableMember[]>>(
          separationEndpoints.members,
          { params: { MembershipNumber } },
        );
        return Promise.all(
          listOf(data.data).map(async member => ({
            ...member,
            isPaid: await this.getMemberPaid(member.fileNumber),
          })),
        );
      },
      members => (this.members = members),
      quietly,
    );

  getMemberPaid = async (fileNumber: Id): Promise<boolean> => {
    const params = { fileNumber, transactionSystem: SEPARATION, excludeNotAllowedForETA: false };
    const answer = await orNothing(
      tokenAccessControlAxios.get<unknown[] | undefined>(separationEndpoints.payments, { params }),
    );
    return listOf(answer?.data).length > 0;
  };

  /** Opens the page on which the fees of the members are paid. */
  pay = async (members: SeparableMember[], paymentMethod: PaymentMethodERP): Promise<void> => {
    const { membershipId = '', phoneNumber, firstName } = memberStore.user ?? {};
    const company = companyOf(membershipId);
    const whileHere = rememberPage();
    this.paymentSate = LoadingState.LOADING;
    try {
      if (!(await whileHere(this.areStillDue(members)))) {
        this.paymentSate = LoadingState.IDLE;
        return;
      }
      await whileHere(
        paymentServiceERP.initiatePayment({
          paymentMethod,
          transactionOwnerID: membershipId,
          transactionSystem: SEPARATION,
          cartItems: members.map(member => toCartItem(member, company)),
          description: 'MemberSeparation',
        }),
      );
      const customer = { FileNumber: membershipId, Mobile1: phoneNumber, Name: firstName };
      openPaymentPage(await whileHere(this.checkout(paymentMethod, company, customer)));
      this.paymentSate = LoadingState.SUCCESS;
    } catch (failure) {
      // The member has been told by the step that failed.
      this.paymentSate = LoadingState.IDLE;
      // Somebody of the family may have paid on another phone.
      if (!(failure instanceof SessionEnded)) void this.getMembersToSperate();
    }
  };

  /**
   * Somebody of the family may have paid on another phone, or at the club, which the list shows then. A fee that
   * has changed wants to be seen before it is paid.
   */
  private areStillDue = async (members: SeparableMember[]): Promise<boolean> => {
    await this.getMembersToSperate();
    if (this.membersState !== LoadingState.SUCCESS) return false;
    const due = members.flatMap(({ fileNumber }) =>
      this.members.filter(
        known =>
          isSameId(known.fileNumber, fileNumber) && statusOf(known) === SeparationStatus.AMOUNT,
      ),
    );
    if (due.length < members.length) return false;
    const feeOf = ({ separationFee }: SeparableMember) => readAmount(separationFee ?? 0);
    if (members.every((member, index) => feeOf(member) === feeOf(due[index]))) return true;
    showInfo(translate('PRICE_CHANGED'));
    return false;
  };

  checkout = async (
    method: PaymentMethodERP,
    company: number,
    customer: Customer,
  ): Promise<string> => {
    try {
      const { data } = await memberStore.whileSignedIn(
        tokenAccessControlAxios.post<{ transaction?: { link?: string } }>(
          separationEndpoints.checkout,
          customer,
          {
            params: {
              transactionRequesId: paymentServiceERP.requestNumber,
              source: APP,
              method,
              company,
            },
          },
        ),
      );
      if (!data.transaction?.link) throw new Error('The checkout has no page');
      return data.transaction.link;
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) alert(translate('SEPARATION_NOT_STARTED'));
      throw failure;
    }
  };
}

export const accessControlStore = new AccessControlStore();
forgetAtSignOut(accessControlStore);
