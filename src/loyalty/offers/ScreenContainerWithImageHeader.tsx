import type { ReactNode } from 'react';
import {
  Image,
  ScrollView,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { Gradient } from '@/home/Gradient';
import { Picture } from '@/home/Picture';
import { isRTL } from '@/platform/direction';

interface ScreenContainerWithImageHeaderProps {
  /** The address of the picture. */
  headerImage?: string;
  headerLogo: ImageSourcePropType;
  headerText: string;
  headerActionIcon: ImageSourcePropType;
  headerActionLabel: string;
  headerActionHandler(): void;
  contentContainerStyles?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const SHADE = 'rgba(0, 0, 0, 0.7)';
const CLEAR = 'rgba(0, 0, 0, 0)';

/** A page under a picture that scrolls with it. */
export function ScreenContainerWithImageHeader({
  headerImage,
  headerLogo,
  headerText,
  headerActionIcon,
  headerActionLabel,
  headerActionHandler,
  contentContainerStyles,
  children,
}: ScreenContainerWithImageHeaderProps) {
  const styles = useStyles();
  const hasScreen = useHasScreen();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.page}
    >
      <View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('GALLERY_PICTURE', { number: 1 })}
          activeOpacity={0.9}
          disabled={!headerImage || !hasScreen('imageView')}
          onPress={() =>
            navigationStore.openRoute('imageView', { img: [[headerImage]], selectedIndex: 0 })
          }
        >
          <Picture uri={headerImage} style={styles.picture} />
          <Gradient colors={[SHADE, CLEAR, CLEAR, SHADE]} style={styles.shading} />
        </TouchableOpacity>
        <View style={styles.partner}>
          <Image source={headerLogo} style={styles.logo} />
          <Typography variant="subtitle2Bold" numberOfLines={2} style={styles.name}>
            {headerText}
          </Typography>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('BACK')}
          style={styles.back}
          onPress={navigationStore.back}
        >
          <Image
            source={loyaltyImages.velkoraScreen.offers.backArrowWhite}
            resizeMode="contain"
            style={styles.arrow}
          />
        </TouchableOpacity>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={headerActionLabel}
        style={styles.action}
        onPress={headerActionHandler}
      >
        <Image source={headerActionIcon} resizeMode="contain" style={styles.actionIcon} />
      </TouchableOpacity>
      <View style={contentContainerStyles}>{children}</View>
    </ScrollView>
  );
}

const ACTION = 48;

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { minHeight: '100%' },
  picture: { width: '100%', aspectRatio: 1.5, backgroundColor: palette.others.surface },
  shading: { position: 'absolute', width: '100%', height: '100%', pointerEvents: 'none' },
  partner: {
    position: 'absolute',
    bottom: spacing(2),
    start: spacing(2),
    end: ACTION + spacing(4),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    pointerEvents: 'none',
  },
  logo: { width: 56, height: 56, borderRadius: 28 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, color: palette.common.white },
  back: { position: 'absolute', top: spacing(1), start: spacing(1), padding: spacing(1.5) },
  arrow: { width: 24, height: 24, transform: [{ rotate: isRTL ? '0deg' : '180deg' }] },
  // Half on the picture; a part of the picture's own area would take no touches outside it.
  action: {
    alignSelf: 'flex-end',
    marginTop: -ACTION / 2,
    marginEnd: spacing(2),
    width: ACTION,
    height: ACTION,
    borderRadius: ACTION / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.surfaceBold,
  },
  actionIcon: { width: 22, height: 22 },
}));
