import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Button, createStyles, Heading, Typography } from '@/core/theme';

import { Notice } from './Notice';

export interface ResultNoticeProps {
  confirmationTitle: string;
  confirmationDescription?: string;
  buttonText: string;
  onPress(): unknown;
  /** Adds a second button before the main one. */
  BackText?: string;
  onPressBack?(): unknown;
}

/** How something went, in a picture and some words, and what comes next. */
export function ResultNotice({
  picture,
  confirmationTitle,
  confirmationDescription,
  buttonText,
  onPress,
  BackText,
  onPressBack,
}: ResultNoticeProps & { picture: ReactNode }) {
  const styles = useStyles();
  return (
    <Notice>
      {picture}
      <Heading>{confirmationTitle}</Heading>
      {!!confirmationDescription && (
        <Typography color="onSurfaceMediumEmphasis" textAlign="center">
          {confirmationDescription}
        </Typography>
      )}
      <View style={styles.buttons}>
        {!!BackText && (
          <Button variant="outlined" style={styles.button} onPress={onPressBack}>
            {BackText}
          </Button>
        )}
        <Button style={styles.button} onPress={onPress}>
          {buttonText}
        </Button>
      </View>
    </Notice>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  buttons: {
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(2),
    marginTop: spacing(2),
  },
  button: { flexShrink: 1, minHeight: 48, minWidth: '40%' },
}));
