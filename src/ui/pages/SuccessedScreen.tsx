import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { ExtendedSVG, useTheme } from '@/core/theme';

import { ResultNotice } from './ResultNotice';
import { useSwipeBack } from './SwipeBack';

/** The happy end of a road. */
export default function SuccessedScreen() {
  const params = useRouteParams('successedScreen');
  const { palette } = useTheme();
  // Below may lie the form that was just sent.
  useSwipeBack(true);
  return (
    <ResultNotice
      {...params}
      picture={
        <ExtendedSVG
          svgFile={images.shared.passwordChangedIcon}
          color={palette.primary.value}
          width={180}
          height={180}
        />
      }
    />
  );
}
