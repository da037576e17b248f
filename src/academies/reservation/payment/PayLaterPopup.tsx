import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { Modal } from '@/ui/sheets/Modal';

interface PayLaterPopupProps {
  visible: boolean;
  dueDate: string;
  onRequestClose(): void;
  closeButtonOnPress(): void;
}

/** Reminds whoever leaves without paying of the day on which the reservation is due. */
export function PayLaterPopup({
  visible,
  dueDate,
  onRequestClose,
  closeButtonOnPress,
}: PayLaterPopupProps) {
  const styles = useStyles();
  return (
    <Modal animationType="slide" visible={visible} onRequestClose={onRequestClose}>
      <View style={styles.cover}>
        <View style={styles.card}>
          <View style={styles.head}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={translate('CLOSE')}
              hitSlop={12}
              onPress={onRequestClose}
            >
              <Image source={images.closeBlackButton} resizeMode="contain" style={styles.close} />
            </TouchableOpacity>
            <Typography accessibilityRole="header" variant="subtitle1" style={styles.title}>
              {translate('SRS_PAY_LATER_CONFIRMATION')}
            </Typography>
          </View>
          <Image source={images.success} resizeMode="contain" style={styles.success} />
          <Typography textAlign="center" style={styles.text}>
            {`${translate('SRS_PAY_BEFORE_DUE_DATE')} ${dueDate}`}
          </Typography>
          <Button
            variant="outlined"
            style={styles.home}
            textStyle={styles.text}
            onPress={closeButtonOnPress}
          >
            {translate('HOME')}
          </Button>
        </View>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => {
  const ink = palette.primary.contrast;
  return {
    cover: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.others.surface,
    },
    card: {
      width: '80%',
      maxWidth: 400,
      alignItems: 'center',
      gap: spacing(2),
      padding: spacing(2),
      borderRadius: spacing(2),
      backgroundColor: palette.primary.value,
    },
    head: { width: '100%', flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
    close: { width: 20, height: 20, transform: [{ rotate: isRTL ? '0deg' : '180deg' }] },
    title: { flex: 1, fontWeight: '700', color: ink },
    success: { width: 70, height: 70 },
    text: { color: ink },
    home: { borderColor: ink },
  };
});
