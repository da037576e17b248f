import { isRTL } from '@/platform/direction';

/** Where the content host keeps the terms of the tickets. */
export const TERMS_PATH = `UploadedImages/Marivel/T&C/${isRTL ? 'AR' : 'EN'}.txt`;
