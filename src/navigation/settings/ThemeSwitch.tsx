import { observer } from 'mobx-react-lite';
import { Switch } from 'react-native';

import { translate } from '@/core/texts';
import { MODES, useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

/** On for the dark theme; the choice shows at once and holds from then on. */
export const ThemeSwitch = observer(function ThemeSwitch() {
  const { palette } = useTheme();
  const isDark = uiStore.mode === MODES.DEFAULT;
  const track = { false: palette.others.surfaceDisabled, true: palette.primary.value };
  // The browser's switch has a colour of its own for when it is on.
  const browserOnly = { activeThumbColor: palette.common.white };
  return (
    <Switch
      {...browserOnly}
      accessibilityLabel={translate('DARK_MODE')}
      value={isDark}
      thumbColor={palette.common.white}
      trackColor={track}
      ios_backgroundColor={track.false}
      onValueChange={on => uiStore.setMode(on ? MODES.DEFAULT : MODES.LIGHT)}
    />
  );
});
