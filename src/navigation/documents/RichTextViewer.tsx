import { documentToHtmlString } from '@contentful/rich-text-html-renderer';
import { useMemo } from 'react';

import { HtmlView } from '@/ui/HtmlView';

type RichText = Parameters<typeof documentToHtmlString>[0];

/** The text of a note as the club's editor stores it; one that can't be read draws nothing. */
export function RichTextViewer({ body }: { body?: string }) {
  const html = useMemo(() => {
    try {
      return documentToHtmlString(JSON.parse(body ?? '') as RichText);
    } catch {
      return '';
    }
  }, [body]);
  return html ? <HtmlView html={html} /> : null;
}
