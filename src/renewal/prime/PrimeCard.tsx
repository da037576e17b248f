import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

import { renewalImages } from '@/assets/renewal';
import { isAmount, numberOf } from '@/core/money';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedImage, Typography } from '@/core/theme';
import type { PrimeDetails } from '@/payments/PrimePayments';

interface PrimeCardProps {
  /** The offer; none when the club refused it. */
  details: PrimeDetails | undefined;
  /** The key of the club's reason. */
  error: string | undefined;
  /** Its payment is about to open. */
  isStarting: boolean;
  onPessMembers(): void;
  onPessGoPrime(): unknown;
}

const GOLD = ['#F6E09A', '#CFA74F', '#B58A34'] as const;

/** The prime membership: its price, or why there is none. */
export function PrimeCard({
  details,
  error,
  isStarting,
  onPessMembers,
  onPessGoPrime,
}: PrimeCardProps) {
  const styles = useStyles();
  return (
    <LinearGradient colors={GOLD} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.card}>
      {details && !details.hasPrime ? (
        <>
          <View style={styles.header}>
            <Typography accessibilityRole="header" style={[styles.ink, styles.title]}>
              {translate('PRIME_TITLE')}
            </Typography>
            {isAmount(details.totalAmount) && (
              <View style={styles.price}>
                <Typography style={[styles.ink, styles.badge]}>
                  {`${details.totalAmount} ${translate('EGP')}`}
                </Typography>
                <Typography variant="caption" style={styles.ink}>
                  {translate('PRIME_AMOUNT_NOTE')}
                </Typography>
              </View>
            )}
          </View>
          <Typography style={styles.ink}>
            {translate('SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_1')}{' '}
            <Typography
              accessibilityRole="link"
              style={[styles.ink, styles.link]}
              onPress={onPessMembers}
            >
              {translate('SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_2')}
            </Typography>{' '}
            {translate('SUCCESS_RETRIEVE_PRIME_AMOUNT_MSG_3')}
          </Typography>
          <Typography variant="body2" style={[styles.ink, styles.bold]}>
            {translate('TERMS_AND_CONDITIONS_APPLIED')}
          </Typography>
          {!!numberOf(details.totalAmount) && (
            <Button
              color="secondary"
              isLoading={isStarting}
              textStyle={styles.label}
              onPress={onPessGoPrime}
            >
              {translate('PRIME_BUTTON_TEXT')}
            </Button>
          )}
        </>
      ) : (
        <PrimeMessage
          picture={
            details?.hasPrime
              ? renewalImages.primeAlreadySubscribed
              : renewalImages.primeNotEligible
          }
          text={textOf(details, error)}
        />
      )}
    </LinearGradient>
  );
}

const isCode = (text: string) => /^[A-Z\d_]+$/.test(text);

/** The club's reason, or a sentence of our own where it has no text for it. */
function textOf(details: PrimeDetails | undefined, error: string | undefined): string {
  const reason = details ? details.reason : error;
  const text = translate(reason ?? '');
  if (text && !isCode(text)) return text;
  if (details) return translate('PRIME_IS_YOURS');
  // Without any reason the club hasn't answered.
  return translate(reason ? 'PRIME_UNAVAILABLE' : 'ERROR');
}

function PrimeMessage({ picture, text }: { picture: string; text: string }) {
  const styles = useStyles();
  return (
    <>
      <ExtendedImage source={{ uri: picture }} resizeMode="contain" style={styles.picture} />
      <Typography textAlign="center" style={[styles.ink, styles.bold]}>
        {text}
      </Typography>
    </>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  card: {
    minHeight: 210,
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(2.5),
    borderRadius: spacing(2),
  },
  // The card is gold in every theme.
  ink: { color: '#141414' },
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  title: { width: '40%', fontSize: 18, lineHeight: 26, fontWeight: '700' },
  price: { alignItems: 'center', gap: spacing(0.5) },
  badge: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: '#141414',
    borderRadius: spacing(1.5),
    fontWeight: '700',
  },
  link: { fontWeight: '700', textDecorationLine: 'underline', textTransform: 'uppercase' },
  bold: { fontWeight: '700' },
  label: { textTransform: 'uppercase' },
  picture: { width: '100%', aspectRatio: 1.6, borderRadius: spacing(1.5) },
}));
