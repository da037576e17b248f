import { View, type ImageStyle } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import type { Id } from '@/core/api/endpoints/encode';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import ImageWithFallBack from './ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from './TouchableOpacityExtended';

interface AcademyCardProps {
  academyId: Id;
  name: string;
  picture?: string | null;
  pictureSize: Pick<ImageStyle, 'height' | 'aspectRatio'>;
  /** What stands under the picture, where it isn't the name. */
  words?: string;
  /** Nothing where the country has no page for academies. */
  onPress?(): unknown;
  /** For somebody who has to sign in first, the words are a call to do so. */
  isInvitation: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy's picture and a row of words, all of which opens its page. */
export function AcademyCard({
  academyId,
  name,
  picture,
  pictureSize,
  words = name,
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
  // For screen readers the card is one button: its words.
  const hidden = { 'aria-hidden': true, focusable: false, accessible: false };
  const label = words === name ? name : `${name}, ${words}`;
  const info = (
    <ExtendedSVG
      svgFile={academiesImages.academeis.info}
      color={palette.primary.value}
      width={24}
      height={24}
    />
  );
  const text = (
    <Typography variant="subtitle1" numberOfLines={1} style={styles.text}>
      {words}
    </Typography>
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
            accessibilityLabel={label}
            styleArr={styles.words}
            onPress={onPress}
            analyticsEventType={EventTypes.ProcessInitiation}
            ProcessEventTitle={ScreenNames.Login_Screen}
            analyticsEventParams={{ source: sourceScreen }}
          >
            {text}
          </TouchableOpacityExtended>
        </View>
      ) : (
        <TouchableOpacityExtended {...view} accessibilityLabel={label} styleArr={styles.row}>
          {info}
          {text}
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
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
  },
  line: { width: 1, height: 40, backgroundColor: palette.others.outline },
  words: { flex: 1, minHeight: 56, justifyContent: 'center' },
  text: { flexShrink: 1 },
}));
