import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { tripReserve } from '../stores/TripReserve';

/** The consent without which no trip is booked; its words open the terms. */
export const TermsAndConditionsSection = observer(function TermsAndConditionsSection() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { form } = tripReserve;
  const { CheckedTerms, UnCheckedTerms } = images.sideMenu;
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        accessibilityLabel={translate('ACCEPT_TERMS_AND_CONDITIONS')}
        aria-checked={form.acceptTermsAndCondition}
        hitSlop={8}
        onPress={() => (form.acceptTermsAndCondition = !form.acceptTermsAndCondition)}
      >
        <ExtendedSVG
          svgFile={form.acceptTermsAndCondition ? CheckedTerms : UnCheckedTerms}
          color={palette.others.primaryInk}
          width={32}
          height={32}
        />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="link"
        style={styles.link}
        onPress={() => navigationStore.navigateTo('travelTermsAndConditions')}
      >
        <Typography style={styles.words}>{translate('ACCEPT_TERMS_AND_CONDITIONS')}</Typography>
      </TouchableOpacity>
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  link: { flex: 1, minHeight: 44, justifyContent: 'center' },
  words: { textDecorationLine: 'underline' },
}));
