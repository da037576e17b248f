import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { coverOldEntries } from './backKey.web';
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

/** What a phone's web view gives to its pages by itself. */
function takeMessages(frame: HTMLIFrameElement | null, onMessage: (text: string) => void): void {
  if (documentOf(frame))
    Object.assign(frame!.contentWindow!, { ReactNativeWebView: { postMessage: onMessage } });
}

/** Until its links lead elsewhere, the browser keeps such a page from being looked into only if it can't be reached. */
const isOfOwnOrigin = (address: string): boolean =>
  new URL(address, location.href).origin === location.origin;

/** A web page inside a screen. */
export function WebPage({
  ref,
  address,
  html,
  title,
  isApp = false,
  onLoad,
  onFail,
  onNavigate,
  onMessage,
  style,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasLoaded = useRef(false);
  useImperativeHandle(ref, () => ({
    // Setting the frame's address would add to the history, and the next press of "back" do nothing.
    reload: () => frame.current?.contentWindow?.location.replace(address),
    run: script => {
      const page = documentOf(frame.current);
      // A page that is just being replaced has nowhere to put a script.
      if (!page?.head) return;
      const element = page.createElement('script');
      element.textContent = script;
      page.head.append(element);
    },
    stop: () => frame.current?.contentWindow?.stop(),
  }));
  useEffect(() => {
    const { length } = history;
    return () => {
      if (history.length > length) coverOldEntries();
    };
  }, []);
  return (
    <View style={style}>
      <iframe
        ref={frame}
        src={html === undefined ? address : undefined}
        srcDoc={html?.replace('<head>', `<head><base href="${address}">`)}
        title={title}
        allow={isApp ? 'autoplay; camera; fullscreen' : undefined}
        style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        onLoad={() => {
          const current = documentOf(frame.current)?.location.href;
          if (onMessage) takeMessages(frame.current, onMessage);
          if (current) onNavigate?.(current);
          else if (!hasLoaded.current && isOfOwnOrigin(address)) onFail?.();
          hasLoaded.current ||= !!current;
          onLoad?.(current);
        }}
      />
    </View>
  );
}
