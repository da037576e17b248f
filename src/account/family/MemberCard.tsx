import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';

import { AvatarWithFallBack } from './AvatarWithFallBack';
import type { MemberView } from './MemberDataStore';
import { MemberName } from './MemberName';

interface MemberCardProps {
  child: MemberView;
  onClick(member: MemberView): void;
}

/** A member of the family; the number of one without an account can be changed. */
export function MemberCard({ child, onClick }: MemberCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { isRegistered, imageURL, memberNameEn, mobileNumber } = child;
  const ring = !isRegistered && styles.ring;
  return (
    <CardRow onPress={() => onClick(child)}>
      <AvatarWithFallBack
        source={imageURL}
        name={memberNameEn}
        style={[styles.avatar, ring]}
        nameProps={[styles.avatar, ring]}
      />
      <View style={styles.words}>
        <Typography style={styles.name}>
          <MemberName member={child} />
        </Typography>
        {isRegistered ? (
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {mobileNumber}
          </Typography>
        ) : (
          <>
            <View style={styles.number}>
              <Typography variant="body2" style={styles.digits}>
                {mobileNumber}
              </Typography>
              <ExtendedSVG
                svgFile={images.shared.editImage}
                color={palette.others.onSurfaceMediumEmphasis}
                width={12}
                height={12}
              />
            </View>
            <Typography variant="caption" color="error">
              {translate('NOT_REGISTERED_FROM_APP')}
            </Typography>
          </>
        )}
      </View>
    </CardRow>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  avatar: { width: 56, height: 56, borderRadius: 28 },
  ring: { borderWidth: 2, borderColor: palette.error.value },
  words: { flex: 1, alignItems: 'flex-start', gap: spacing(0.5) },
  name: { fontWeight: '700' },
  number: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minWidth: spacing(18),
    minHeight: spacing(4),
    paddingHorizontal: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(0.75),
  },
  digits: { flex: 1 },
}));
