interface Fan {
  firstName?: string;
  membershipId?: string;
  phoneNumber?: string;
  email?: string;
}

/** What would end a value, or the query, must not do so inside a name. */
const escaped = (value = ''): string =>
  encodeURI(value).replaceAll('&', '%26').replaceAll('#', '%23');

/** The address of the fans' web app for a member, or for a guest. */
export function getBrelioURI(base: string, deviceId: string, member?: Fan): string {
  const query: Record<string, string | undefined> = member
    ? {
        user_name: member.firstName,
        user_uuid: member.membershipId,
        user_phone: member.phoneNumber,
        user_email: member.email,
      }
    : { user_name: 'guest', user_uuid: 'guest' };
  return `${base}?${Object.entries({ ...query, device_uuid: deviceId })
    .map(([name, value]) => `${name}=${escaped(value)}`)
    .join('&')}`;
}

const hostOf = (address: string): string | undefined => address.split(/[/?#]/)[2];

/**
 * Whether a page of the fans' web app leads out of it: what names "www" does. The app's own host and the
 * member's data in its query don't count.
 */
export const isOutside = (address: string, base: string): boolean =>
  hostOf(address) !== hostOf(base) && address.split('?')[0].includes('www');

/** Addresses that may be handed to the phone; scripts and files may not. */
export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
