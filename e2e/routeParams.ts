const options = [{ id: 1, label: 'First', title: 'First', value: 1 }];

/** What screens get that need a particular record, wherever the tests open all routes. */
export const ROUTE_PARAMS: Record<string, Record<string, unknown>> = {
  academyDetailsNew: { selectedAcademy: { academyId: 1, sportGroupId: 101, name: 'Football' } },
  AddPlayerOTPScreen: { fileNumber: '1004_1', route: 'AddPlayerOTPScreen', token: 'sent' },
  AcademyReservationScreen: { membershipId: 70_503, academyId: 2 },
  SRSPaymentScreen: { memberId: 70_503, reservationId: 9003 },
  SrsZentaroSkills: { membershipId: 70_503, academy: { academyId: 5 } },
  requestSubmitted: { icon: { uri: '/icon-512.png' }, title: 'Sent', buttonText: 'Done' },
  successedScreen: { confirmationTitle: 'Changed', buttonText: 'Done' },
  failureScreen: { confirmationTitle: 'Refused', buttonText: 'Done' },
  dropdownOptions: { options, selectProp: 'id', labelProp: 'label', title: 'Options' },
  pickerScreen: { options, title: 'Options' },
};
