import { observer } from 'mobx-react-lite';
import { Image, ImageBackground, ScrollView, View } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { config } from '@/core/config';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Heading, Typography } from '@/core/theme';
import { Gradient } from '@/home/Gradient';
import { useReducedMotion } from '@/platform/reducedMotion';
import { VideoPlayerComponent } from '@/ui/pictures/VideoPlayerComponent';

import { PrizeCard } from './PrizeCard';
import { EventType, PrizeType, type WheelPrize } from './WheelOfFortuneTypes';
import { wheelStore } from './WheelStore';

const CONTENT = `${config.TV_URL}/UploadedImages/WOF`;

/** "12,500"; points that nobody has are "0". */
const figureOf = ({ type, value }: WheelPrize): string =>
  type === PrizeType.points
    ? String(value || 0).replace(/\B(?=(\d{3})+$)/g, ',')
    : String(value ?? '');

const addedKey = (type: string | undefined) =>
  wheelStore.eventType === EventType.LEADS
    ? 'WHEEL_POINTS_LEAD_ADDED'
    : type === PrizeType.points
      ? 'WHEEL_POINTS_ADDED'
      : 'WHEEL_PHYSICAL_ADDED';

const messageKey = (type: string | undefined) =>
  wheelStore.eventType === EventType.LEADS
    ? 'WHEEL_LEAD_MESSAGE'
    : type === PrizeType.points
      ? 'WHEEL_MESSAGE'
      : 'WHEEL_MESSAGE_PHYSICAL';

/** What was won: points, or a thing. */
export const NewRedeem = observer(function NewRedeem() {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const { userPrize, eventType } = wheelStore;
  const type = userPrize?.type;
  return (
    <ImageBackground
      source={{ uri: `${CONTENT}/background.jpg` }}
      resizeMode="stretch"
      style={styles.area}
    >
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.film}>
          <VideoPlayerComponent
            videoURL={`${CONTENT}/coins.mp4`}
            thumbnailVideo={`${CONTENT}/background.jpg`}
            resizeMode="cover"
            isPlayingVideo={isStill}
          />
          <Gradient colors={['transparent', 'rgba(0, 0, 0, 0.5)']} style={styles.fading} />
        </View>
        <Heading style={styles.light}>{translate('WHEEL_CONGRATULATIONS')}</Heading>
        <Typography textAlign="center" style={styles.light}>
          {translate(addedKey(type))}
        </Typography>
        {type === PrizeType.physical && !!userPrize?.textImage && (
          <Image
            source={{ uri: userPrize.textImage }}
            resizeMode="contain"
            style={styles.picture}
          />
        )}
        {userPrize && (
          <Typography textAlign="center" style={styles.figure}>
            {figureOf(userPrize)}
          </Typography>
        )}
        {type === PrizeType.points && (
          <Typography textAlign="center" style={styles.light}>
            {translate('WHEEL_POINT')}
          </Typography>
        )}
        <View style={styles.info}>
          <ExtendedSVG svgFile={engagementImages.infoSVG} color="#FDD72F" />
          <Typography variant="body2" style={[styles.light, styles.fill]}>
            {translate(messageKey(type))}
          </Typography>
        </View>
        {eventType === EventType.RENEWAL && (
          <PrizeCard
            color="#fff"
            onPress={() => navigationStore.openRoute('velkoraPartnersScreen')}
          />
        )}
      </ScrollView>
    </ImageBackground>
  );
});

// The background is a dark picture in every theme.
const useStyles = createStyles(({ spacing }) => ({
  area: { flex: 1, backgroundColor: '#141414' },
  fill: { flex: 1 },
  page: { alignItems: 'center', gap: spacing(1.5), paddingBottom: spacing(5) },
  film: { width: '100%', height: 260 },
  // The film ends in the colours of the page below it.
  fading: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 96, pointerEvents: 'none' },
  light: { color: '#fff' },
  figure: { fontSize: 48, lineHeight: 60, fontWeight: '700', color: '#FDD72F' },
  picture: { width: 160, height: 120 },
  info: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    margin: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: 'rgba(255, 255, 255, 0.12)',
  },
}));
