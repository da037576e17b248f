import { observer } from 'mobx-react-lite';
import type { ComponentProps, RefObject } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { addPlayerStore, PlayerKind } from './AddPlayerStore';

interface BottomSheetContentProps {
  bottomSheetRef: RefObject<Sheet | null>;
  clearSequenceNumber(): void;
}

/** Asks whether the new player belongs to the own membership. */
export const BottomSheetContent = observer(function BottomSheetContent({
  bottomSheetRef,
  clearSequenceNumber,
}: BottomSheetContentProps) {
  const styles = useStyles();
  const { choice } = addPlayerStore;
  const close = () => bottomSheetRef.current?.snapTo(1);

  const choose = (kind: PlayerKind) => {
    addPlayerStore.updateChoice(kind);
    addPlayerStore.cleanError();
    clearSequenceNumber();
    close();
  };

  return (
    <View style={styles.content}>
      <Typography variant="h6" textAlign="center" accessibilityRole="header">
        {translate('SPORT_RESERVATION_SELECT_MEMBERSHIP')}
      </Typography>
      <View style={styles.kinds}>
        <Kind
          text={translate('SPORT_RESERVATION_SAME_MEMBERSHIP')}
          drawing={images.addPlayer.userIcon}
          isHighlighted={choice === PlayerKind.SameMembership}
          onPress={() => choose(PlayerKind.SameMembership)}
        />
        <Kind
          text={translate('SPORT_RESERVATION_OTHER_MEMBERSHIP')}
          drawing={academiesImages.sports.addPlayer}
          isHighlighted={choice === PlayerKind.OtherMembership}
          onPress={() => choose(PlayerKind.OtherMembership)}
        />
      </View>
      <Button size="block" onPress={close}>
        {translate('STAY')}
      </Button>
    </View>
  );
});

interface KindProps {
  text: string;
  drawing: ComponentProps<typeof ExtendedSVG>['svgFile'];
  isHighlighted: boolean;
  onPress(): void;
}

function Kind({ text, drawing, isHighlighted, onPress }: KindProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isHighlighted}
      style={styles.kind}
      onPress={onPress}
    >
      <View style={[styles.badge, isHighlighted ? styles.highlighted : styles.dimmed]}>
        <ExtendedSVG svgFile={drawing} color={palette.primary.value} width={48} height={48} />
      </View>
      <Typography textAlign="center">{text}</Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { width: '100%', gap: spacing(4), padding: spacing(3) },
  kinds: { flexDirection: 'row', gap: spacing(2) },
  kind: { flex: 1, alignItems: 'center', gap: spacing(2) },
  badge: {
    width: 104,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 52,
    backgroundColor: palette.others.background,
  },
  highlighted: { borderColor: palette.primary.value },
  dimmed: { opacity: 0.5 },
}));
