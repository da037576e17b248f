import { observer } from 'mobx-react-lite';
import { useState, type ComponentType } from 'react';

import { useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import { NotLoaded } from '@/ui/pages/NotLoaded';

import type { WidgetInstance } from './customScreen';
import { CustomScreenGrid, CustomScreenGridSkeleton } from './CustomScreenGrid';

interface CustomScreenContentProps {
  widgetInstances?: WidgetInstance[];
  /** Shows the skeleton in place of the widgets. */
  isLoading: boolean;
  /** Offers another try where there is nothing to show. */
  hasFailed?: boolean;
  SkeletonComponent?: ComponentType;
  /** Its work shows until it has ended; it never rejects. */
  onRefresh(): unknown;
}

/** The body of a screen that the server lays out. */
export const CustomScreenContent = observer(function CustomScreenContent({
  widgetInstances = [],
  isLoading,
  hasFailed = false,
  SkeletonComponent = CustomScreenGridSkeleton,
  onRefresh,
}: CustomScreenContentProps) {
  const { palette } = useTheme();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const refresh = async () => {
    setIsRefreshing(true);
    await onRefresh();
    setIsRefreshing(false);
  };
  if (isLoading) return <SkeletonComponent />;
  if (hasFailed && widgetInstances.length === 0) return <NotLoaded load={onRefresh} />;
  return (
    <CustomScreenGrid
      widgetInstances={widgetInstances}
      onRefresh={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => void refresh()}
          tintColor={palette.primary.value}
          colors={[palette.primary.value]}
          progressBackgroundColor={palette.secondary.value}
          progressViewOffset={20}
        />
      }
    />
  );
});
