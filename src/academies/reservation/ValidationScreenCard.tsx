import { observer } from 'mobx-react-lite';

import { memberStore } from '@/account/member/MemberStore';
import { academiesImages } from '@/assets/academies';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../LoadedPart';
import { PageNotice } from '../PageNotice';
import { academyReservationStore } from './AcademyReservationStore';
import { usePageLoad } from './usePageLoad';

const { LOADING, SUCCESS } = LoadingState;

/** Tells where the member's card waits. */
export default observer(function ValidationScreenCard() {
  const userId = memberStore.user?.userId;
  const { cardBranch, isLoadingBranch, getBranchName } = academyReservationStore;
  const { state } = usePageLoad({
    needs: [userId],
    load: () => getBranchName(userId!),
    state: isLoadingBranch ? LOADING : SUCCESS,
  });
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<Header title={translate('ACADEMY_RESERVATION')} />}
    >
      <LoadedPart state={state}>
        <PageNotice
          image={academiesImages.sports.success}
          title={translate('CARD_IS_AVAILABLE', {
            branch: cardBranch,
          })}
        >
          <Button size="block" onPress={navigationStore.back}>
            {translate('CARD_BACK')}
          </Button>
        </PageNotice>
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});
