import { images } from '@/assets/images';
import { ExtendedSVG, useTheme } from '@/core/theme';
import { ResultNotice, type ResultNoticeProps } from '@/ui/pages/ResultNotice';

/** Says what didn't work, and leads on. */
export function FailureComponent(props: ResultNoticeProps) {
  const { palette } = useTheme();
  return (
    <ResultNotice
      {...props}
      picture={
        <ExtendedSVG
          svgFile={images.onBoarding.closeSVG}
          color={palette.primary.value}
          width={100}
          height={100}
        />
      }
    />
  );
}
