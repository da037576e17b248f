import type { ReactNode } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { loyaltyImages } from '@/assets/loyalty';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

interface FamilyMemberRowProps {
  name: string;
  phoneNumber: string;
  picture?: string;
  /** Stands at the end of the row. */
  children?: ReactNode;
}

/** Somebody of the family, with what can be done about them. */
export function FamilyMemberRow({ name, phoneNumber, picture, children }: FamilyMemberRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <>
      {picture?.startsWith('http') ? (
        <ImageWithFallBack
          source={{ uri: picture }}
          fallBackUrl={images.contactPlaceholder}
          fallBackLightUrl={loyaltyImages.velkoraScreen.memberPlaceHolder}
          style={styles.picture}
        />
      ) : (
        <ExtendedSVG
          svgFile={loyaltyImages.velkoraScreen.memberPlaceholderSvg}
          color={palette.primary.value}
          width={48}
          height={48}
        />
      )}
      <View style={styles.words}>
        <Typography variant="subtitle2Bold" numberOfLines={1}>
          {name}
        </Typography>
        <PhoneNumber>{phoneNumber}</PhoneNumber>
      </View>
      {children}
    </>
  );
}

export function PhoneNumber({ children }: { children: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  if (!children) return null;
  return (
    <View style={styles.phone}>
      <ExtendedSVG
        svgFile={images.shared.mobileIcon}
        color={palette.primary.value}
        width={16}
        height={16}
      />
      <Typography
        variant="caption"
        color="onSurfaceMediumEmphasis"
        style={{ writingDirection: 'ltr' }}
      >
        {children}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  picture: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, gap: spacing(0.5) },
  phone: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
