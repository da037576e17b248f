import type { StyleProp, ViewStyle } from 'react-native';

import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

/** Leads to the form that registers somebody of the family in an academy. */
export function AddSportButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const hasScreen = useHasScreen();
  if (!hasScreen('AddSportScreen')) return null;
  return (
    <Button style={style} onPress={() => navigationStore.openRoute('AddSportScreen')}>
      {translate('ADD_SPORT')}
    </Button>
  );
}
