import { useState } from 'react';
import { Image } from 'react-native';

import { sportsImages } from '@/assets/sports';
import { ExtendedSVG } from '@/core/theme';

interface SportIconProps {
  uri: string | undefined;
  size: number;
  color: string;
}

/** The little picture of a sport, in one colour; a ball for a sport without one. */
export function SportIcon({ uri, size, color }: SportIconProps) {
  const [failed, setFailed] = useState<string>();
  if (!uri || uri === failed) {
    const { SrsSportTemp } = sportsImages.newSrs;
    return <ExtendedSVG svgFile={SrsSportTemp} color={color} width={size} height={size} />;
  }
  return (
    <Image
      source={{ uri }}
      resizeMode="contain"
      style={{ width: size, height: size, tintColor: color }}
      onError={() => setFailed(uri)}
    />
  );
}
