import { images } from '@/assets/images';
import { ExtendedSVG, useTheme } from '@/core/theme';

/** Stands above the words on a page that has nothing to list. */
export function BillPicture() {
  const { palette } = useTheme();
  return (
    <ExtendedSVG
      svgFile={images.sideMenu.NoMemberPayments}
      color={palette.primary.value}
      strokeWidth={1}
      width="80%"
      height={140}
    />
  );
}
