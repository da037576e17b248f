import { useEffect, type ReactNode } from 'react';
import { Keyboard, View, type StyleProp, type ViewStyle } from 'react-native';

import { notificationBannerStore } from '@/core/banner';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';

interface PaymentFrameProps {
  title?: string;
  /** In place of going back one screen. */
  onBack?(): void;
  headerStyle?: StyleProp<ViewStyle>;
  backColor?: string;
  rightButton?: ReactNode;
  children?: ReactNode;
}

/** The screen around a provider's page. */
export function PaymentFrame({
  title,
  onBack,
  headerStyle,
  backColor,
  rightButton,
  children,
}: PaymentFrameProps) {
  const styles = useStyles();
  // "Could not be started" must not stand above a payment that has.
  useEffect(() => notificationBannerStore.dropErrors(), []);
  // A page's own fields don't close it.
  useEffect(() => () => Keyboard.dismiss(), []);
  return (
    <View style={styles.screen}>
      <Header
        title={title}
        onPress={onBack}
        styles={headerStyle}
        backColor={backColor}
        customRightButton={rightButton}
      />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { flex: 1 },
}));
