/** A browser's player has a full screen of its own. */
export const setImmersive = async (_isImmersive: boolean): Promise<void> => {};
