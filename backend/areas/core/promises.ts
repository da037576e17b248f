import type { Promises } from '../../http';

const NOTES = 'releasesNotes? releaseNotesId title body userHasSeen?';

export const corePromises: Promises = {
  main: {
    'GET /staticText': 'textKey value',
    'GET /app/configuration/keys': 'appConfigKey value',
    'GET /app/configuration/keys/*key': 'value? minimumVersion?',
    'GET /app/release-notes': NOTES,
    'POST /app/release-notes/seen/:id': NOTES,
    'GET /wheel/events/active-event': 'eventId',
  },
  apic: { 'GET /AccessControl/Persons/GetBranchForReceiveCards': 'message?' },
  tv: {
    'POST /SRS/Login': 'access_token',
    'POST /AccessControl/Login': 'token',
    'GET /SystemSettings': 'name settings showInMenu? allowedPaymentMethodIds',
    'GET /AccessControl/Lookups/GetBranchesByBranchType': 'id value',
  },
  shipping: { 'POST /api/Shipping/Authenticate': 'token' },
  mdb: {
    'POST /Login': 'token',
    'GET /Members/GetMembershipMembers': 'membershipNumber sequenceNumber personStatusId',
  },
};
