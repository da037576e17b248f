import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { showLocation } from '@/ui/showLocation';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

interface LocationButtonProps {
  title: string;
  latitude: number;
  longitude: number;
}

/** Ends a row that names a place. */
export function LocationButton({ title, latitude, longitude }: LocationButtonProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <>
      <View style={styles.line} />
      <TouchableOpacityExtended
        accessibilityLabel={translate('SHOW_ON_MAP', { place: title })}
        styleArr={styles.button}
        onPress={() => showLocation({ title, latitude, longitude })}
      >
        <ExtendedSVG
          svgFile={academiesImages.academeis.locationSvg}
          color={palette.primary.value}
          width={25}
          height={25}
        />
      </TouchableOpacityExtended>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  line: { width: 1, height: 34, backgroundColor: palette.others.outline },
  button: { alignItems: 'center', justifyContent: 'center', width: spacing(8), height: spacing(6) },
}));
