import { useState } from 'react';
import { Modal, ScrollView, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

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
  const { palette } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const label = options.find(({ key }) => key === chosen)?.label;
  const close = () => setIsOpen(false);

  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={[placeholder, label].filter(Boolean).join(', ')}
        aria-expanded={isOpen}
        style={styles.field}
        onPress={() => setIsOpen(true)}
      >
        <Typography variant="subtitle2" numberOfLines={1} style={styles.label}>
          {label ?? placeholder}
        </Typography>
        <ExtendedSVG
          svgFile={images.sports.pickerArrowDown}
          color={palette.others.onSurface}
          width={24}
          height={24}
        />
      </TouchableOpacity>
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
  field: {
    flex: 1,
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  label: { maxWidth: '70%' },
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
