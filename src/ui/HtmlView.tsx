import type { MixedStyleRecord } from '@native-html/render';

import { componentLoader } from '@/core/lazyCode';
import { Spinner, Typography, useTheme } from '@/core/theme';

const useDocument = componentLoader(() => import('./HtmlDocument'));

export interface HtmlViewProps {
  html?: string | null;
  /** Styles by tag, over the usual ones. */
  tagsStyles?: MixedStyleRecord;
}

/** An HTML text. What draws it is large, and comes with the first one that is shown. */
export function HtmlView(props: HtmlViewProps) {
  const { palette } = useTheme();
  const { Loaded: HtmlDocument, hasFailed } = useDocument();
  if (HtmlDocument) return <HtmlDocument {...props} />;
  if (hasFailed) return <Typography variant="body2">{plainText(props.html ?? '')}</Typography>;
  return <Spinner color={palette.primary.value} style={{ padding: 24 }} />;
}

/** Only a browser has to do with it: the phones hold all code. */
const plainText = (html: string): string =>
  new DOMParser()
    .parseFromString(html.replace(/<(br|\/(p|li|div|h\d))\b/gi, '\n$&'), 'text/html')
    .body.textContent.trim();
