import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';

import { PageNotice } from '../../PageNotice';

export const NoEvaluation = () => (
  <PageNotice
    image={academiesImages.sports.invalidAge}
    text={translate('SRS_PLAYER_NO_EVALUATIONS')}
  />
);
