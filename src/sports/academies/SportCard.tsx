import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/pictures/ImageBackgroundWithFallBack';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

import { PlayerChip } from '../players/PlayerChip';
import type { SrsAcademy } from '../records';
import { SportIcon } from '../SportIcon';
import { SportRervationStore } from '../SportRervationStore';
import { nameOf } from '../words';
import { AcademyInfoButton } from './AcademyInfoButton';
import { openAcademyDetails } from './openAcademyDetails';

export enum SportCardView {
  ICON,
  BACKGROUND,
}

interface SportCardProps {
  data: SrsAcademy;
  view: SportCardView;
}

/** An academy, and who of the family plays there. */
export function SportCard({ data, view }: SportCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  const handleCardClicked = () => {
    if (!memberStore.user?.membershipId) return openAcademyDetails(data.sportGroupId);
    SportRervationStore.catalogue.selectedAcademy = data;
    return navigationStore.navigateTo('srsNewAcademyDetailsScreen');
  };

  const icon = (size: number) => (
    <SportIcon uri={data.icon} size={size} color={palette.others.onSurface} />
  );
  const name = (
    <Typography variant="subtitle2Bold" numberOfLines={1} style={styles.name}>
      {nameOf(data)}
    </Typography>
  );
  return (
    <View>
      <TouchableOpacityExtended accessibilityLabel={nameOf(data)} onPress={handleCardClicked}>
        {view === SportCardView.ICON ? (
          <View style={styles.tile}>
            <View style={styles.head}>{name}</View>
            {icon(48)}
            <ChildrenRow academy={data} />
          </View>
        ) : (
          <ImageBackgroundWithFallBack
            source={{ uri: data.logo }}
            fallBackUrl={images.placeHolder}
            resizeMode="cover"
            borderRadius={8}
            style={styles.banner}
          >
            <View style={styles.strip}>
              {icon(16)}
              {name}
              <ChildrenRow academy={data} />
            </View>
          </ImageBackgroundWithFallBack>
        )}
      </TouchableOpacityExtended>
      <View style={styles.info}>
        <AcademyInfoButton academy={data} />
      </View>
    </View>
  );
}

function ChildrenRow({ academy }: { academy: SrsAcademy }) {
  const styles = useStyles();
  return (
    <View style={styles.players}>
      {academy.registeredMembers?.map((player, index) => (
        <View key={index} style={index > 0 && styles.overlap}>
          <PlayerChip player={player} size={32} />
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  tile: {
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 170,
    padding: spacing(1.5),
    borderWidth: 1,
    borderRadius: spacing(1),
    borderColor: palette.others.lightBorder,
  },
  head: { alignSelf: 'stretch', flexDirection: 'row', paddingEnd: spacing(4) },
  banner: { height: 120, justifyContent: 'flex-end', overflow: 'hidden', borderRadius: spacing(1) },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    height: 48,
    paddingHorizontal: spacing(1.5),
    backgroundColor: `${palette.others.background}99`,
  },
  name: { flex: 1 },
  players: { flexDirection: 'row', minHeight: 32 },
  overlap: { marginStart: -spacing(0.75) },
  info: { position: 'absolute', top: spacing(1), end: spacing(1) },
}));
