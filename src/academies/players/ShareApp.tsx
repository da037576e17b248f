import { Image, TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { share } from '@/ui/share';

/** Invites somebody without an account to the app. */
export function ShareApp() {
  const styles = useStyles();

  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.card}
      onPress={() => share(translate('SHARE_APP_WITH_CHILD'))}
    >
      <Image source={academiesImages.shareAppIcon} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Typography variant="subtitle2Bold">
          {translate('SPORTS_ADD_SPORT_FAMILY_SHARE_CARD_TITLE')}
        </Typography>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {translate('SPORTS_ADD_SPORT_FAMILY_SHARE_CARD_SUBTITLE')}
        </Typography>
      </View>
      <Image source={academiesImages.chevronLeft} resizeMode="contain" style={styles.chevron} />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    minHeight: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 50, height: 50 },
  words: { flex: 1, gap: spacing(0.5) },
  chevron: { width: 12, height: 20, transform: [{ scaleX: isRTL ? 1 : -1 }] },
}));
