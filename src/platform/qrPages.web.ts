/** The page shipped with the app that leads on to the one which draws the membership code. */
export const qrLoaderPage = '/qr.bundle/loader.html';

const PAGES = [qrLoaderPage, '/qr.bundle/qrPage/qr.html', '/qr.bundle/qrPage/qr.js'];

/** Has the browser keep the pages for when there is no connection. */
export async function keepQrPages(): Promise<void> {
  await Promise.all(PAGES.map(page => fetch(page)));
}
