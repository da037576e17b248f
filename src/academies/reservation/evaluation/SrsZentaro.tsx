import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { StyleConstants, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../../LoadedPart';
import { ReservationImageHeader } from '../ReservationImageHeader';
import { periodName } from './evaluationWords';
import { FactorSwiper } from './FactorSwiper';
import { NoEvaluation } from './NoEvaluation';
import { zentaroEvaluationStore } from './ZentaroEvaluationStore';

/** The skills of the evaluation that the page before has loaded. */
export default observer(function SrsZentaro() {
  const { academy, skillIndex } = useRouteParams('SrsZentaro');
  const { evaluationData, isLoading } = zentaroEvaluationStore;
  const evaluation = evaluationData?.data;
  const isOpenable = typeof academy === 'object' && isLoading !== LoadingState.IDLE;
  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header title={translate('ZENTARO')} />}>
      <LoadedPart state={isOpenable ? isLoading : LoadingState.ERROR}>
        <ReservationImageHeader address={academy?.academyImage} name={evaluation?.member?.name}>
          {evaluation && (
            <Typography variant="subtitle2Bold" style={{ color: StyleConstants.white }}>
              {`${periodName(evaluation)} - ${evaluation.year?.year ?? ''}`}
            </Typography>
          )}
        </ReservationImageHeader>
        {evaluation ? (
          <FactorSwiper factors={evaluation.evaluationSkills ?? []} start={Number(skillIndex)} />
        ) : (
          <NoEvaluation />
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});
