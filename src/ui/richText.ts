import { documentToHtmlString } from '@contentful/rich-text-html-renderer';

type RichText = Parameters<typeof documentToHtmlString>[0];

/** The HTML of a text as the club's editor stores it; empty for one that can't be read. */
export function htmlOfRichText(text: string | undefined): string {
  try {
    return documentToHtmlString(JSON.parse(text ?? '') as RichText);
  } catch {
    return '';
  }
}
