import { View } from 'react-native';

import { images } from '@/assets/images';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, StyleConstants, Typography } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/pictures/ImageBackgroundWithFallBack';

import type { SrsAcademy } from '../records';
import { SportIcon } from '../SportIcon';
import { isId } from '../vocabulary';
import { nameOf } from '../words';
import { AcademyInfoButton } from './AcademyInfoButton';

interface AcademyCardProps {
  academy: SrsAcademy;
  /** The chosen player's id, once the details are there. */
  playerId: string | undefined;
}

/** The academy's picture and name, with the way to the chosen player's evaluations. */
export function AcademyCard({ academy, playerId }: AcademyCardProps) {
  const styles = useStyles();
  const hasScreen = useHasScreen();
  const { academyId, icon, logo, isZentaroAllowed } = academy;
  return (
    <ImageBackgroundWithFallBack
      source={{ uri: logo }}
      fallBackUrl={images.placeHolder}
      resizeMode="cover"
      borderRadius={8}
      style={styles.card}
    >
      <View style={styles.info}>
        <AcademyInfoButton academy={academy} />
      </View>
      <View style={styles.footer}>
        <SportIcon uri={icon} size={20} color={StyleConstants.white} />
        <Typography accessibilityRole="header" variant="subtitle2Bold" style={styles.title}>
          {nameOf(academy)}
        </Typography>
        {isId(playerId) && isZentaroAllowed && hasScreen('SrsZentaroSkills') && (
          <Button
            size="xsmall"
            variant="outlined"
            style={styles.button}
            textStyle={styles.skills}
            onPress={() =>
              navigationStore.openRoute('SrsZentaroSkills', {
                academy: { academyId, academyImage: logo },
                membershipId: playerId,
              })
            }
          >
            {translate('ZENTARO')}
          </Button>
        )}
      </View>
    </ImageBackgroundWithFallBack>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    height: 130,
    justifyContent: 'flex-end',
    margin: spacing(2),
    marginBottom: spacing(1),
    overflow: 'hidden',
    borderRadius: spacing(1),
  },
  info: { position: 'absolute', top: spacing(1), end: spacing(1) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: 48,
    paddingHorizontal: spacing(1.5),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  title: { flex: 1, color: StyleConstants.white },
  button: { alignSelf: 'center' },
  skills: { color: palette.others.primaryYellow },
}));
