import { View, type ImageStyle } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import type { Id } from '@/core/ids';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import ImageWithFallBack from './pictures/ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from './TouchableOpacityExtended';

interface AcademyCardProps {
  academyId: Id;
  name: string;
  picture?: string | null;
  pictureSize: Pick<ImageStyle, 'height' | 'aspectRatio'>;
  /** Stands under the name. */
  words?: string;
  /** Nothing where the country has no page for academies. */
  onPress?(): unknown;
  /** For somebody who has to sign in first, the name is a call to do so. */
  isInvitation: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy's picture and name, both of which open its page. */
export function AcademyCard({
  academyId,
  name,
  picture,
  pictureSize,
  words,
  onPress,
  isInvitation,
  sourceScreen,
}: AcademyCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const view = {
    onPress,
    analyticsEventType: EventTypes.ScreenView,
    screenEventTitle: ScreenNames.Academy_Details_Screen,
    analyticsEventParams: {
      academy_id: String(academyId),
      source: sourceScreen,
      sub_page: 'about_academy',
    },
  };
  // For screen readers the card is one button: its name.
  const hidden = { 'aria-hidden': true, focusable: false, accessible: false };
  const info = (
    <ExtendedSVG
      svgFile={academiesImages.academeis.info}
      color={palette.primary.value}
      width={24}
      height={24}
    />
  );
  const texts = (
    <View style={styles.texts}>
      <Typography variant="subtitle1" numberOfLines={1}>
        {name}
      </Typography>
      {!!words && (
        <Typography variant="caption" color="onSurfaceMediumEmphasis" numberOfLines={1}>
          {words}
        </Typography>
      )}
    </View>
  );

  return (
    <View style={styles.card}>
      <TouchableOpacityExtended {...view} {...hidden}>
        <ImageWithFallBack
          source={{ uri: picture }}
          fallBackUrl={images.placeHolder}
          resizeMode="cover"
          style={{ width: '100%', ...pictureSize }}
        />
      </TouchableOpacityExtended>
      {isInvitation ? (
        <View style={styles.row}>
          <TouchableOpacityExtended {...hidden} onPress={onPress}>
            {info}
          </TouchableOpacityExtended>
          <View style={styles.line} />
          <TouchableOpacityExtended
            styleArr={styles.name}
            onPress={onPress}
            analyticsEventType={EventTypes.ProcessInitiation}
            ProcessEventTitle={ScreenNames.Login_Screen}
            analyticsEventParams={{ source: sourceScreen }}
          >
            {texts}
          </TouchableOpacityExtended>
        </View>
      ) : (
        <TouchableOpacityExtended {...view} styleArr={styles.row}>
          {info}
          {texts}
        </TouchableOpacityExtended>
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
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
  },
  line: { width: 1, height: 40, backgroundColor: palette.others.outline },
  name: { flex: 1, minHeight: 60, justifyContent: 'center' },
  texts: { flexShrink: 1 },
}));
