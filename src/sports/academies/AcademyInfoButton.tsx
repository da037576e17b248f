import { TouchableOpacity } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';

import { InfoSvgComponent } from '../drawings';
import type { SrsAcademy } from '../records';
import { openAcademyDetails } from './openAcademyDetails';

/** Leads to the academy's own page, for everybody. */
export function AcademyInfoButton({ academy }: { academy: Pick<SrsAcademy, 'sportGroupId'> }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('NEW_SRS_ABOUT_ACADEMY')}
      hitSlop={10}
      style={styles.infoButton}
      onPress={() => void openAcademyDetails(academy.sportGroupId)}
    >
      <InfoSvgComponent color={palette.others.onSurface} />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette }) => ({
  infoButton: {
    padding: 3,
    borderRadius: 14,
    backgroundColor: `${palette.others.background}99`,
  },
}));
