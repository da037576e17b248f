import { useRef } from 'react';
import { View, type TextInput } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { parseArabic } from '@/ui/fields/parseArabic';
import { TextField } from '@/ui/fields/TextField';

interface MembershipFieldsProps {
  membership: string;
  /** Without it the membership number is the member's own. */
  onChangeMembership?(membership: string): void;
  sequence: string;
  onChangeSequence(sequence: string): void;
  /** The keyboard's submit key on the sequence number. */
  onSubmit?(): void;
  /** How long a sequence number may be. */
  maxLength?: number;
  /** What is wrong with the sequence number; an empty text only colours it. */
  error?: string;
  autoFocus?: boolean;
}

/** The two parts of a membership id, side by side as on the card. */
export function MembershipFields({
  membership,
  onChangeMembership,
  sequence,
  onChangeSequence,
  onSubmit,
  maxLength,
  error,
  autoFocus,
}: MembershipFieldsProps) {
  const styles = useStyles();
  const sequenceField = useRef<TextInput>(null);
  return (
    <View style={styles.row}>
      <TextField
        label={translate('MEMBERSHIP_ID')}
        placeholder={translate('LOGIN_MEMBERSHIP_PLACEHOLDER')}
        keyboardType="email-address"
        autoCapitalize="characters"
        autoCorrect={false}
        textContentType="username"
        selectTextOnFocus
        editable={!!onChangeMembership}
        value={membership}
        style={styles.field}
        onChangeText={text => onChangeMembership?.(parseArabic(text))}
        onSubmitEditing={() => sequenceField.current?.focus()}
      />
      <TextField
        ref={sequenceField}
        label={translate('SEQUENCE_NUMBER')}
        placeholder={translate('LOGIN_SEQUENCE_PLACEHOLDER')}
        kind="number"
        selectTextOnFocus
        maxLength={maxLength}
        autoFocus={autoFocus}
        value={sequence}
        error={error}
        style={styles.field}
        onChangeText={onChangeSequence}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  // The number comes first and the sequence second in Arabic too.
  row: { flexDirection: isRTL ? 'row-reverse' : 'row', gap: spacing(1.5) },
  field: { flex: 1 },
}));
