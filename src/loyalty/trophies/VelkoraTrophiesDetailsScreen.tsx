import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';
import { ListPage } from '@/ui/pages/ListPage';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { VelkoraTrophy } from '../velkoraTypes';
import { velkoraTrophiesStore } from './VelkoraTrophiesStore';

/** The trophies, those that the member has won in full colour. */
export default observer(function VelkoraTrophiesDetailsScreen() {
  const { trophiesList } = velkoraTrophiesStore;
  return (
    <ListPage
      title={translate('WON_TROPHIES')}
      rows={trophiesList}
      state={velkoraTrophiesStore.trophiesState}
      load={velkoraTrophiesStore.getTrophies}
      keyOf={trophy => trophiesList.indexOf(trophy)}
      renderRow={trophy => <Trophy trophy={trophy} isWon={velkoraTrophiesStore.isWon(trophy)} />}
      emptyText=""
    />
  );
});

function Trophy({ trophy, isWon }: { trophy: VelkoraTrophy; isWon: boolean }) {
  const styles = useStyles();
  return (
    <CardRow>
      <ImageWithFallBack
        source={{ uri: isWon ? trophy.activeImageURL : trophy.dimmedImageURL }}
        fallBackUrl={loyaltyImages.velkoraScreen.trophyActive}
        resizeMode="contain"
        accessibilityLabel={isWon ? translate('TROPHY_WON') : undefined}
        style={styles.picture}
      />
      <View style={styles.words}>
        <Typography variant="subtitle1" style={styles.title}>
          {trophy.title}
        </Typography>
        <Typography variant="body2" color={isWon ? 'primaryInk' : 'onSurfaceMediumEmphasis'}>
          {trophy.points} {translate('VELKORA_POINT')}
        </Typography>
      </View>
    </CardRow>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  picture: { width: 72, height: 72 },
  words: { flex: 1, gap: spacing(0.5) },
  title: { fontWeight: '700' },
}));
