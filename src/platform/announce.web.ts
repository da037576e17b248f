/** Browsers read out what is marked as an alert by themselves. */
export const announce = (): void => {};
