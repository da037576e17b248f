import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { createStyles, Spinner, useTheme } from '@/core/theme';
import { adsStore } from '@/home/ads/AdsStore';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { academyStore } from '../AcademyStore';
import { renderSportsAds } from '../cards/render';
import { AcademiesSubscriptionListView } from './AcademiesSubscriptionListView';
import { mapAcademySubscriptions } from './academyGroups';
import { AddSportButton } from './AddSportButton';
import { ProfileHeader } from './ProfileHeader';

/** The family's subscriptions, academy by academy. */
export const AcademySubscriptionScreen = observer(function AcademySubscriptionScreen() {
  const styles = useStyles();
  const { palette } = useTheme();

  useEffect(() => {
    adsStore.getSportsAds().catch(() => undefined);
  }, []);

  return (
    <ScreenContainerWithHeader
      headerRender={<ProfileHeader />}
      containerStyles={styles.content}
      noPadding
      shouldBlockContent
    >
      {renderSportsAds(adsStore.SportsAds)}
      {academyStore.isLoading ? (
        <Spinner size="large" color={palette.primary.value} style={styles.loading} />
      ) : (
        <>
          {mapAcademySubscriptions(academyStore.subScribedAcademies).map(group => (
            <AcademiesSubscriptionListView
              key={String(group.subscriptions[0].academyId)}
              {...group}
            />
          ))}
          <AddSportButton style={styles.add} />
        </>
      )}
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  loading: { flex: 1 },
  add: { alignSelf: 'center' },
}));
