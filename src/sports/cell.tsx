import { Typography } from '@/core/theme';

/** A few words in a box of a strip. */
export const cell = (text: string) => (
  <Typography variant="body2" textAlign="center">
    {text}
  </Typography>
);
