import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { memberStore } from '../member/MemberStore';
import { openKYCForm } from './kycForm';

/** Explains, right after the registration, what a new phone number leaves out for now. */
const LimitedUserKYCApplicationError = observer(function LimitedUserKYCApplicationError() {
  const styles = useStyles();
  const { palette } = useTheme();
  const days = memberStore.user?.remainingDays;
  const missing = [
    translate('DISABLED_FEATURE_1'),
    translate('DISABLED_FEATURE_2'),
    ...(days === undefined
      ? []
      : [`${translate('DISABLED_FEATURE_3')} ${days} ${translate('LIMITED_ACCESS_DAYS')}`]),
    translate('DISABLED_FEATURE_4'),
  ];
  return (
    <ScreenContainerWithHeader
      containerStyles={styles.full}
      headerRender={<Header isHeaderExit onPress={() => navigationStore.resetTo('main')} />}
    >
      <View style={styles.page}>
        <Typography accessibilityRole="header" style={styles.title}>
          {translate('PHONE_NUMBER_NOT_REGISTERED')}
        </Typography>
        <Typography color="onSurfaceMediumEmphasis">
          {translate('UPDATE_PHONE_NUMBER_DESC')}
        </Typography>
        {days !== undefined && (
          <Typography color="error" style={styles.limit}>
            {translate('LIMITED_ACCESS_ONLY')} {days} {translate('LIMITED_ACCESS_REMAINING_DAYS')}
          </Typography>
        )}
        <View style={styles.card}>
          {missing.map(feature => (
            <View key={feature} style={styles.item}>
              <ExtendedSVG
                svgFile={images.exclamationMark}
                color={palette.primary.value}
                width={24}
                height={24}
              />
              <Typography style={styles.feature}>{feature}</Typography>
            </View>
          ))}
        </View>
        <Button size="block" style={styles.button} onPress={openKYCForm}>
          {translate('LIMITED_ACCESS_BUTTON_TEXT')}
        </Button>
      </View>
    </ScreenContainerWithHeader>
  );
});

export default LimitedUserKYCApplicationError;

const useStyles = createStyles(({ palette, spacing }) => ({
  full: { minHeight: '100%' },
  page: { flex: 1, gap: spacing(2), padding: spacing(1) },
  title: { marginTop: spacing(2), fontSize: 26, lineHeight: 34, fontWeight: '700' },
  limit: { fontWeight: '700' },
  card: {
    gap: spacing(2.5),
    padding: spacing(2.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  item: { flexDirection: 'row', gap: spacing(1.5) },
  feature: { flex: 1 },
  button: { marginTop: 'auto', marginBottom: spacing(4) },
}));
