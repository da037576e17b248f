import { createStyles, Typography } from '@/core/theme';

import { SCREEN_WIDTH } from '../platformConstants';

/** The box of a form's field, whether one types in it or chooses. */
export const useFieldBox = createStyles(({ palette, spacing }) => ({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: spacing(7.5),
    // Labels that share a line are whole on the narrowest phones too.
    paddingHorizontal: spacing(SCREEN_WIDTH < 360 ? 1.5 : 2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  active: { borderColor: palette.primary.value },
  refused: { borderColor: palette.error.value },
  column: { flex: 1 },
  error: { marginTop: spacing(0.5), marginHorizontal: spacing(2) },
}));

/** What is wrong with a field, under its box. */
export function FieldError({ text }: { text?: string }) {
  const { error } = useFieldBox();
  return text ? (
    <Typography variant="caption" color="error" accessibilityRole="alert" style={error}>
      {text}
    </Typography>
  ) : null;
}
