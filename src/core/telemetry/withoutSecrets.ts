const SECRET_FIELD = /token|password|authorization/i;
const SECRET_TEXT = /(token|password)\w*"?\s*[:=]|\bbearer /i;

/**
 * A plain copy that may leave the app. Fields with secrets are left out at every depth; so is a text
 * that holds some, such as the body of a sign-in, as a whole.
 */
export const withoutSecrets = (value: unknown): unknown =>
  JSON.parse(
    JSON.stringify(value, (field, part: unknown) => {
      if (SECRET_FIELD.test(field)) return undefined;
      if (typeof part === 'string' && SECRET_TEXT.test(part)) return undefined;
      // The fields of an error don't show by themselves.
      if (part instanceof Error) {
        return { ...part, name: part.name, message: part.message, stack: part.stack };
      }
      return part;
    }) ?? 'null',
  );
