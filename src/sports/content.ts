import { config } from '@/core/config';

/** A file of the club's static content. */
export const contentAddress = (path: string): string =>
  [config.TV_URL.replace(/\/+$/, ''), path.replace(/^\/+/, '')].join('/');

/** The document as a web page; its address may hold signs that mean something in an address. */
export const documentAddress = (file: string): string =>
  `${config.DOCUMENT_VIEWER_URL}?url=${encodeURIComponent(file)}&embedded=true`;
