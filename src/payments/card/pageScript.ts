/**
 * A text as an argument in a page's script. Nothing in it can end the argument or the script: names and
 * addresses may hold quotes, line separators or "</script>".
 */
export const scriptText = (text: string): string =>
  JSON.stringify(text).replace(
    /[<>&\u2028\u2029]/g,
    character => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
