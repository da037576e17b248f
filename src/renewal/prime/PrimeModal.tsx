import { Pressable, ScrollView, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import ErrorView from '@/ui/pages/ErrorView';

interface PrimeModalProps {
  isVisible: boolean;
  /** Says why prime can't be bought now, instead of whom it covers. */
  isFailedToSubscribePrime: boolean;
  members: string[];
  onCloseCB(): void;
  onConfirmCB(): void;
}

/** Whom a prime membership covers, or why it can't be bought; part of the screen, not above the app. */
export const PrimeModal = ({ isVisible, ...panel }: PrimeModalProps) =>
  isVisible && <Panel {...panel} />;

function Panel({
  isFailedToSubscribePrime,
  members,
  onCloseCB,
  onConfirmCB,
}: Omit<PrimeModalProps, 'isVisible'>) {
  const styles = useStyles();
  useScreenBackButton(() => {
    onCloseCB();
    return true;
  });

  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('CLOSE')}
        style={styles.backdrop}
        onPress={onCloseCB}
      />
      <View role="dialog" aria-modal style={styles.panel}>
        <View style={styles.handle} />
        {isFailedToSubscribePrime ? (
          <ErrorView
            errorMessage={translate('PRIME_ERROR_MSG_NOT_RENEW_MEMBERSHIP')}
            textStyle={styles.message}
          />
        ) : (
          <>
            <Heading>{translate('PRIME_MEMBERS_NOTE')}</Heading>
            <ScrollView style={styles.list}>
              {members.map((name, index) => (
                <Typography key={index} style={styles.name}>{`${index + 1}. ${name}`}</Typography>
              ))}
            </ScrollView>
          </>
        )}
        <Button size="block" onPress={onConfirmCB}>
          {translate(
            isFailedToSubscribePrime
              ? 'PRIME_ERROR_BUTTON_TEXT_NOT_RENEW_MEMBERSHIP'
              : 'PRIME_MEMBERS_BUTTON_TEXT',
          )}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  layer: { position: 'absolute', inset: 0, zIndex: 10, justifyContent: 'flex-end' },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: palette.others.overlay },
  panel: {
    maxHeight: '70%',
    gap: spacing(2),
    padding: spacing(3),
    paddingTop: spacing(1.5),
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    backgroundColor: palette.others.surface,
  },
  handle: {
    width: '20%',
    height: spacing(0.5),
    alignSelf: 'center',
    borderRadius: spacing(0.25),
    backgroundColor: palette.others.onSurfaceMediumEmphasis,
  },
  list: { flexGrow: 0 },
  name: { paddingVertical: spacing(0.75) },
  message: { color: palette.others.onSurface },
}));
