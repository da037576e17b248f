import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { createStyles } from '@/core/theme';

import { AcademiesList, SportsAction, SportViewUI } from '../components/AcademiesList';
import { MedicalCheckupModal } from '../components/MedicalCheckupModal';
import { SRSMainTabsHeader } from '../components/SRSMainTabsHeader';
import { SrsHomeScreen } from '../components/SrsHomeScreen';
import { SrsTabsCard } from '../components/SrsTabsCard';
import { useOpening } from '../components/useOpening';
import { SportRervationStore } from '../store/SportRervationStore';
import { SRS_TYPE } from '../store/vocabulary';
import { Court } from './Court';
import { Lockers } from './Lockers';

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
