import { observer } from 'mobx-react-lite';

import { memberStore } from '@/account/member/MemberStore';
import { ScreenNames } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { ListPage } from '@/ui/pages/ListPage';

import { academyStore, type MasterDataAcademy } from '../AcademyStore';
import { IDOrigin } from '../SRSstore';
import { MasterDataAcademyComponent } from './MasterDataAcademyComponent';

/** Everything that the clubs teach. */
const AcademiesListScreen = observer(function AcademiesListScreen() {
  const { isLoggedIn } = memberStore;
  return (
    <ListPage
      title={translate('SRS_SPORTS_TITLE')}
      rows={academyStore.academies}
      state={academyStore.academiesState}
      load={academyStore.getAcademies}
      keyOf={({ academyId }) => academyId}
      renderRow={academy => (
        <MasterDataAcademyComponent
          academy={academy}
          onPress={openAcademy}
          isLoggedIn={isLoggedIn}
          sourceScreen={ScreenNames.ACADEMIES_List_Screen}
        />
      )}
      emptyText=""
    />
  );
});

export default AcademiesListScreen;

function openAcademy(academy: MasterDataAcademy): void {
  academyStore.setCurrentAcademy({
    academyId: academy.sportGroupId,
    dataSource: IDOrigin.TVK,
    isSubscribedTo: false,
  });
  navigationStore.navigateTo('academyDetailsNew', { selectedAcademy: academy });
}
