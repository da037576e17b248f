// The app fills a phone's screen; the browser's twin of this file narrows a wide window.
export {};
