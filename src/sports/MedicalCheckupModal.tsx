import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { Modal } from '@/ui/sheets/Modal';

import { SportRervationStore } from './SportRervationStore';

const COMES_AFTER = 2000;

/** Asks players to see a doctor first; it stays until the member agrees. */
export const MedicalCheckupModal = observer(function MedicalCheckupModal() {
  const styles = useStyles();
  const { isSeenMedicalCheckup, seenMedicalCheckup } = SportRervationStore.catalogue;
  const [isDue, setIsDue] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), COMES_AFTER);
    return () => clearTimeout(timer);
  }, []);

  return (
    <Modal transparent animationType="fade" visible={isDue && !isSeenMedicalCheckup}>
      <View style={styles.layer}>
        <View style={styles.sheet}>
          <Heading>{translate('NEW_SRS_MEDICAL_CHECKUP_TITLE')}</Heading>
          <Typography textAlign="center">{`${translate('NEW_SRS_MEDICAL_CHECKUP')}.`}</Typography>
          <Button style={styles.button} onPress={() => seenMedicalCheckup(true)}>
            {translate('AGREE_MEDICAL_BTN_TEXT')}
          </Button>
        </View>
      </View>
    </Modal>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  layer: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(3),
    height: 350,
    padding: spacing(3),
    borderTopStartRadius: spacing(4),
    borderTopEndRadius: spacing(4),
    backgroundColor: palette.others.surface,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.4)',
  },
  button: { width: '80%' },
}));
