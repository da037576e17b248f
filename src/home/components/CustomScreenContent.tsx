import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';

import { useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';

import type { WidgetInstance } from '../customScreen';
import { customScreens, Status } from '../stores/CustomScreensStore';
import { CustomScreenGrid, CustomScreenGridSkeleton } from './CustomScreenGrid';

interface CustomScreenContentProps {
  widgetInstances?: WidgetInstance[];
  /** Shows the skeleton in place of the widgets. */
  isLoading: boolean;
  SkeletonComponent?: ComponentType;
  onRefresh(): unknown;
}

/** The body of a screen that the server lays out. */
export const CustomScreenContent = observer(function CustomScreenContent({
  widgetInstances,
  isLoading,
  SkeletonComponent = CustomScreenGridSkeleton,
  onRefresh,
}: CustomScreenContentProps) {
  const { palette } = useTheme();
  if (isLoading) return <SkeletonComponent />;
  return (
    <CustomScreenGrid
      widgetInstances={widgetInstances ?? []}
      onRefresh={
        <RefreshControl
          refreshing={!widgetInstances && customScreens.requestStatus === Status.LOADING}
          onRefresh={() => void onRefresh()}
          tintColor={palette.primary.value}
          colors={[palette.primary.value]}
          progressBackgroundColor={palette.secondary.value}
          progressViewOffset={20}
        />
      }
    />
  );
});
