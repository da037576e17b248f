import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { createStyles, Heading } from '@/core/theme';
import { HtmlView } from '@/ui/HtmlView';
import { RecordPage } from '@/ui/pages/RecordPage';

import { PointsShield } from './PointsShield';
import { velkoraFeaturedStore } from './VelkoraFeaturedStore';

/** One way to earn points, in full. */
export default observer(function VelkoraFeaturedDetails() {
  const styles = useStyles();
  const { id } = useRouteParams('velkoraFeaturedDetails');
  return (
    <RecordPage
      isKeptFresh
      id={id}
      record={velkoraFeaturedStore.velkoraFeaturedComponent}
      idOf={item => item.velkoraFeaturedId}
      load={velkoraFeaturedStore.getVelkoraFeaturedComponentById}
    >
      {({ points, title, description }) => (
        <ScrollView contentContainerStyle={styles.page}>
          <PointsShield points={points} size={160} />
          <Heading>{title}</Heading>
          <HtmlView html={description} />
        </ScrollView>
      )}
    </RecordPage>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  page: { alignItems: 'center', gap: spacing(2), padding: spacing(3) },
}));
