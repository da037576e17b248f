import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { showError, showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { showPlainFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { load, settle, tracked, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';

const { tavrosaERPAxios } = Connections;

/** A member of the membership as the club's ERP holds them. */
interface MemberDto {
  businessPartnerFormattedName: string;
  businessPartnerFormattedNameEn?: string;
  mMobile1Kut: string;
  membershipIdKut: string;
  objectId: string;
  uuid: string;
  sequence: string | number;
}

export interface MemberView {
  memberName: string;
  memberNameEn: string;
  membershipNumber: string;
  mobileNumber: string;
  objectId: string;
  uuid: string;
  imageURL: string;
  /** Whether the member has an account in the app. */
  isRegistered: boolean;
}

/** The pictures of the members who have an account, by membership identifier. */
export type MemberPictures = Record<string, string>;

function memberDtoToView(member: MemberDto, pictures: MemberPictures): MemberView {
  const key = `${member.membershipIdKut}_${member.sequence}`;
  const isRegistered = Object.hasOwn(pictures, key);
  return {
    memberName: member.businessPartnerFormattedName,
    memberNameEn: member.businessPartnerFormattedNameEn || member.businessPartnerFormattedName,
    membershipNumber: member.membershipIdKut,
    mobileNumber: member.mMobile1Kut,
    objectId: member.objectId,
    uuid: member.uuid,
    imageURL: isRegistered ? pictures[key] : '',
    isRegistered,
  };
}

const askMembers = (membershipNumber: string) =>
  tavrosaERPAxios.get<MemberDto[]>('/C4CIntegration/GetMembershipMembers', {
    params: { membershipNumber },
  });

/** The family's mobile numbers in the club's ERP, which the main member keeps up to date. */
class MemberDataStore {
  getMemberDataState = LoadingState.IDLE;
  members: MemberView[] = [];
  patchMemberDataState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getMemberData(membershipNumber: string, pictures: MemberPictures): Promise<void> {
    return load(
      this,
      'getMemberDataState',
      () => askMembers(membershipNumber),
      ({ data }) => (this.members = data.map(member => memberDtoToView(member, pictures))),
      () => showError(translate('MEMBER_DATA_UPDATE_GET_ERROR')),
    );
  }

  async updatetMemberData({
    membershipNumber,
    mobileNumber,
    objectId,
  }: Pick<MemberView, 'membershipNumber' | 'mobileNumber' | 'objectId'>): Promise<void> {
    try {
      await tracked(this, 'patchMemberDataState', async () => {
        await settle(
          ['updatetMemberData', objectId, mobileNumber],
          () =>
            tavrosaERPAxios.patch<unknown>(
              '/C4CIntegration/UpdateMember',
              { mMobile1Kut: mobileNumber },
              { params: { membershipNumber, objectID: objectId } },
            ),
          async () => {
            const { data } = await askMembers(membershipNumber);
            const member = data.find(each => isSameId(each.objectId, objectId));
            return member?.mMobile1Kut === mobileNumber;
          },
          NOT_YET,
        );
      });
      showSuccess(translate('MEMBER_DATA_UPDATE_UPDATE_SUCCESS'));
    } catch (failure) {
      showPlainFailure(failure, 'MEMBER_DATA_UPDATE_UPDATE_ERROR');
      throw failure;
    }
  }
}

export const memberDataStore = new MemberDataStore();
/** The list of the last visit isn't shown again. */
export const forgetMemberData = forgetAtSignOut(memberDataStore);
