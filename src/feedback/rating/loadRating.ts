import type { Id } from '@/core/ids';
import { facilityRatingStore as store } from '@/facilities/FacilityRatingStore';

/** Whose form the store holds, or will once it has loaded. */
let wanted: number | undefined;

/** Whether the form that is loaded is the facility's. */
export const isFormOf = (facilityId: Id): boolean =>
  !!store.selectedFacilityForm && wanted === Number(facilityId);

/**
 * Loads all that the rating of a facility needs. Resolves with false when it can't be rated, or when
 * another has been asked for since.
 */
export async function loadRating(facilityId: number): Promise<boolean> {
  if (!(facilityId > 0)) return false;
  wanted = facilityId;
  await store.getFacilityForm(facilityId);
  if (!isFormOf(facilityId)) return false;
  await store.getFacilityById(facilityId);
  if (!isFormOf(facilityId)) return false;
  await store.getUserFormResponse(store.selectedFacilityForm!.questionsFormId);
  return isFormOf(facilityId);
}

/** What has been loaded, for the page that opens with it. */
export const loadedRating = () => ({
  facility: store.selectedFacility,
  form: store.selectedFacilityForm,
  response: store.userFormResponse,
});
