import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { HttpFailure } from '@/core/api/http';
import { travelAnswer } from '@/core/api/travelClient';
import { flagged } from '@/core/operation';
import { navigationStore } from '@/core/navigation';

import type { CampReservationAnswer, CampReservationRequest, CampTeam } from '../campTypes';
import { tripsEndpoints } from '../endpoints';
import { outcomes } from '../outcomes';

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

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Books what was filled in; a refusal is found in `failedCampReservationObject`. */
  async createCampReservation(request: CampReservationRequest): Promise<void> {
    outcomes.failedCampReservationObject = null;
    this.successfullyCampReservationObject = null;
    try {
      this.successfullyCampReservationObject = await flagged(this, 'createReservationLoading', () =>
        memberStore.whileSignedIn(
          travelAnswer<CampReservationAnswer>(
            Connections.tavrosaAPIC.post(tripsEndpoints.createCampReservation, request),
          ),
        ),
      );
    } catch (failure) {
      outcomes.failedCampReservationObject ??= failure as HttpFailure;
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
