/** An entry of the phone's address book. */
export interface PhoneContact {
  givenName?: string;
  middleName?: string;
  familyName?: string;
  phoneNumbers: { number: string }[];
  thumbnailPath?: string;
}

/** The whole address book, or nothing when the person keeps it to themselves. */
export async function readContacts(): Promise<PhoneContact[] | undefined> {
  const { Contact, ContactField, requestPermissionsAsync } = await import('expo-contacts');
  if (!(await requestPermissionsAsync()).granted) return undefined;
  const contacts = await Contact.getAllDetails([
    ContactField.GIVEN_NAME,
    ContactField.MIDDLE_NAME,
    ContactField.FAMILY_NAME,
    ContactField.PHONES,
    ContactField.THUMBNAIL,
  ]);
  return contacts.map(({ givenName, middleName, familyName, phones, thumbnail }) => ({
    givenName: givenName ?? undefined,
    middleName: middleName ?? undefined,
    familyName: familyName ?? undefined,
    phoneNumbers: phones.map(({ number }) => ({ number: number ?? '' })),
    thumbnailPath: thumbnail ?? undefined,
  }));
}
