import type { ComponentType, ReactNode } from 'react';
import {
  Image,
  TouchableOpacity,
  View,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import BackIcon from './BackIcon';
import ExitIcon from './ExitIcon';

interface HeaderProps {
  title?: string;
  /** The header keeps the title's colour and centring. */
  titleStyles?: TextStyle;
  styles?: StyleProp<ViewStyle>;
  /** In place of going back. */
  onPress?(): void;
  /** False leaves the start of the row empty. */
  hasActionButton?: boolean;
  /** Shown as the back control instead of the arrow. */
  image?: ImageSourcePropType;
  exitIconStyles?: StyleProp<ImageStyle>;
  /** Shows a cross instead of the arrow. */
  isHeaderExit?: boolean;
  backColor?: string;
  exitIconHelperText?: string;
  exitIconTextStyles?: TextStyle;
  customContentStyle?: StyleProp<ViewStyle>;
  Logo?: ComponentType;
  customRightButton?: ReactNode;
  /** Follows `customRightButton`, and shows only beside it. */
  IconsControl?: ComponentType;
  /** Going back returns to the last step of the daily tickets. */
  fromEticketingList?: boolean;
  /** Going back leaves the renewal road for the main tabs. */
  fromRenewal?: boolean;
}

/** The header row of a screen: back control, centred title, controls of the screen's own. */
export default function Header({
  title,
  titleStyles,
  styles: rowStyle,
  onPress,
  hasActionButton = true,
  image,
  exitIconStyles,
  isHeaderExit = false,
  backColor,
  exitIconHelperText,
  exitIconTextStyles,
  customContentStyle,
  Logo,
  customRightButton,
  IconsControl,
  fromEticketingList = false,
  fromRenewal = false,
}: HeaderProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  const goBack = () => {
    if (fromEticketingList) {
      navigationStore.openRoute('ETicketingDailyTicketsScreen', { fromTermsAndConditions: true });
    } else if (fromRenewal) {
      navigationStore.resetTo('main');
    } else {
      navigationStore.back();
    }
  };

  const backControl = () => {
    if (image) {
      return <Image source={image} resizeMode="contain" style={[styles.image, exitIconStyles]} />;
    }
    if (isHeaderExit) return <ExitIcon color={palette.primary.value} />;
    return <BackIcon color={backColor ?? palette.others.onSurface} />;
  };

  return (
    <View style={[styles.row, rowStyle]}>
      {hasActionButton ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={exitIconHelperText ?? translate(isHeaderExit ? 'CLOSE' : 'BACK')}
          style={[styles.block, styles.start, customContentStyle]}
          onPress={onPress ?? goBack}
        >
          {backControl()}
          {!!exitIconHelperText && (
            <Typography variant="h6" style={exitIconTextStyles}>
              {exitIconHelperText}
            </Typography>
          )}
        </TouchableOpacity>
      ) : (
        <View style={styles.block} />
      )}
      {Logo && <Logo />}
      <Typography
        accessibilityRole="header"
        variant="button"
        textAlign="center"
        numberOfLines={2}
        style={{ fontWeight: '700', ...titleStyles, ...styles.title }}
      >
        {title}
      </Typography>
      <View style={[styles.block, styles.end]}>
        {customRightButton}
        {customRightButton && IconsControl && <IconsControl />}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    height: spacing(7),
    paddingTop: spacing(1),
    backgroundColor: palette.others.background,
  },
  block: { width: '25%', flexDirection: 'row', alignItems: 'center' },
  start: { gap: spacing(1), minHeight: spacing(5), paddingHorizontal: spacing(1) },
  end: { justifyContent: 'flex-end' },
  image: {
    width: spacing(2.25),
    height: spacing(2),
    margin: spacing(1.25),
    transform: [{ rotate: isRTL ? '0deg' : '180deg' }],
  },
  title: {
    color: palette.others.onSurface,
    textAlign: 'center',
    alignSelf: 'center',
    flexShrink: 1,
  },
}));
