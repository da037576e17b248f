import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { createStyles } from '@/core/theme';

import { AcademiesList, SportsAction, SportViewUI } from './academies/AcademiesList';
import { Court } from './courts/Court';
import { Lockers } from './lockers/Lockers';
import { MedicalCheckupModal } from './MedicalCheckupModal';
import { SportRervationStore } from './SportRervationStore';
import { SrsHomeScreen } from './SrsHomeScreen';
import { SRSMainTabsHeader } from './SRSMainTabsHeader';
import { SrsTabsCard } from './SrsTabsCard';
import { useOpening } from './useOpening';
import { SRS_TYPE } from './vocabulary';

const { catalogue } = SportRervationStore;

/** The first screen of the sports tab. */
export default observer(function SrsAcademiesScreen() {
  const styles = useStyles();
  const { activeTab, academiesState, isSeenIntroVideo } = catalogue;
  const [cardsView, setCardsView] = useState(SportViewUI.ROWS);

  // Also while the film plays, so that the list is there when it ends.
  const isOpen = useOpening(catalogue.getAcademiesList, () => {});

  const setActiveTab = (tab: SRS_TYPE) => {
    if (tab === activeTab && academiesState !== LoadingState.ERROR) return;
    if (tab !== activeTab) catalogue.setActiveTab(tab);
    void catalogue.getAcademiesList();
  };

  if (!isOpen) return null;
  if (!isSeenIntroVideo) return <SrsHomeScreen />;
  return (
    <View style={styles.screen}>
      <SRSMainTabsHeader />
      <SrsTabsCard activeTab={activeTab} setActiveTab={setActiveTab} />
      {activeTab === SRS_TYPE.ACADEMIES && (
        <>
          <SportsAction
            cardsView={cardsView}
            onViewChanged={setCardsView}
            onSearchChanged={text => catalogue.filterAcadmies(text, activeTab)}
          />
          <AcademiesList cardsView={cardsView} />
        </>
      )}
      {activeTab === SRS_TYPE.COURT && <Court />}
      {activeTab === SRS_TYPE.LOCKERS && <Lockers />}
      <MedicalCheckupModal />
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
