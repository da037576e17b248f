import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { Languages } from '@/core/enums';
import { useLanguage, useRouteParams } from '@/core/hooks';
import { termsAndConditionsStore } from '@/core/termsStore';
import { translate } from '@/core/texts';
import { createStyles, height, Spinner, width } from '@/core/theme';
import { HtmlView } from '@/ui/HtmlView';
import ErrorView from '@/ui/pages/ErrorView';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { TERMS_AND_CONDITIONS } from './termsAndConditions';

/** The app's own terms, or those of a feature when their file is named. */
export default function TermsAndConditions() {
  const styles = useStyles();
  const { language } = useLanguage();
  const { termsAndConditionsURL: path, fromETicketingList } = useRouteParams(
    'termsAndConditionsScreen',
  );
  return (
    <ScreenContainerWithHeader
      shouldBlockContent
      containerStyles={styles.content}
      headerRender={
        <Header title={translate('TERMS_AND_CONDITIONS')} fromEticketingList={fromETicketingList} />
      }
    >
      {path ? (
        <LoadedTerms path={path} />
      ) : (
        <HtmlView html={TERMS_AND_CONDITIONS[language === Languages.AR ? 'ar' : 'en']} />
      )}
    </ScreenContainerWithHeader>
  );
}

const LoadedTerms = observer(function LoadedTerms({ path }: { path: string }) {
  const styles = useStyles();
  const { isLoadingTermsAndConditions, termsAndConditionsError, termsAndConditions } =
    termsAndConditionsStore;
  useEffect(() => void termsAndConditionsStore.getTermsAndConditions(path), [path]);

  // Until the load has begun, the store still holds the document that was read before.
  if (isLoadingTermsAndConditions || termsAndConditionsStore.path !== path) {
    return (
      <View style={styles.centred}>
        <Spinner />
      </View>
    );
  }
  if (termsAndConditionsError) {
    return (
      <View style={styles.centred}>
        <ErrorView errorMessage={termsAndConditionsError} imageContainerStyle={styles.picture} />
      </View>
    );
  }
  return <HtmlView html={termsAndConditions} />;
});

const useStyles = createStyles(({ spacing }) => ({
  content: { flexGrow: 1, paddingHorizontal: spacing(1), paddingBottom: spacing(4) },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: width(250), height: height(250) },
}));
