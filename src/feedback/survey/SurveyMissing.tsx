import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import { NotLoaded } from '@/ui/pages/NotLoaded';

import { SurveyHeader } from './SurveyHeader';
import { surveyStore } from './SurveyStore';

/** In place of a survey that didn't come. */
export function SurveyMissing() {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <SurveyHeader />
      <NotLoaded load={surveyStore.getActiveSurvey} />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.others.background },
}));
