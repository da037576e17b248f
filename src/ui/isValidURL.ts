/** Whether a link stands anywhere in the text. */
export const isValidURL = (text: string): boolean => /(ftp|https?):\/\/\S/.test(text);

/**
 * The link that the whole text is, if it is one. Only this may be opened: a text that merely holds a
 * link could run as script in the browser or reach other apps.
 */
export const linkIn = (text: string): string | undefined =>
  /^(https?|ftp):\/\/\S/i.test(text.trim()) ? text.trim() : undefined;
