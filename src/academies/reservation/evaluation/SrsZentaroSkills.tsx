import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../../LoadedPart';
import { ReservationImageHeader } from '../ReservationImageHeader';
import { usePageLoad } from '../usePageLoad';
import { EvaluationResults } from './EvaluationResults';
import type { PublishedEvaluation } from './evaluationTypes';
import { NoEvaluation } from './NoEvaluation';
import { PeriodPicker } from './PeriodPicker';
import { zentaroEvaluationStore as store } from './ZentaroEvaluationStore';

/** How a player does in an academy, period by period. */
export default observer(function SrsZentaroSkills() {
  const styles = useStyles();
  const { academy, membershipId } = useRouteParams('SrsZentaroSkills');
  const { evaluationData, isLoading, isStateLoading } = store;
  const { state, retry } = usePageLoad({
    needs: [membershipId, academy?.academyId],
    load: () => store.getSportsEvaluations(membershipId, academy.academyId),
    state: isLoading,
  });
  const evaluation = evaluationData?.data;

  const choose = async ({ evaluationId }: PublishedEvaluation) => {
    await store.getSportsEvaluationsById(membershipId, academy.academyId, evaluationId);
    return store.evaluationData !== evaluationData;
  };

  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header title={translate('ZENTARO')} />}>
      <LoadedPart state={state} retry={retry}>
        <ReservationImageHeader address={academy?.academyImage} name={evaluation?.member?.name}>
          {evaluation && <PeriodPicker evaluation={evaluation} onChoose={choose} />}
        </ReservationImageHeader>
        {isStateLoading ? (
          <View style={styles.waiting}>
            <LoadedPart state={LoadingState.LOADING} />
          </View>
        ) : evaluation ? (
          <EvaluationResults
            evaluation={evaluation}
            onOpen={skillIndex => navigationStore.navigateTo('SrsZentaro', { academy, skillIndex })}
          />
        ) : (
          <NoEvaluation />
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  waiting: { height: spacing(30) },
}));
