import { useImperativeHandle, useRef, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

export interface WebPageHandle {
  reload(): void;
  /** Runs a script in the page that shows; pages of other origins have none in a browser. */
  run(script: string): void;
  /** Ends the load that is under way. */
  stop(): void;
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>;
  address: string;
  /** Drawn in place of what lies at the address, which stays the base of its links. */
  html?: string;
  /** What the page is, for screen readers. */
  title: string;
  /** Go with the request for the page; a browser sends none. */
  headers?: Record<string, string>;
  /** Whether the page is one of the app's own, which may read the files beside it. */
  isOwn?: boolean;
  /** Whether it is a whole app: its films start by themselves, and its pictures may come by plain http. */
  isApp?: boolean;
  /** A phone begins to load a page. */
  onStart?(): void;
  /** A page has loaded; in a browser the address of another origin's page stays unknown. */
  onLoad?(address: string | undefined): void;
  /** The page can't be reached. `onLoad` may come before and after, for what the phone shows in its place. */
  onFail?(): void;
  /** The page leads elsewhere. */
  onNavigate?(address: string): void;
  /** The page has called `ReactNativeWebView.postMessage`. */
  onMessage?(message: string): void;
  style?: StyleProp<ViewStyle>;
}

const AS_APP = {
  mediaPlaybackRequiresUserAction: false,
  allowsInlineMediaPlayback: true,
  allowsFullscreenVideo: true,
  mixedContentMode: 'compatibility',
} as const;

/** A web page inside a screen. */
export function WebPage({
  ref,
  address,
  html,
  title,
  headers,
  isOwn = false,
  isApp = false,
  onStart,
  onLoad,
  onFail,
  onNavigate,
  onMessage,
  style,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    reload: () => view.current?.reload(),
    // Without a value at its end a script makes iOS complain.
    run: script => view.current?.injectJavaScript(`${script};true;`),
    stop: () => view.current?.stopLoading(),
  }));
  return (
    <WebView
      ref={view}
      source={html === undefined ? { uri: address, headers } : { html, baseUrl: address }}
      accessibilityLabel={title}
      originWhitelist={isOwn ? ['file://*'] : undefined}
      allowFileAccess={isOwn}
      allowFileAccessFromFileURLs={isOwn}
      allowingReadAccessToURL={isOwn ? address.replace(/[^/]*$/, '') : undefined}
      {...(isApp && AS_APP)}
      javaScriptEnabled
      domStorageEnabled
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      style={style}
      onLoadStart={onStart}
      onLoadEnd={({ nativeEvent }) => onLoad?.(nativeEvent.url)}
      onError={onFail}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
    />
  );
}
