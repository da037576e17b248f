import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';

import { dayOf, type WalletSummary } from './kenyaPoints';
import { kenyaPointsStore } from './KenyaPointsStore';

/** How the server writes that points never expire. */
const NEVER = '0001-01-01';

/** What the points wallet holds, and the way to its transactions. */
export const WalletSummaryCard = observer(function WalletSummaryCard() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { walletSummary, walletSummaryState } = kenyaPointsStore;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityHint={translate('TRANSACTIONS')}
      style={styles.card}
      onPress={() => navigationStore.navigateTo('walletTransactions')}
    >
      <Typography variant="textSemiBold" style={styles.ink}>
        {translate('AVALIABLE_POINTS')}
      </Typography>
      {walletSummary ? (
        <Figures summary={walletSummary} />
      ) : walletSummaryState === LoadingState.ERROR ? (
        <Typography textAlign="center" style={styles.ink}>
          {translate('ERROR')}
        </Typography>
      ) : (
        <Spinner color={palette.primary.contrast} />
      )}
    </TouchableOpacity>
  );
});

function Figures({ summary }: { summary: WalletSummary }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { pointBalance = 0, pointExpiryValue = 0, pointExpiryDate, currency } = summary;
  const expires = !!pointExpiryDate && !pointExpiryDate.startsWith(NEVER);
  return (
    <>
      <View style={styles.box}>
        <View style={styles.row}>
          <ExtendedSVG
            svgFile={images.shared.pointStar}
            color={palette.primary.contrast}
            width={28}
            height={28}
          />
          <Typography style={[styles.ink, styles.balance]}>{pointBalance}</Typography>
          <Typography style={styles.ink}>{translate('POINT')}</Typography>
        </View>
        {!!currency && (
          <Typography variant="caption" style={styles.ink}>
            {translate('EVERY_1_POINT_EQUAL_1')} {currency}
          </Typography>
        )}
      </View>
      <Typography variant="caption" style={styles.ink}>
        {translate('POIT_ABOUT_TO_EXPIRE')} : {pointExpiryValue}
      </Typography>
      <Typography variant="caption" style={styles.ink}>
        {translate('EXPIRY_DATE')} : {expires ? dayOf(pointExpiryDate) : 'N/A'}
      </Typography>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    minHeight: 200,
    padding: spacing(2.5),
    borderRadius: spacing(2.5),
    backgroundColor: palette.primary.value,
  },
  box: {
    alignItems: 'center',
    gap: spacing(0.5),
    paddingVertical: spacing(1.5),
    paddingHorizontal: spacing(3),
    borderWidth: 1,
    borderColor: palette.primary.contrast,
    borderRadius: spacing(1.5),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  balance: { fontSize: 36, lineHeight: 44, fontWeight: '700' },
  ink: { color: palette.primary.contrast },
}));
