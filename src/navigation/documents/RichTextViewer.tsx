import { useMemo } from 'react';

import { HtmlView } from '@/ui/HtmlView';
import { htmlOfRichText } from '@/ui/richText';

/** The text of a note as the club's editor stores it; one that can't be read draws nothing. */
export function RichTextViewer({ body }: { body?: string }) {
  const html = useMemo(() => htmlOfRichText(body), [body]);
  return html ? <HtmlView html={html} /> : null;
}
