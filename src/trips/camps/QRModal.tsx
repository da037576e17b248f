import { Image, useWindowDimensions, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Heading } from '@/core/theme';
import { share } from '@/ui/share';

import { BottomModal } from '../BottomModal';

interface QRModalProps {
  /** A PNG picture. */
  qrcodebase64: string | undefined;
  modalVisible: boolean;
  onClose(): void;
}

/** The code with which the campers are let onto the bus. */
export function QRModal({ qrcodebase64, modalVisible, onClose }: QRModalProps) {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const size = Math.min(width * 0.6, height * 0.4);
  const uri = qrcodebase64 ? `data:image/png;base64,${qrcodebase64}` : undefined;

  return (
    <BottomModal
      systemType="Camps"
      modalVisible={modalVisible}
      closeModal={onClose}
      content={
        <>
          <Heading>{translate('CAPMS_QR_CODE_POPUP_TITLE')}</Heading>
          <View style={styles.panel}>
            <Image
              accessibilityLabel={translate('CAPMS_QR_CODE_POPUP_TITLE')}
              source={{ uri }}
              style={{ width: size, height: size }}
            />
          </View>
          <Button
            size="block"
            onPress={() => uri && share(translate('CAPMS_QR_CODE_POPUP_TITLE'), uri)}
          >
            {translate('ET_SHARE')}
          </Button>
          <Button size="block" variant="outlined" onPress={onClose}>
            {translate('CLOSE')}
          </Button>
        </>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  // Codes are read best on white.
  panel: {
    alignSelf: 'center',
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: '#fff',
  },
}));
