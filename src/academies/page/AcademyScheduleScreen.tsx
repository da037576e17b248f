import { format } from 'date-fns/format';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

import { academyScheduleStore } from './AcademyScheduleStore';
import { ScheduleBlock } from './ScheduleBlock';

/** When the classes train whose schedule was loaded last. */
const AcademyScheduleScreen = observer(function AcademyScheduleScreen() {
  const styles = useStyles();
  const { trainingsSched, shownMonth, turnMonth } = academyScheduleStore;
  return (
    <ScreenContainerWithHeader headerRender={<Header />} containerStyles={styles.content} noPadding>
      {shownMonth && (
        <View style={styles.months}>
          <Turn label="PREVIOUS_MONTH" onPress={() => turnMonth(-1)} />
          <Typography variant="h6" accessibilityRole="header" aria-live="polite">
            {format(shownMonth, 'MMMM yyyy')}
          </Typography>
          <Turn label="NEXT_MONTH" isForward onPress={() => turnMonth(1)} />
        </View>
      )}
      {trainingsSched.map((entry, index) => (
        <ScheduleBlock key={index} {...entry} />
      ))}
      {shownMonth && trainingsSched.length === 0 && (
        <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.empty}>
          {translate('NO_TRAININGS_PLANNED')}
        </Typography>
      )}
    </ScreenContainerWithHeader>
  );
});

export default AcademyScheduleScreen;

interface TurnProps {
  label: string;
  isForward?: boolean;
  onPress(): Promise<void>;
}

/** An arrow towards the start of the line, or towards its end. */
function Turn({ label, isForward = false, onPress }: TurnProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacityExtended
      accessibilityLabel={translate(label)}
      styleArr={styles.turn}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={images.chevronLeftSvg}
        color={palette.others.onSurface}
        width={24}
        height={24}
        style={{ transform: [{ scaleX: isForward === isRTL ? 1 : -1 }] }}
      />
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingHorizontal: spacing(2), paddingBottom: spacing(3) },
  months: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  empty: { marginTop: spacing(6) },
}));
