/** The app's own terms, as HTML fragments. */
export const TERMS_AND_CONDITIONS = { ar: '', en: '' };
