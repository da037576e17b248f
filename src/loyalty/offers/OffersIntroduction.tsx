import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';

interface OffersIntroductionProps {
  /** The keys of the texts. */
  title: string;
  text: string;
}

/** Stands above the offers that are still to be used. */
export function OffersIntroduction({ title, text }: OffersIntroductionProps) {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <Heading textAlign="start">{translate(title)}</Heading>
      <Typography variant="body2" color="onSurfaceMediumEmphasis">
        {translate(text)}
      </Typography>
      <Typography accessibilityRole="header" variant="subtitle1" style={styles.heading}>
        {translate('OFFERS')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  words: { gap: spacing(1) },
  heading: { marginTop: spacing(2), fontWeight: '700' },
}));
