import { Image, TouchableOpacity } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

const { replace, replace_english } = engagementImages;

interface PrizeCardProps {
  /** Of the words, where they don't lie on the theme's background. */
  color?: string;
  onPress(): void;
}

/** The way to what a prize is good for. */
export const PrizeCard = ({ color, onPress }: PrizeCardProps) => (
  <>
    <Typography variant="subtitle2Bold" textAlign="center" style={[!!color && { color }]}>
      {translate('WHEEL_SAVE')}
    </Typography>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('WHEEL_SAVE')}
      onPress={onPress}
    >
      <Image
        source={isRTL ? replace : replace_english}
        resizeMode="contain"
        style={{ width: 300, height: 117 }}
      />
    </TouchableOpacity>
  </>
);
