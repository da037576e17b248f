import { TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import ImageWithFallBack from '@/ui/ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import type { MasterDataAcademy } from '../stores/AcademyStore';

interface MasterDataAcademyProps {
  academy: MasterDataAcademy;
  onPress(academy: MasterDataAcademy): void;
  isLoggedIn: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy in the list, all of which opens its page. */
export function MasterDataAcademyComponent({
  academy,
  onPress,
  isLoggedIn,
  sourceScreen,
}: MasterDataAcademyProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const open = () => onPress(academy);
  const view = {
    onPress: open,
    analyticsEventType: EventTypes.ScreenView,
    screenEventTitle: ScreenNames.Academy_Details_Screen,
    analyticsEventParams: {
      academy_id: String(academy.academyId),
      source: sourceScreen,
      sub_page: 'about_academy',
    },
  };
  const info = (
    <ExtendedSVG
      svgFile={academiesImages.academeis.info}
      color={palette.primary.value}
      width={24}
      height={24}
    />
  );
  const name = (
    <Typography variant="subtitle1" numberOfLines={1}>
      {academy.name}
    </Typography>
  );

  return (
    <View style={styles.card}>
      {/* The row below says the same in words. */}
      <TouchableOpacityExtended {...view} aria-hidden focusable={false} accessible={false}>
        <ImageWithFallBack
          source={{ uri: academy.imageFile }}
          fallBackUrl={images.placeHolder}
          resizeMode="cover"
          style={styles.picture}
        />
      </TouchableOpacityExtended>
      {isLoggedIn ? (
        <TouchableOpacityExtended {...view} styleArr={styles.row}>
          {info}
          {name}
        </TouchableOpacityExtended>
      ) : (
        <View style={styles.row}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={translate('ABOUT_ACADEMY')}
            hitSlop={12}
            onPress={open}
          >
            {info}
          </TouchableOpacity>
          <View style={styles.line} />
          <TouchableOpacityExtended
            onPress={open}
            analyticsEventType={EventTypes.ProcessInitiation}
            ProcessEventTitle="login"
            analyticsEventParams={{ source: sourceScreen }}
            styleArr={styles.name}
          >
            {name}
          </TouchableOpacityExtended>
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    overflow: 'hidden',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: '100%', aspectRatio: 2.3 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
  },
  line: { width: 1, height: 40, backgroundColor: palette.others.outline },
  name: { flex: 1, minHeight: 56, justifyContent: 'center' },
}));
