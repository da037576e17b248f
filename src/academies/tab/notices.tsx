import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';

import { PageNotice } from '../PageNotice';

const { noPickedplayer, backgroundSport } = academiesImages.sports;

/** Asks to choose one of several players. */
export const SelectedPlayerComponent = () => (
  <PageNotice image={noPickedplayer} text={translate('SPORT_RESERVATION_CHOOSE_PLAYER')} />
);

/** Stands where a player's academies would be. */
export const NoAcademies = () => (
  <PageNotice
    image={backgroundSport}
    title={translate('SRS_PLAYER_NOACADEMIES_TITLE')}
    text={translate('SRS_PLAYER_NOACADEMIES_DESC')}
  >
    <Typography textAlign="center" color="onSurfaceMediumEmphasis">
      {translate('SRS_PLAYER_NOACADEMIES_DESC_TWO')}
    </Typography>
  </PageNotice>
);
