/** What lies in the phone's key store, which can't be asked for its keys. */
export const SECURE_KEYS = ['accessToken', 'refreshToken', 'LEAD_TOKEN'];
