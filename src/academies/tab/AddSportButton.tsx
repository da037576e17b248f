import type { StyleProp, ViewStyle } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

/** Leads to the form that registers somebody of the family in an academy. */
export const AddSportButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Button style={style} onPress={() => navigationStore.navigateTo('AddSportScreen')}>
    {translate('ADD_SPORT')}
  </Button>
);
