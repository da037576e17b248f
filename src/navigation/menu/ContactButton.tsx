import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, useTheme } from '@/core/theme';
import { openLink } from '@/platform/openLink';
import { useClosingBackButton } from '@/ui/hooks';

/** Floats over the menu and unfolds into a call to the club and its chat. */
export function ContactButton() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { country } = useCountry();
  const [isOpen, setIsOpen] = useState(false);
  useClosingBackButton(isOpen, () => setIsOpen(false));
  const isKenya = country === Countries.KENYA;

  const call = () => {
    const number = translate(isKenya ? 'KENYA_MENU_CALL_US_NUMBER' : 'MENU_CALL_US_NUMBER');
    openLink(`tel:${number}`).catch(() => {});
  };
  const choose = (action: () => void) => () => {
    setIsOpen(false);
    action();
  };

  return (
    <View style={styles.corner}>
      {isOpen && !isKenya && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CHAT_WITH_US')}
          style={[styles.button, styles.action]}
          onPress={choose(() => navigationStore.openRoute('freshChatScreen'))}
        >
          <ExtendedSVG svgFile={images.sideMenu.chatSVG} color={StyleConstants.black} />
        </TouchableOpacity>
      )}
      {isOpen && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CALL_US')}
          style={[styles.button, styles.action]}
          onPress={choose(call)}
        >
          <ExtendedSVG svgFile={images.sideMenu.phoneSVG} color={StyleConstants.black} />
        </TouchableOpacity>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('CONTACT_THE_CLUB')}
        aria-expanded={isOpen}
        style={[styles.button, { backgroundColor: palette.primary.value }]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <ExtendedSVG svgFile={images.sideMenu.contactSvg} color={StyleConstants.black} />
      </TouchableOpacity>
    </View>
  );
}

const SIZE = 56;

const useStyles = createStyles(({ palette, spacing }) => ({
  corner: {
    position: 'absolute',
    bottom: spacing(3),
    end: spacing(3),
    alignItems: 'center',
    gap: spacing(1.5),
  },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.35)',
  },
  action: { width: 48, height: 48, backgroundColor: palette.common.white },
}));
