import { TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import ImageWithFallBack from '@/ui/ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import type { BranchAcademy } from '../stores/BranchStore';

interface AcademyProps {
  academy: BranchAcademy;
  /** Nothing where the country has no page for academies. */
  onPress?(): unknown;
  isLoggedIn: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy of a branch, all of which opens its page. */
export function AcademyComponent({ academy, onPress, isLoggedIn, sourceScreen }: AcademyProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { country } = useCountry();
  const isKenya = country === Countries.KENYA;
  const view = {
    onPress,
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

  return (
    <View style={styles.card}>
      <TouchableOpacityExtended {...view} accessibilityLabel={academy.title}>
        <ImageWithFallBack
          source={{ uri: academy.previewCardImageURL }}
          fallBackUrl={images.placeHolder}
          resizeMode="cover"
          style={styles.picture}
        />
      </TouchableOpacityExtended>
      {isLoggedIn && !isKenya ? (
        <TouchableOpacityExtended {...view} styleArr={styles.row}>
          {info}
          <Typography variant="subtitle2">{translate('ACADEMY_INFO')}</Typography>
        </TouchableOpacityExtended>
      ) : (
        <View style={styles.row}>
          {/* The words beside it lead to the same page. */}
          <TouchableOpacity aria-hidden focusable={false} accessible={false} onPress={onPress}>
            {info}
          </TouchableOpacity>
          <View style={styles.line} />
          <TouchableOpacityExtended
            styleArr={styles.words}
            onPress={onPress}
            analyticsEventType={EventTypes.ProcessInitiation}
            ProcessEventTitle={ScreenNames.Login_Screen}
            analyticsEventParams={{ source: sourceScreen }}
          >
            <Typography variant="subtitle2" numberOfLines={1}>
              {isKenya ? translate('ACADEMY_LOGIN_KENYA') : academy.title}
            </Typography>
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
  picture: { width: '100%', height: 120 },
  row: {
    minHeight: spacing(6),
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
  },
  line: { width: 1, height: 40, backgroundColor: palette.others.outline },
  words: { flex: 1, justifyContent: 'center', minHeight: spacing(6) },
}));
