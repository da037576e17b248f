import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { WebPageHandle, WebPageProps } from './WebPage';

export type { WebPageHandle, WebPageProps };

/** Only pages of the app's own origin can be looked into. */
const documentOf = (frame: HTMLIFrameElement | null): Document | undefined => {
  try {
    return frame?.contentDocument ?? undefined;
  } catch {
    return undefined;
  }
};

/** Only when it couldn't be reached does the browser keep such a page from being looked into. */
const isOfOwnOrigin = (address: string): boolean =>
  new URL(address, location.href).origin === location.origin;

/** A web page inside a screen. */
export function WebPage({ ref, address, title, onLoad, onFail, onNavigate, style }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    reload: () => {
      if (frame.current) frame.current.src = address;
    },
    run: script => {
      const page = documentOf(frame.current);
      // A page that is just being replaced has nowhere to put a script.
      if (!page?.head) return;
      const element = page.createElement('script');
      element.textContent = script;
      page.head.append(element);
    },
  }));
  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={address}
        title={title}
        style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        onLoad={() => {
          const current = documentOf(frame.current)?.location.href;
          if (current) onNavigate?.(current);
          else if (isOfOwnOrigin(address)) onFail?.();
          onLoad?.(current);
        }}
      />
    </View>
  );
}
