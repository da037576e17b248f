/** The page shipped with the app that leads on to the one which draws the membership code. */
export const qrLoaderPage = '/qr.bundle/loader.html';
