import { useRef, useState } from 'react';
import { Image, TouchableOpacity, useWindowDimensions, View, type TextInput } from 'react-native';

import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import { parseArabic } from '@/ui/fields/parseArabic';
import { TextField } from '@/ui/fields/TextField';

import { getCountryCardImage, getCountryPlaceholder, isSequenceNumber } from './membership';

/** The two numbers by which the club knows a member, as they are typed. */
export function useMembershipNumbers() {
  const { country } = useCountry();
  const [membershipNumber, setMembershipNumber] = useState('');
  const [sequenceNumber, setSequenceNumber] = useState('');
  const [isSequenceValid, setIsSequenceValid] = useState(true);
  return {
    membershipNumber,
    sequenceNumber,
    isSequenceValid,
    /** Both are typed. */
    isComplete: membershipNumber !== '' && sequenceNumber !== '',
    /** The membership number as the server knows it, with its country's prefix. */
    membershipId: getCountryPlaceholder(country) + membershipNumber,
    changeMembershipNumber: (text: string) => setMembershipNumber(parseArabic(text)),
    changeSequenceNumber: (text: string) => {
      const number = parseArabic(text);
      setSequenceNumber(number);
      setIsSequenceValid(isSequenceNumber(number));
    },
  };
}

interface MembershipFieldsProps {
  numbers: ReturnType<typeof useMembershipNumbers>;
  /** Translation keys. */
  membershipPlaceholder: string;
  sequencePlaceholder: string;
  autoFocus?: boolean;
  /** Outlines the first box until one types somewhere. */
  isMarked?: boolean;
  onFocus?(): void;
  /** The keyboard's submit key in the second box. */
  onSubmit(): void;
}

/** A sample card above the boxes for the two numbers that stand on it. */
export function MembershipFields({
  numbers,
  membershipPlaceholder,
  sequencePlaceholder,
  autoFocus,
  isMarked,
  onFocus,
  onSubmit,
}: MembershipFieldsProps) {
  const styles = useStyles();
  const { country } = useCountry();
  // The whole form fits on a small phone.
  const { height } = useWindowDimensions();
  const sequenceBox = useRef<TextInput>(null);
  return (
    <>
      <Image
        source={getCountryCardImage(country)}
        resizeMode="contain"
        style={[styles.card, { height: height * 0.2 }]}
      />
      <View style={styles.row}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CHANGE_COUNTRY')}
          style={styles.flag}
          onPress={() => navigationStore.openRoute('changeCountry')}
        >
          <CountryFlagComponent country={country ?? ''} />
        </TouchableOpacity>
        <TextField
          label={translate('MEMBERSHIP_ID')}
          prefix={getCountryPlaceholder(country)}
          placeholder={translate(membershipPlaceholder)}
          value={numbers.membershipNumber}
          kind="number"
          autoComplete="username"
          selectTextOnFocus
          autoFocus={autoFocus}
          isMarked={isMarked}
          onFocus={onFocus}
          returnKeyType="next"
          submitBehavior="submit"
          style={styles.membership}
          onChangeText={numbers.changeMembershipNumber}
          onSubmitEditing={() => sequenceBox.current?.focus()}
        />
        <TextField
          ref={sequenceBox}
          label={translate('SEQUENCE_NUMBER')}
          placeholder={translate(sequencePlaceholder)}
          value={numbers.sequenceNumber}
          onFocus={onFocus}
          error={numbers.isSequenceValid ? undefined : ''}
          kind="number"
          // Password managers take two user names for none, and remember the field before the password.
          autoComplete="off"
          selectTextOnFocus
          returnKeyType="next"
          submitBehavior="submit"
          style={styles.sequence}
          onChangeText={numbers.changeSequenceNumber}
          onSubmitEditing={onSubmit}
        />
      </View>
      {!numbers.isSequenceValid && (
        <Typography variant="body2" color="error" accessibilityRole="alert" style={styles.rule}>
          {translate('SEQUENCE_NUMBER_RULE')}
        </Typography>
      )}
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { width: '100%', borderRadius: 4, marginBottom: spacing(3) },
  // The boxes follow the card, which reads from left to right in every language.
  row: { flexDirection: isRTL ? 'row-reverse' : 'row', gap: spacing(1) },
  flag: {
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  // Each label gets the room that it needs on the narrowest phones.
  membership: { flex: isRTL ? 1.2 : 1.75 },
  sequence: { flex: 1 },
  rule: { marginTop: spacing(1) },
}));
