import type { ReactNode } from 'react';
import { Image, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';

function Notice({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <View style={styles.notice}>{children}</View>;
}

/** Asks to choose one of several players. */
export function SelectedPlayerComponent() {
  const { palette } = useTheme();
  return (
    <Notice>
      <ExtendedSVG svgFile={academiesImages.sports.noPickedplayer} color={palette.primary.value} />
      <Typography textAlign="center">{translate('SPORT_RESERVATION_CHOOSE_PLAYER')}</Typography>
    </Notice>
  );
}

/** Stands where a player's academies would be. */
export function NoAcademies() {
  const styles = useStyles();
  return (
    <Notice>
      <Image
        source={academiesImages.sports.backgroundSport}
        resizeMode="contain"
        style={styles.picture}
      />
      <Heading>{translate('SRS_PLAYER_NOACADEMIES_TITLE')}</Heading>
      <Typography textAlign="center">{translate('SRS_PLAYER_NOACADEMIES_DESC')}</Typography>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('SRS_PLAYER_NOACADEMIES_DESC_TWO')}
      </Typography>
    </Notice>
  );
}

/** Tells a failed load from an empty list. */
export const NotLoaded = ({ onRetry }: { onRetry(): void }) => (
  <Notice>
    <Typography textAlign="center">{translate('ERROR')}</Typography>
    <Button variant="outlined" onPress={onRetry}>
      {translate('TRY_AGAIN')}
    </Button>
  </Notice>
);

const useStyles = createStyles(({ spacing }) => ({
  notice: { alignItems: 'center', gap: spacing(2), padding: spacing(4) },
  picture: { width: '100%', height: 220 },
}));
