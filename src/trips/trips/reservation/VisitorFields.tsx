import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { ButtonWithSpinner } from '@/ui/ButtonWithSpinner';
import { isTooShort } from '@/ui/fields/localPhones';
import { TextField } from '@/ui/fields/TextField';
import { ContactsModal } from '@/ui/sheets/ContactsModal';
import { readVisitorContacts, type VisitorContact } from '@/ui/sheets/visitorContacts';

import type { FieldsProps } from './MemberFields';

/** A visitor's name and phone number, which may come from the phone's contacts. */
export const VisitorFields = observer(function VisitorFields({ traveller, mayFill }: FieldsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [contacts, setContacts] = useState<VisitorContact[]>();
  const [isPhoneLeft, setIsPhoneLeft] = useState(false);
  const { mobileNumber } = traveller;
  const isWrong = isPhoneLeft && !!mobileNumber && isTooShort(mobileNumber);

  return (
    <>
      <TextField
        label={translate('NAME')}
        kind="name"
        value={traveller.visitorName}
        onFocus={mayFill}
        onChangeText={name => (traveller.visitorName = name)}
      />
      <View style={styles.row}>
        <TextField
          label={translate('PHONE_NUMBER')}
          kind="phone"
          autoComplete="off"
          value={mobileNumber}
          error={isWrong ? translate('INVALID_PHONE_NUMBER') : undefined}
          style={styles.phone}
          end={
            !!mobileNumber && (
              <ExtendedSVG
                svgFile={images.onBoarding.closeSVG}
                color={palette.others.onSurfaceMediumEmphasis}
                width={20}
                height={20}
                accessibilityLabel={translate('CLEAR')}
                onPress={() => (traveller.mobileNumber = '')}
              />
            )
          }
          onFocus={() => {
            setIsPhoneLeft(false);
            mayFill();
          }}
          onBlur={() => setIsPhoneLeft(true)}
          onChangeText={phone => (traveller.mobileNumber = phone)}
        />
        <ButtonWithSpinner
          accessibilityLabel={translate('CHOOSE_FROM_CONTACTS')}
          style={styles.contacts}
          onPress={async () => mayFill() && setContacts(await readVisitorContacts())}
        >
          <ExtendedSVG
            svgFile={images.shared.contactIcon}
            color={palette.others.primaryInk}
            width={28}
            height={28}
          />
        </ButtonWithSpinner>
      </View>
      <ContactsModal
        contactsVisible={!!contacts}
        contacts={contacts ?? []}
        closeContactsModal={() => setContacts(undefined)}
        onSelectContact={({ visitorMobileNumber }) => {
          traveller.mobileNumber = visitorMobileNumber;
          setContacts(undefined);
        }}
      />
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(1) },
  phone: { flex: 1 },
  contacts: { width: 48, height: spacing(7.5), alignItems: 'center', justifyContent: 'center' },
}));
