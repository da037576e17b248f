/** The result of the last check of a one-time code. */
export enum VerificationStatus {
  SUCCESS,
  FAILURE,
  NONE,
}
