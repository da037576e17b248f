const SECRET_FIELD = /token|password|authorization|EmailOrSAPNumber/i;
const SECRET_TEXT = /(token|password|EmailOrSAPNumber)\w*"?\s*[:=]|\bbearer /i;

/**
 * A plain copy that may leave the app. Fields with secrets are left out at every depth; so is a text
 * that holds some, such as the body of a sign-in, as a whole. What a report has shown already, such as an
 * error that is its own cause, isn't shown again.
 */
export function withoutSecrets(value: unknown): unknown {
  const shown = new WeakSet<object>();
  return JSON.parse(
    JSON.stringify(value, (field, part: unknown) => {
      if (SECRET_FIELD.test(field)) return undefined;
      if (typeof part === 'object' && part !== null) {
        if (shown.has(part)) return undefined;
        shown.add(part);
      }
      if (typeof part === 'string' && SECRET_TEXT.test(part)) return undefined;
      // The fields of an error don't show by themselves.
      if (part instanceof Error) {
        return { ...part, name: part.name, message: part.message, stack: part.stack };
      }
      return part;
    }) ?? 'null',
  );
}
