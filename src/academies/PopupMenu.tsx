import { useRef, useState, type ReactNode } from 'react';
import { Pressable, TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { createStyles, ExtendedSVG, Typography, useTheme, type ThemeColor } from '@/core/theme';
import { Modal } from '@/ui/sheets/Modal';

interface PopupMenuProps {
  /** What the menu is, for those who can't see it. */
  label: string;
  items: { text: string; color?: ThemeColor; onPress(): void }[];
  /** In place of three dots. */
  children?: ReactNode;
}

/** Something to press at the end of a row, with a menu under it. */
export function PopupMenu({ label, items, children }: PopupMenuProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const button = useRef<View>(null);
  const [top, setTop] = useState<number>();
  const close = () => setTop(undefined);

  return (
    <>
      <TouchableOpacity
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-expanded={top !== undefined}
        hitSlop={12}
        onPress={() =>
          button.current?.measureInWindow((_x, y, _width, height) => setTop(y + height))
        }
      >
        {children ?? (
          <ExtendedSVG
            svgFile={academiesImages.academeis.menuDotsSvg}
            color={palette.others.onSurface}
          />
        )}
      </TouchableOpacity>
      <Modal transparent visible={top !== undefined} onRequestClose={close}>
        <Pressable style={styles.cover} onPress={close}>
          <View style={[styles.column, { paddingTop: top }]}>
            <View accessibilityRole="menu" style={styles.menu}>
              {items.map(({ text, color, onPress }) => (
                <TouchableOpacity
                  key={text}
                  accessibilityRole="menuitem"
                  style={styles.item}
                  onPress={() => {
                    close();
                    onPress();
                  }}
                >
                  <Typography color={color}>{text}</Typography>
                </TouchableOpacity>
              ))}
            </View>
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
  menu: {
    borderRadius: 8,
    backgroundColor: palette.others.surfaceLowerEmphasis,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.35)',
  },
  item: { minHeight: 48, justifyContent: 'center', paddingHorizontal: spacing(3) },
}));
