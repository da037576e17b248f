import { useRef } from 'react';
import { Image, Platform, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { qrLoaderPage } from '@/platform/qrPages';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';

interface QRCodeProps {
  /** The side of the square. */
  size: number;
  membershipNumber: string;
  sequenceNumber: string;
  /** The code has run out: a cover hides it until it is drawn anew. */
  canReload: boolean;
  onReload(): void;
}

/**
 * Points the loader page's link to the page with the code, and follows it. In a browser, a click would
 * leave something in the history to go back to.
 */
const FOLLOW = `
  if (!location.search) {
    const link = document.getElementById('progress-bar');
    link.href = './qrPage/qr.html?platform=${Platform.OS}';
    location.replace(link.href);
  }`;

const drawing = (membershipNumber: string, sequenceNumber: string) => `
  if (window.jsGenerateQR) {
    const viewport = document.createElement('meta');
    viewport.name = 'viewport';
    viewport.content = 'width=device-width, initial-scale=0.5, maximum-scale=0.5, user-scalable=0';
    document.head.append(viewport);
    const code = new Image();
    code.src = jsGenerateQR(${JSON.stringify(membershipNumber)}, ${JSON.stringify(sequenceNumber)});
    code.style.width = 'calc(100vw - 16px)';
    code.style.height = 'calc(100vh - 16px)';
    document.body.replaceChildren(code);
  }`;

/** A page needs a moment after it has loaded before it can draw. */
const PAUSE = 50;

/** The member's code, drawn by a page that is shipped with the app. */
export function QRCodeComponent({
  size,
  membershipNumber,
  sequenceNumber,
  canReload,
  onReload,
}: QRCodeProps) {
  const styles = useStyles();
  const page = useRef<WebPageHandle>(null);

  const draw = () => {
    page.current?.run(FOLLOW);
    setTimeout(() => page.current?.run(drawing(membershipNumber, sequenceNumber)), PAUSE);
  };

  return (
    <View style={[styles.square, { width: size, height: size }]}>
      <WebPage
        ref={page}
        address={qrLoaderPage}
        title={translate('QR_CODE')}
        isOwn
        style={{ width: size, height: size }}
        onLoad={draw}
      />
      {canReload && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('QR_CODE_RELOAD')}
          style={styles.cover}
          onPress={() => {
            page.current?.reload();
            onReload();
          }}
        >
          <Image
            source={images.homeScreen.reload}
            resizeMode="contain"
            style={{ width: size / 4, height: size / 4 }}
          />
        </TouchableOpacity>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  square: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: spacing(2),
    // Codes are read as dark on light.
    backgroundColor: '#fff',
  },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.surface,
  },
}));
