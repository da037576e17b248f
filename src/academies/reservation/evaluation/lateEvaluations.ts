import { observable } from 'mobx';

import { loadWithRetry } from '@/core/lazyCode';
import type { SkillsEvaluation } from '@/core/services';

const store = observable.box<SkillsEvaluation>(undefined, { deep: false });

/** The evaluations as other areas see them; the store behind comes when somebody asks. */
export const lateEvaluations: SkillsEvaluation = {
  get isEvaluationDataViewed() {
    return store.get()?.isEvaluationDataViewed ?? true;
  },
  async getSportsEvaluationsViewed(memberId, academyId) {
    const loaded = await loadWithRetry(() => import('./ZentaroEvaluationStore'));
    store.set(loaded.zentaroEvaluationStore);
    await loaded.zentaroEvaluationStore.getSportsEvaluationsViewed(memberId, academyId);
  },
  resetSportEvaluationViewedState() {
    store.get()?.resetSportEvaluationViewedState();
  },
};
