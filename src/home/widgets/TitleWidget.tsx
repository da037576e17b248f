import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { FullRowSkeleton } from './TabWidget';

function Title({ widgetParams: { title } }: WidgetProps) {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      <Typography accessibilityRole="header" variant="subtitle2" style={styles.title}>
        {title}
      </Typography>
    </View>
  );
}

/** The title of what stands below it. */
export const TitleWidget = baseUIComponent(Title, FullRowSkeleton);

const useStyles = createStyles(({ spacing }) => ({
  cell: {
    flex: 1,
    overflow: 'hidden',
    justifyContent: 'center',
    marginTop: spacing(2),
    marginHorizontal: spacing(1),
  },
  title: { fontWeight: '700' },
}));
