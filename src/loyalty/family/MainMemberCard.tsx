import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { useLanguage } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { velkoraStore } from '../wallet/VelkoraStore';
import { AddFamilyMemberButton } from './AddFamilyMemberButton';
import { PhoneNumber } from './FamilyMemberRow';

/** Whose wallet it is that the family shares. */
export const MainMemberCard = observer(function MainMemberCard({ canAdd }: { canAdd: boolean }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { language } = useLanguage();
  const { profilePicture, phoneNumber } = velkoraStore.velkoraUserData;
  return (
    <View style={styles.card}>
      <ImageWithFallBack
        source={{ uri: profilePicture }}
        fallBackUrl={images.contactPlaceholder}
        style={styles.picture}
      />
      <Typography variant="subtitle1" numberOfLines={1} style={styles.name}>
        {memberStore.getCurrentUserName(language)}
      </Typography>
      <View style={styles.row}>
        <ExtendedSVG
          svgFile={images.shared.crowIcon}
          color={palette.primary.value}
          width={16}
          height={16}
        />
        <Typography variant="caption">{translate('VELKORA_MAIN_MEMBER')}</Typography>
      </View>
      <PhoneNumber>{phoneNumber}</PhoneNumber>
      {canAdd && <AddFamilyMemberButton />}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(2.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 80, height: 80, borderRadius: 40 },
  name: { fontWeight: '700' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
}));
