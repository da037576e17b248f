import { ScrollView } from 'react-native';

import type { KeyboardAwareScrollProps } from './KeyboardAwareScroll';

/** Browsers bring the focused field into view themselves; the padding gives it room to move. */
export const KeyboardAwareScroll = ({ extraHeight = 0, ...scroll }: KeyboardAwareScrollProps) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    {...scroll}
    style={[{ scrollPaddingBottom: extraHeight } as object, scroll.style]}
  />
);
