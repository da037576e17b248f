import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { TextField } from '@/ui/fields/TextField';

interface EmailFieldProps {
  value: string;
  /** The address differs from the one on file, and can be saved. */
  isChanged: boolean;
  isSaving: boolean;
  /** Whether the address on file is confirmed; unknown for somebody without a record. */
  isVerified: boolean | undefined;
  /** Whether the member may find an activation e-mail for that address. */
  hasMail: boolean;
  onChange(text: string): void;
  onSave(): void;
  /** Has the activation e-mail sent again, where that is of use. */
  onResend?(): Promise<void>;
}

/** The member's e-mail address, with how it stands below. */
export function EmailField({
  value,
  isChanged,
  isSaving,
  isVerified,
  hasMail,
  onChange,
  onSave,
  onResend,
}: EmailFieldProps) {
  const styles = useStyles();
  const isOnFile = !!value && !isChanged;
  const hasState = isOnFile && isVerified !== undefined && (isVerified || hasMail);
  const canResend = isOnFile && isVerified === false && onResend;
  return (
    <View>
      <TextField
        label={translate('EMAIL')}
        kind="email"
        value={value}
        onChangeText={onChange}
        onSubmitEditing={() => isChanged && !isSaving && onSave()}
        end={
          isChanged && (
            <Button variant="text" size="small" isLoading={isSaving} onPress={onSave}>
              {translate('PROFILE_CHANGE_VERIFY')}
            </Button>
          )
        }
      />
      {hasState && (
        <Typography variant="caption" textAlign="end" style={styles.state}>
          {translate(isVerified ? 'EMAIL_IS_VERIFIED' : 'VERIFICATION_SENT_EMAIL_TEXT')}
        </Typography>
      )}
      {canResend && (
        <Button variant="text" size="small" style={styles.resend} onPress={onResend}>
          {translate('SEND_EMAIL_AGAIN')}
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  resend: { alignSelf: 'flex-end' },
  state: { marginTop: spacing(0.5), marginHorizontal: spacing(2), color: palette.success.contrast },
}));
