import { makeAutoObservable } from 'mobx';

import { travelService } from '@/core/api/travelClient';
import { isSameId } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { navigationStore } from '@/core/navigation';
import { flagged, settle } from '@/core/operation';

import { isFor } from '../../booked';
import { tripsEndpoints } from '../../endpoints';
import { failedFrom, outcomes } from '../../outcomes';
import type {
  CampReservation,
  CampReservationAnswer,
  CampReservationDetails,
  CampReservationRequest,
  CampTeam,
} from '../campTypes';
import { askPendingCamp, type MemberCamps } from '../MemberCamps';

/** The camp reservation that the member is filling in. */
export class CampForm {
  /** The camper's title whose team is being chosen, and the team that the sheet shows. */
  teamTitle = '';
  teamItem: CampTeam | null = null;
  /** A team has been chosen. */
  selectedTeam = false;
  teamIsSelected = false;
  teamModalVisible = false;
  emergencyPhone: string | null = null;
  emeregencyEmail: string | null = null;
  acceptCampTermsAndCondition = false;
  successfullyCampReservationObject: CampReservationAnswer | null = null;
  createReservationLoading = false;

  constructor(readonly mine: MemberCamps) {
    makeAutoObservable(this, { mine: false }, { autoBind: true });
  }

  /** Books what was filled in; a refusal is found in `failedCampReservationObject`. */
  async createCampReservation(request: CampReservationRequest): Promise<void> {
    outcomes.failedCampReservationObject = null;
    this.successfullyCampReservationObject = null;
    const ofThisCamp = (pending: CampReservation | false | undefined) =>
      pending && isSameId(pending.camp?.campId, request.campId) && pending;
    const isOurs = async ({ reservationId }: CampReservation) => {
      const path = tripsEndpoints.getMemberCampusReservationDetails(reservationId ?? '');
      const { reservationDetail } = await travelService.get<CampReservationDetails>(path);
      return isFor(
        request.camperListModel.map(({ camperFileNumber }) => camperFileNumber),
        listOf(reservationDetail).map(({ camper }) => camper?.fileNumber),
      );
    };
    try {
      this.successfullyCampReservationObject = await flagged(this, 'createReservationLoading', () =>
        settle(
          ['createCampReservation', request],
          () =>
            travelService.post<CampReservationAnswer>(
              tripsEndpoints.createCampReservation,
              request,
            ),
          async () => {
            const pending = ofThisCamp(await askPendingCamp());
            return pending && (await isOurs(pending)) && pending;
          },
          ofThisCamp(this.mine.knownPending),
        ),
      );
    } catch (failure) {
      outcomes.failedCampReservationObject = failedFrom(failure);
    }
  }

  campTripPayment(): void {
    navigationStore.openRoute('paymentCampsMessageScreen');
  }

  clearCampReservationObject(): void {
    this.successfullyCampReservationObject = null;
  }

  acceptCampTermsAndConditions(accepted: boolean): void {
    this.acceptCampTermsAndCondition = accepted;
  }

  setEmeregencyPhone(phone: string | null): void {
    this.emergencyPhone = phone;
  }

  setEmeregencyEmail(email: string | null): void {
    this.emeregencyEmail = email;
  }

  selectedTeams(isChosen: boolean): void {
    this.selectedTeam = isChosen;
  }

  setTeamSelected(isSelected: boolean): void {
    this.teamIsSelected = isSelected;
  }

  setTeamItem(team: CampTeam | null): void {
    this.teamItem = team;
  }

  setTeamTitle(title: string): void {
    this.teamTitle = title;
  }

  setTeamModalVisible(isVisible: boolean): void {
    this.teamModalVisible = isVisible;
  }
}
