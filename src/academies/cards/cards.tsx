import { Image, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import type { EventParams } from '@/core/analytics';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

interface LoginCardProps {
  eventTitle: string;
  eventParams: EventParams;
  onLogin(): void;
}

/** Invites visitors to sign in. */
export function LoginCard({ eventTitle, eventParams, onLogin }: LoginCardProps) {
  const styles = useStyles();
  return (
    <TouchableOpacityExtended
      analyticsEventType={EventTypes.ScreenView}
      screenEventTitle={eventTitle}
      analyticsEventParams={eventParams}
      styleArr={[styles.card, styles.login]}
      onPress={onLogin}
    >
      <Image source={images.headerLogo} resizeMode="contain" style={styles.logo} />
      <View style={styles.texts}>
        <Typography variant="subtitle2Bold" style={styles.ink}>
          {translate('HEADER_WELCOME_MESSAGE')}
        </Typography>
        <View style={styles.row}>
          <Typography variant="subtitle2" style={styles.ink}>
            {translate('HEADER_LOGIN')}
          </Typography>
          <ExtendedSVG
            svgFile={images.leftArrow}
            color={StyleConstants.black}
            style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
          />
        </View>
      </View>
    </TouchableOpacityExtended>
  );
}

/** Leads to the registration of another sport. */
export function AddAcademyComponent({ onPress }: { onPress(): void }) {
  const styles = useStyles();
  return (
    <TouchableOpacityExtended styleArr={[styles.card, styles.add]} onPress={onPress}>
      <Image source={academiesImages.infoCircle} style={styles.info} />
      <Typography style={styles.grey}>{translate('ADD_SPORT')}</Typography>
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { alignSelf: 'center', alignItems: 'center', borderRadius: 8, padding: spacing(2) },
  login: {
    width: '90%',
    flexDirection: 'row',
    gap: spacing(2),
    backgroundColor: palette.primary.value,
  },
  logo: { width: 40, height: 40 },
  texts: { flex: 1, gap: spacing(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  ink: { color: StyleConstants.black },
  add: {
    alignSelf: 'stretch',
    gap: spacing(1),
    marginHorizontal: 13,
    backgroundColor: palette.common.white,
  },
  info: { width: 40, height: 40 },
  grey: { color: palette.common.grey },
}));
