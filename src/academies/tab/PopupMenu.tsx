import { useRef, useState } from 'react';
import { Modal, Pressable, TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

interface PopupMenuProps {
  /** What the three dots are, for those who can't see them. */
  label: string;
  item: string;
  onPress(): void;
}

/** Three dots at the end of a row, with a menu of one item under them. */
export function PopupMenu({ label, item, onPress }: PopupMenuProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const dots = useRef<View>(null);
  const [top, setTop] = useState<number>();
  const close = () => setTop(undefined);

  return (
    <>
      <TouchableOpacity
        ref={dots}
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ expanded: top !== undefined }}
        hitSlop={12}
        onPress={() => dots.current?.measureInWindow((_x, y, _width, height) => setTop(y + height))}
      >
        <ExtendedSVG
          svgFile={academiesImages.academeis.menuDotsSvg}
          color={palette.others.onSurface}
        />
      </TouchableOpacity>
      <Modal transparent visible={top !== undefined} onRequestClose={close}>
        <Pressable style={styles.cover} onPress={close}>
          <View style={[styles.column, { paddingTop: top }]}>
            <TouchableOpacity
              accessibilityRole="menuitem"
              style={styles.item}
              onPress={() => {
                close();
                onPress();
              }}
            >
              <Typography color="error">{item}</Typography>
            </TouchableOpacity>
          </View>
        </Pressable>
      </Modal>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  cover: { flex: 1 },
  // As wide as the app on a wide window.
  column: {
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    alignItems: 'flex-end',
    paddingEnd: spacing(4),
  },
  item: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: spacing(3),
    borderRadius: 8,
    backgroundColor: palette.others.surfaceLowerEmphasis,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.35)',
  },
}));
