import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { useCountry } from '@/core/hooks';
import { createStyles, ExtendedImage, height } from '@/core/theme';
import { Pager } from '@/ui/pictures/Pager';

import { slides } from './prime/prime';

/** What the club says about renewing, in pictures. */
export function RenewalBanners() {
  const styles = useStyles();
  const { country } = useCountry();
  const [page, setPage] = useState(0);
  if (!country) return null;
  return (
    <View style={styles.slider}>
      <Pager page={page} onPage={setPage}>
        {slides(country).map(({ key, image }) => (
          <ExtendedImage
            key={key}
            source={{ uri: image }}
            fallbackImage={images.placeHolder}
            resizeMode="cover"
            style={styles.banner}
          />
        ))}
      </Pager>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  slider: { height: height(327) },
  banner: { flex: 1, margin: spacing(1), marginBottom: spacing(2), borderRadius: spacing(2) },
}));
