import { observer } from 'mobx-react-lite';
import type { TextStyle } from 'react-native';

import { Typography, useTheme } from '@/core/theme';

import { CircularProgressBar } from './CircularProgressBar';
import { getFilledPercentage, remainingDays } from './limitedAccess';

interface RemainingDaysRingProps {
  /** The diameter. */
  size: number;
  width: number;
  backgroundWidth: number;
  numberStyle?: TextStyle;
}

/** The days of limited access that are left, as a number and against all that there were. */
export const RemainingDaysRing = observer(function RemainingDaysRing({
  numberStyle,
  ...ring
}: RemainingDaysRingProps) {
  const { palette } = useTheme();
  return (
    <CircularProgressBar
      {...ring}
      withoutBackground
      disabled
      tintColor={palette.others.outlineMain}
      backgroundColor={palette.error.value}
      fill={getFilledPercentage()}
    >
      <Typography textAlign="center" color="error" style={numberStyle}>
        {remainingDays()}
      </Typography>
    </CircularProgressBar>
  );
});
