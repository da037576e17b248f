/** An iPhone has no back key: a swipe from the edge of the screen stands for it. */
export { addBackHandler as onBackKey } from './backHandlers';
