import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** Trips and camps. */
export const tripsEndpoints = {
  // Trips.
  getTripsList: '/Travel/api/Trips/GetALlActiveTrip',
  getPreviousTrips: '/Travel/api/Trips/GetAllPreviousTrips',
  getTripById: (tripId: Id) => `/Travel/api/Trips/${segment(tripId)}`,
  getTripsBranches: '/Travel/api/Reserve/GetClubBranch',
  getSourceList: '/Travel/api/Reserve/GetSourceList',
  getTransactionType: '/Travel/api/Reserve/GetTransactionType',
  getTravellersTypes: '/Travel/api/Reserve/GetTravellerType',
  getAgeBrackets: '/Travel/api/Reserve/GetAgeBracket',
  getAgeBracketsByTripId: (tripId: Id) => `/Travel/api/Reserve/GetAgeBracket/${segment(tripId)}`,
  getFeaturesByTripId: (tripId: Id) => `/Travel/api/Reserve/GetGroupedPriceList/${segment(tripId)}`,
  getFeaturesByAgeBracketId: (first: Id, second: Id, third: Id) =>
    `/Travel/api/Reserve/GetGroupedPriceList/${segment(first)}/${segment(second)}/${segment(third)}`,
  getAvaliabeRoomsByTripId: (tripId: Id) =>
    `/Travel/api/Trips/GetTripAvailableRoom/${segment(tripId)}`,
  getRoomTravellers: '/Travel/api/Trips/GetRoomTraveller',
  getRoomTypeFeatureId: '/Travel/api/Trips/GetFeatureRoomTypeId',
  getMemberTypeId: '/Travel/api/Trips/GetMemberTravellerTypeId',
  loadTravelSettings: '/Travel/api/Trips/LoadTravelSettings',
  isMemberValid: (membershipId: Id, tripId: Id) =>
    `/Travel/api/Reserve/IsMemberValid?fileNumber=${value(membershipId)}&tripId=${value(tripId)}`,
  createReservation: '/Travel/api/Reserve/StartReservation',
  payReservation: '/Travel/api/Payment/checkout',
  getPaymentsMethods: '/Travel/api/Payment/GetAllowedPaymentMethods',
  getMemberReservations: (membershipId: Id) =>
    `/Travel/api/Reserve/GetMemeberReseavation/${segment(membershipId)}`,
  getMyTrips: (membershipId: Id) =>
    `/Travel/api/Reserve/GetMemeberReseavation/${segment(membershipId)}`,
  getCurrentTrips: (fileNumber: Id, status: Id) =>
    `/Travel/api/Reserve/GetCurrentReservation?fileNumber=${value(fileNumber)}&status=${value(status)}`,
  cancelReservation: (membershipId: Id) =>
    `/Travel/api/Reserve/CancelReservation?fileNumber=${value(membershipId)}`,
  addRate: '/Travel/api/Rate/AddRate',
  editRate: '/Travel/api/Rate/UpdateRate',
  getMemberTripRate: (membershipId: Id, tripId: Id) =>
    `/Travel/api/Rate/GetMembersRate?fileNumber=${value(membershipId)}&tripId=${value(tripId)}`,

  // Camps.
  getCampusList: '/Travel/api/Camp/GetALlActiveCamp',
  getPreviousCampus: 'Travel/api/Camp/GetAllPreviousCamp',
  getCampById: (campId: Id) => `/Travel/api/Camp/${segment(campId)}`,
  getCampusBranches: '/Travel/api/CampReservation/GetClubBranch',
  getCampusSourceList: '/Travel/api/CampReservation/GetSourceList',
  getCampusTransactionType: '/Travel/api/CampReservation/GetTransactionType',
  getCampersTypes: '/Travel/api/CampReservation/GetCamperType',
  getAgeBracketsByCampId: (campId: Id) =>
    `/Travel/api/CampReservation/GetAgeBracket/${segment(campId)}`,
  getFeaturesByCampId: (campId: Id) =>
    `/Travel/api/CampReservation/GetPriceList/${segment(campId)}/1`,
  getGroupsPriceList: (campId: Id, ageBracketId: Id) =>
    `/Travel/api/CampReservation/GetPriceList/${segment(campId)}/${segment(ageBracketId)}`,
  getGrades: '/Travel/api/CampReservation/GetGrades',
  getMedicalIssue: '/Travel/api/CampReservation/GetMedicalIssue',
  getMemberTeams: (membershipId: Id, campId: Id) =>
    `/Travel/api/CampReservation/GetMemberAvailableTeams/${segment(campId)}/${segment(membershipId)}`,
  getTeamMembers: (first: Id, second: Id) =>
    `/Travel/api/CampReservation/GetTeamMember/${segment(first)}/${segment(second)}`,
  createCampReservation: '/Travel/api/CampReservation/StartReservation',
  payCampReservation: '/Travel/api/CampReservation/checkout',
  getMemberCampusReservations: (membershipId: Id) =>
    `/Travel/api/CampReservation/GetMemeberReservation/${segment(membershipId)}`,
  getMemberCampusReservationDetails: (reservationId: Id) =>
    `/Travel/api/CampReservation/GetReservationDetails/${segment(reservationId)}`,
  cancelCampReservation: (membershipId: Id) =>
    `/Travel/api/CampReservation/CancelReservation?fileNumber=${value(membershipId)}`,
};
