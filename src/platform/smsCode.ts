/**
 * Passes on the text messages that the club sends to this app, and returns how to stop. An iPhone hands
 * none over: its keyboard offers the code to whoever stands in the field.
 */
export const listenToCodeMessages = async (
  _onMessage: (text: string) => void,
): Promise<() => void> => {
  return () => {};
};
