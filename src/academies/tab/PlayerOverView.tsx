import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/pictures/ImageBackgroundWithFallBack';

import { academyStore } from '../AcademyStore';
import type { Registration } from '../FamilyPlayersStore';
import { canCancel, nextAction } from './reservationActions';

type ReservationId = Registration['reservationId'];

interface PlayerOverViewProps {
  acadmies: Registration[];
  /** The player's member id. */
  pickedPlayer: string;
  cancelHandler(reservationId: ReservationId): void;
}

/** A player's academies, each with what can be done about it. */
export const PlayerOverView = ({ acadmies, ...card }: PlayerOverViewProps) =>
  acadmies.map((academy, index) => <AcademyCard key={index} academy={academy} {...card} />);

type AcademyCardProps = Omit<PlayerOverViewProps, 'acadmies'> & { academy: Registration };

const AcademyCard = observer(function AcademyCard({
  academy,
  pickedPlayer,
  cancelHandler,
}: AcademyCardProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { academyId, academyImage, reservationId, allowZentaroForMember } = academy;
  const { label, route } = nextAction(academy);

  const actions = [
    {
      label,
      onPress: () =>
        navigationStore.openRoute(
          route,
          route === 'SRSPaymentScreen'
            ? { reservationId, memberId: pickedPlayer }
            : { membershipId: pickedPlayer, academyId },
        ),
    },
    allowZentaroForMember && {
      label: 'SPORT_RESERVATION_ZENTARO',
      onPress: () =>
        navigationStore.navigateTo('SrsZentaroSkills', { academy, membershipId: pickedPlayer }),
    },
    canCancel(academy) && {
      label: 'SPORT_RESERVATION_CANCEL',
      onPress: () => cancelHandler(reservationId),
    },
  ].filter(action => !!action);

  const name = academyStore.nameOf(academyId);

  return (
    <View style={styles.card}>
      {!!name && (
        <Typography variant="subtitle1" accessibilityRole="header" style={styles.name}>
          {name}
        </Typography>
      )}
      <ImageBackgroundWithFallBack
        source={{ uri: academyImage }}
        fallBackUrl={images.placeHolder}
        resizeMode="cover"
        style={[styles.picture, { height: Math.max(height * 0.23, LEAST_HEIGHT) }]}
      >
        {actions.map(action => (
          <Button key={action.label} size="xsmall" style={styles.button} onPress={action.onPress}>
            {translate(action.label)}
          </Button>
        ))}
      </ImageBackgroundWithFallBack>
    </View>
  );
});

/** Room for three buttons. */
const LEAST_HEIGHT = 136;

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    width: '95%',
    alignSelf: 'center',
    marginBottom: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1.5),
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
  },
  name: { padding: spacing(1.5) },
  picture: { justifyContent: 'flex-end', gap: spacing(1), padding: spacing(1) },
  button: { minWidth: 100, height: 32, paddingHorizontal: spacing(1.5) },
}));
