import { useCallback } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';

import { srsStore } from '../SRSstore';
import { AcademySubscriptionForm } from './AcademySubscriptionForm';

/** Registers somebody of the family in an academy; this form asks who, where and what. */
export default function AddSportScreen() {
  const styles = useStyles();
  const leave = useCallback(() => {
    navigationStore.resetToTab(TABS.CLUBS);
    return true;
  }, []);
  useScreenBackButton(leave, false);

  return (
    <View style={styles.screen}>
      <Header title={translate('ADD_SPORTS_HEADER_TITLE')} onPress={leave} />
      <KeyboardAwareScroll contentContainerStyle={styles.content}>
        <AcademySubscriptionForm
          branchSelect={srsStore.choices.branchSelect}
          getFormAcadmies={srsStore.choices.getFormAcadmies}
          validateSportsRegistration={srsStore.registration.validateSportsRegistration}
        />
      </KeyboardAwareScroll>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { flexGrow: 1, padding: spacing(1) },
}));
