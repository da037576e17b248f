import { TouchableOpacity } from 'react-native';

import { feedbackImages } from '@/assets/feedback';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import Header from '@/ui/pages/Header';

interface SurveyHeaderProps {
  /** Leads to the question before, where there is one. */
  onPrevious?(): void;
}

/** A cross at the right in every language, and at the left the way to the question before. */
export function SurveyHeader({ onPrevious }: SurveyHeaderProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <Header
      isHeaderExit
      styles={styles.row}
      customContentStyle={styles.exit}
      customRightButton={
        onPrevious && (
          <TouchableOpacity accessibilityRole="button" style={styles.previous} onPress={onPrevious}>
            <ExtendedSVG
              svgFile={feedbackImages.survey.headerArrow}
              color={palette.others.onSurface}
              width={20}
              height={20}
              style={styles.arrow}
            />
            <Typography variant="body2">{translate('SURVEY_PREVIOUS_QUESTION')}</Typography>
          </TouchableOpacity>
        )
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: isRTL ? 'row' : 'row-reverse' },
  exit: { justifyContent: isRTL ? 'flex-start' : 'flex-end' },
  previous: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: isRTL ? 'flex-end' : 'flex-start',
    gap: spacing(0.5),
    minHeight: spacing(5),
    paddingHorizontal: spacing(1),
  },
  arrow: { transform: [{ scaleX: isRTL ? -1 : 1 }] },
}));
