import type { ReactNode } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { RatingHeader } from './RatingHeader';

interface RatingPageProps<T> {
  isLoading: boolean;
  record: T | undefined;
  onLeave(): void;
  children(record: T): ReactNode;
}

/** A page about what a code has loaded; opened by itself, it has nothing to show. */
export function RatingPage<T>({ isLoading, record, onLeave, children }: RatingPageProps<T>) {
  const styles = useStyles();
  const header = <RatingHeader onPress={onLeave} />;
  if (record && !isLoading) {
    return (
      <ScreenContainerWithHeader noPadding headerRender={header} containerStyles={styles.content}>
        {children(record)}
      </ScreenContainerWithHeader>
    );
  }
  return (
    <View style={styles.page}>
      {header}
      <View style={styles.middle}>
        <ComponentWithLoading isLoading={isLoading}>
          <Typography accessibilityRole="alert" textAlign="center">
            {translate('ERROR')}
          </Typography>
        </ComponentWithLoading>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, backgroundColor: palette.others.background },
  content: { flexGrow: 1, gap: spacing(2), padding: spacing(2), paddingBottom: spacing(3) },
  middle: { flex: 1, justifyContent: 'center', padding: spacing(4) },
}));
