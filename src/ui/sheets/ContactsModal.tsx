import { useState } from 'react';
import { Keyboard, Pressable, SectionList, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedImage, Typography } from '@/core/theme';

import { plain } from '../fields/plain';
import { TextField } from '../fields/TextField';
import { Modal } from './Modal';
import type { VisitorContact } from './visitorContacts';

interface ContactsModalProps {
  /** The picker never hides itself: clear this once a contact is picked. */
  contactsVisible: boolean;
  /** In the order in which they are listed. */
  contacts: VisitorContact[];
  onSelectContact(contact: Pick<VisitorContact, 'visitorName' | 'visitorMobileNumber'>): void;
  closeContactsModal(): void;
}

/** Picks somebody from the phone's address book. */
export const ContactsModal = ({ contactsVisible, ...picker }: ContactsModalProps) => (
  <Modal
    transparent
    visible={contactsVisible}
    animationType="slide"
    onRequestClose={picker.closeContactsModal}
  >
    {contactsVisible && <Picker {...picker} />}
  </Modal>
);

function Picker({
  contacts,
  onSelectContact,
  closeContactsModal,
}: Omit<ContactsModalProps, 'contactsVisible'>) {
  const styles = useStyles();
  const [search, setSearch] = useState('');

  const pick = ({ visitorName, visitorMobileNumber }: VisitorContact) => {
    Keyboard.dismiss();
    onSelectContact({ visitorName, visitorMobileNumber });
  };

  return (
    <View style={styles.page}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('CLOSE')}
        style={styles.outside}
        onPress={closeContactsModal}
      />
      <View style={styles.sheet}>
        <TextField
          label={translate('ET_SEARCH')}
          value={search}
          selectTextOnFocus
          onChangeText={setSearch}
        />
        <SectionList
          sections={sectionsOf(contacts, search)}
          keyExtractor={({ visitorName, visitorMobileNumber }, index) =>
            `${visitorName} ${visitorMobileNumber} ${index}`
          }
          keyboardShouldPersistTaps="handled"
          renderSectionHeader={({ section }) => (
            <Typography variant="caption" color="primaryInk" style={styles.letter}>
              {section.title}
            </Typography>
          )}
          renderItem={({ item }) => (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.row}
              onPress={() => pick(item)}
            >
              <ExtendedImage
                source={
                  item.thumbnailPath ? { uri: item.thumbnailPath } : images.contactsPlaceholder
                }
                fallbackImage={images.contactsPlaceholder}
                style={styles.picture}
              />
              <View style={styles.words}>
                <Typography>{item.visitorName}</Typography>
                <Typography variant="body2" color="onSurfaceMediumEmphasis">
                  {item.visitorMobileNumber}
                </Typography>
              </View>
            </TouchableOpacity>
          )}
        />
      </View>
    </View>
  );
}

/** The contacts whose name holds the search text, under their first letters; digits come first. */
export function sectionsOf(contacts: VisitorContact[], search: string) {
  // A record lists its digits before all other keys.
  const sections: Record<string, VisitorContact[]> = {};
  for (const contact of contacts) {
    if (!plain(contact.visitorName).includes(plain(search))) continue;
    // A name may begin with a picture, which is two characters long.
    const letter = [...contact.visitorName][0]?.toUpperCase() ?? '#';
    (sections[letter] ??= []).push(contact);
  }
  return Object.entries(sections).map(([title, data]) => ({ title, data }));
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, backgroundColor: palette.others.overlay },
  outside: { height: '20%' },
  sheet: {
    flex: 1,
    gap: spacing(1),
    padding: spacing(2),
    borderTopStartRadius: spacing(2.5),
    borderTopEndRadius: spacing(2.5),
    backgroundColor: palette.others.surfaceLowerEmphasis,
  },
  letter: { marginTop: spacing(2), fontWeight: '700' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(8),
  },
  picture: { width: 44, height: 44, borderRadius: 22 },
  words: { flex: 1 },
}));
