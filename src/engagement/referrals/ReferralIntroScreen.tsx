import { View } from 'react-native';

import { images } from '@/assets/images';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const { inviteIcon, contactIcon, giftIcon } = images.shared;

/** How to refer friends to the club, and the two ways to name them. */
export default function ReferralIntroScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { country } = useCountry();
  const thanks =
    country === Countries.EGYPT
      ? 'REFERRAL_INTRO_THREE_DESCRIPTION'
      : 'REFERRAL_INTRO_THREE_DESCRIPTION_KENYA';
  const steps = [
    [inviteIcon, 'REFERRAL_INTRO_ONE_HEADER', 'REFERRAL_INTRO_ONE_DESCRIPTION'],
    [contactIcon, 'REFERRAL_INTRO_TWO_HEADER', 'REFERRAL_INTRO_TWO_DESCRIPTION'],
    [giftIcon, 'REFERRAL_INTRO_THREE_HEADER', thanks],
  ] as const;
  return (
    <ScreenContainerWithHeader
      noPadding
      shouldBlockContent
      containerStyles={styles.page}
      headerRender={<Header title={translate('REFERRALS')} />}
    >
      <Heading textAlign="start">{translate('REFERRAL_FOOTER_TEXT')}</Heading>
      <View style={styles.card}>
        {steps.map(([icon, header, description]) => (
          <View key={header} style={styles.step}>
            <View style={styles.badge}>
              <ExtendedSVG svgFile={icon} color={palette.others.primaryInk} />
            </View>
            <View style={styles.words}>
              <Typography variant="subtitle2Bold">{translate(header)}</Typography>
              <Typography variant="body2" color="onSurfaceMediumEmphasis">
                {translate(description)}
              </Typography>
            </View>
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        <Button size="block" onPress={() => navigationStore.navigateTo('contactListScreen')}>
          {translate('CONTACT_LIST')}
        </Button>
        <Button
          size="block"
          variant="outlined"
          onPress={() => navigationStore.navigateTo('referralEdit', { isEditing: true })}
        >
          {translate('INFORMATION_LIST')}
        </Button>
      </View>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flexGrow: 1, gap: spacing(3), padding: spacing(2), paddingBottom: spacing(4) },
  card: {
    gap: spacing(3),
    padding: spacing(2.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  step: { flexDirection: 'row', gap: spacing(2) },
  badge: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
  words: { flex: 1, gap: spacing(0.5) },
  buttons: { gap: spacing(1.5), marginTop: 'auto' },
}));
