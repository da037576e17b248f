import { useState } from 'react';

import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { ContactsModal } from '@/ui/sheets/ContactsModal';
import { readVisitorContacts, type VisitorContact as Contact } from '@/ui/sheets/visitorContacts';

import type { VisitorContact } from './types';

/** Takes a visitor from the phone's contacts, if the member lets the app read them. */
export function PhoneBookButton({ onPick }: { onPick(visitor: VisitorContact): unknown }) {
  const [contacts, setContacts] = useState<Contact[]>();
  return (
    <>
      <Button
        variant="outlined"
        size="block"
        onPress={async () => setContacts(await readVisitorContacts())}
      >
        {translate('ET_ADD_USING_PHONEBOOK')}
      </Button>
      <ContactsModal
        contactsVisible={!!contacts}
        contacts={contacts ?? []}
        closeContactsModal={() => setContacts(undefined)}
        onSelectContact={contact => {
          setContacts(undefined);
          onPick(contact);
        }}
      />
    </>
  );
}
