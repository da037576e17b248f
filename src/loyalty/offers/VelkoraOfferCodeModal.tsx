import { setStringAsync } from 'expo-clipboard';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { useLanguage } from '@/core/hooks';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { externalNavigation, internalNavigation } from '@/home/widgets/actions';
import { runNativeAction } from '@/home/widgets/nativeActions';
import { HtmlView } from '@/ui/HtmlView';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import { Modal } from '@/ui/sheets/Modal';

import { OfferTypes, type VelkoraOffer } from '../velkoraTypes';

interface VelkoraOfferCodeModalProps {
  offer: VelkoraOffer;
  /** Why the club gives no code; the offer may hold one all the same. */
  refusal?: string;
  modalVisible: boolean;
  /** Hides the modal, which never does so itself. */
  onClose(): void;
}

/** How the member redeems the offer: the code to show, or the steps to follow. */
export function VelkoraOfferCodeModal({
  offer,
  refusal,
  modalVisible,
  onClose,
}: VelkoraOfferCodeModalProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const Body = offer.type === OfferTypes.DSQUARES ? Code : Steps;
  return (
    <Modal transparent animationType="slide" visible={modalVisible} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <ImageWithFallBack
            source={{ uri: offer.image }}
            fallBackUrl={images.tavrosaPlaceholderIcon}
            style={styles.picture}
          />
          <View style={{ maxHeight: height / 2 }}>
            <Body offer={offer} refusal={refusal} onClose={onClose} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

type BodyProps = Pick<VelkoraOfferCodeModalProps, 'offer' | 'refusal' | 'onClose'>;

const COPIED_FOR = 1000;

/** A new code may come while the old one shows. */
const Code = observer(function Code({ offer, refusal, onClose }: BodyProps) {
  const { code } = offer;
  const styles = useStyles();
  const [isCopied, setIsCopied] = useState(false);

  const copy = async (text: string) => {
    await setStringAsync(text);
    setIsCopied(true);
    setTimeout(() => setIsCopied(false), COPIED_FOR);
  };

  return (
    <View style={styles.code}>
      {(!!refusal || !code) && (
        <Typography textAlign="center">{refusal || translate('ERROR')}</Typography>
      )}
      {!!code && (
        <>
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.dashed}
            onPress={() => copy(code).catch(() => {})}
          >
            <Typography textAlign="center" color="primaryInk" style={styles.label}>
              {isCopied ? translate('COPIED') : code}
            </Typography>
          </TouchableOpacity>
          {!refusal && (
            <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
              {translate('VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE1')}{' '}
              {translate('VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE2')}
            </Typography>
          )}
        </>
      )}
      <Button variant="text" onPress={onClose}>
        {translate('VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_CLOSE')}
      </Button>
    </View>
  );
});

function Steps({ offer, onClose }: BodyProps) {
  const styles = useStyles();
  const { language } = useLanguage();
  const { navigationType, navigationEntityId, navigationEntityParams, navigationURI } = offer;

  const follow = () => {
    if (navigationType === 'INTERNAL') {
      // It would cover the screen that opens.
      onClose();
      internalNavigation(navigationEntityId, navigationEntityParams);
    } else if (navigationType === 'NATIVE') {
      runNativeAction('OnlineOrderingModule', 'startOrdering', language);
    } else {
      externalNavigation(navigationURI);
    }
  };

  return (
    <>
      <ScrollView>
        <HtmlView html={offer.steps} />
      </ScrollView>
      <View style={styles.buttons}>
        <Button variant="outlined" style={styles.button} onPress={onClose}>
          {translate('VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_CLOSE')}
        </Button>
        {!!navigationType && !!(navigationURI || navigationEntityId) && (
          <Button style={styles.button} onPress={follow}>
            {translate('CUSTOM_OFFER_CLICK_BUTTON')}
          </Button>
        )}
      </View>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    padding: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  picture: { width: '100%', aspectRatio: 2, borderRadius: spacing(1.5) },
  code: { gap: spacing(2) },
  dashed: {
    padding: spacing(2),
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: palette.primary.value,
    borderRadius: spacing(1),
  },
  label: { fontSize: 22, lineHeight: 30, fontWeight: '700', letterSpacing: 1 },
  buttons: { flexDirection: 'row', gap: spacing(1.5), marginTop: spacing(2) },
  button: { flex: 1, minWidth: 0 },
}));
