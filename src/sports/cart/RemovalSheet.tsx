import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import {
  BackSvgComponent,
  PaylaterSvgComponent,
  PostponeSVGComponent,
  SvgDeleteComponent,
} from '../drawings';
import type { SrsCartItem } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { CancelType } from '../vocabulary';
import { descriptionOf } from './CartItemComponent';

const { cart } = SportRervationStore;

/** Asks before something leaves the cart: for later, or for good. */
export const RemovalSheet = observer(function RemovalSheet({
  item,
  close,
}: {
  item: SrsCartItem;
  close(): void;
}) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { allowPayLater = false } = item;
  const color = palette.primary.value;
  const removal = translate(allowPayLater ? 'POSTPONE' : 'DELETE');
  const RemoveIcon = allowPayLater ? PostponeSVGComponent : SvgDeleteComponent;

  const deleteReservation = async () => {
    const type = allowPayLater ? CancelType.POSTPONE : CancelType.DELETE;
    if (!(await cart.cancelReservation(item, type))) return;
    void cart.getCartItems();
    close();
  };

  return (
    <View style={styles.content}>
      {allowPayLater ? (
        <PaylaterSvgComponent color={color} />
      ) : (
        <ExtendedSVG svgFile={images.exclamationMark} color={color} width={50} height={50} />
      )}
      <Typography textAlign="center">
        {translate(allowPayLater ? 'NEW_SRS_CONFIMRATION_POSTPONE' : 'NEW_SRS_CONFIMRATION_DELETE')}{' '}
        <Typography color="primaryInk">{descriptionOf(item)}</Typography>
      </Typography>
      <View style={styles.buttons}>
        <Button
          size="block"
          color="secondary"
          isLoading={cart.cancelReservationState === LoadingState.LOADING}
          accessibilityLabel={removal}
          onPress={deleteReservation}
        >
          <Label text={removal} color={palette.secondary.contrast} Icon={RemoveIcon} />
        </Button>
        <Button size="block" accessibilityLabel={translate('BACK')} onPress={close}>
          <Label
            text={translate('BACK')}
            color={palette.primary.contrast}
            Icon={BackSvgComponent}
          />
        </Button>
      </View>
    </View>
  );
});

interface LabelProps {
  text: string;
  color: string;
  Icon: ComponentType<{ color: string }>;
}

function Label({ text, color, Icon }: LabelProps) {
  const styles = useStyles();
  return (
    <View style={styles.label}>
      <Icon color={color} />
      <Typography variant="textSemiBold" style={{ color }}>
        {text}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  content: { width: '100%', alignItems: 'center', gap: spacing(3), padding: spacing(3) },
  buttons: { alignSelf: 'stretch', gap: spacing(1.5) },
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
