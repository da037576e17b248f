import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { PickerField } from '@/ui/fields/PickerField';
import { Modal } from '@/ui/sheets/Modal';

interface ModalSelectorProps {
  options: { key: number; label: string }[];
  /** The key of the choice. */
  chosen: number | undefined;
  /** In the field until something is chosen. */
  placeholder: string;
  onSelect(key: number): void;
}

/** A field that asks for a choice above the whole screen. */
export function ModalSelector({ options, chosen, placeholder, onSelect }: ModalSelectorProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const label = options.find(({ key }) => key === chosen)?.label;
  const close = () => setIsOpen(false);

  return (
    <>
      <PickerField
        title={placeholder}
        choice={label}
        isOpen={isOpen}
        style={styles.field}
        onPress={() => setIsOpen(true)}
      />
      <Modal transparent animationType="fade" visible={isOpen} onRequestClose={close}>
        <View style={styles.backdrop}>
          <ScrollView style={styles.list} accessibilityRole="menu">
            {options.map(({ key, label: name }, index) => (
              <TouchableOpacity
                key={key}
                accessibilityRole="menuitem"
                style={[styles.option, index > 0 && styles.line]}
                onPress={() => {
                  close();
                  onSelect(key);
                }}
              >
                <Typography textAlign="center" color={key === chosen ? 'primaryInk' : 'onSurface'}>
                  {name}
                </Typography>
              </TouchableOpacity>
            ))}
          </ScrollView>
          <Button size="block" onPress={close}>
            {translate('PAYMENTS_CANCEL_DROPDOWN')}
          </Button>
        </View>
      </Modal>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  field: { flex: 1 },
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  list: {
    flexGrow: 0,
    flexShrink: 1,
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  option: { padding: spacing(2) },
  line: { borderTopWidth: 1, borderColor: palette.others.outline },
}));
