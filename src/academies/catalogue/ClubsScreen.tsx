import { useEffect, useRef, useState, type ComponentProps } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { config } from '@/core/config';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { TabHeader } from '@/home/TabHeader';
import Header from '@/ui/pages/Header';

import { IntroVideo } from './IntroVideo';

/** The page has to be laid out with the large video before it can scroll to it. */
const GROWS_WITHIN = 100;

/** The way into the club's sports: its academies, and what the family has reserved there. */
export default function ClubsScreen() {
  const styles = useStyles();
  const page = useRef<ScrollView>(null);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isVideoLarge, setIsVideoLarge] = useState(false);

  useEffect(() => () => clearTimeout(scrolling.current), []);

  const changeVideoSize = () => {
    clearTimeout(scrolling.current);
    setIsVideoLarge(!isVideoLarge);
    if (isVideoLarge) page.current?.scrollTo({ y: 0, animated: true });
    else scrolling.current = setTimeout(() => page.current?.scrollToEnd(), GROWS_WITHIN);
  };

  return (
    <View style={styles.screen}>
      {!isVideoLarge && (
        <>
          <TabHeader />
          <Header title={translate('SPORTS')} />
        </>
      )}
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <Card
          title={translate('SRS_SPORTS_TITLE')}
          text={translate('SRS_SPORTS_DESC')}
          drawing={academiesImages.sports.sports}
          onPress={() => navigationStore.navigateTo('academies')}
        />
        <Card
          title={translate('SRS_RESERVATIONS_TITLE')}
          text={translate('SRS_RESERVATIONS_DESC')}
          drawing={academiesImages.sports.reservations}
          onPress={() => navigationStore.navigateTo('SportsReservations')}
        />
        {!!config.INTRO_VIDEO_URL && (
          <IntroVideo
            source={config.INTRO_VIDEO_URL}
            isLarge={isVideoLarge}
            onChangeSize={changeVideoSize}
          />
        )}
      </ScrollView>
    </View>
  );
}

interface CardProps {
  title: string;
  text: string;
  drawing: ComponentProps<typeof ExtendedSVG>['svgFile'];
  onPress(): void;
}

function Card({ title, text, drawing, onPress }: CardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={onPress}>
      <View style={styles.texts}>
        <Typography style={styles.title}>{title}</Typography>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {text}
        </Typography>
      </View>
      <View style={styles.drawing}>
        <ExtendedSVG svgFile={drawing} color={palette.primary.value} width={48} height={48} />
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  card: {
    minHeight: 130,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  texts: { width: '80%', gap: spacing(1), paddingEnd: spacing(2) },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  drawing: { width: '20%', alignItems: 'center' },
}));
