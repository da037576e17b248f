import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { notificationBannerStore, NotificationBannerTypes } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Spinner, useTheme } from '@/core/theme';

interface WithLoadingStateProps {
  loadingState: LoadingState;
  showOnIdle?: boolean;
  showChildrenOnError?: boolean;
  children?: ReactNode;
}

/** Shows the children by the state of an operation, and an error banner each time it fails. */
export function WithLoadingState({
  loadingState,
  showOnIdle = false,
  showChildrenOnError = false,
  children,
}: WithLoadingStateProps) {
  const { palette } = useTheme();

  useEffect(() => {
    if (loadingState !== LoadingState.ERROR) return;
    const failure = {};
    const message = { type: NotificationBannerTypes.ERROR, text: translate('ERROR') };
    notificationBannerStore.push(message, failure, true);
    return () => notificationBannerStore.takeBack(failure);
  }, [loadingState]);

  switch (loadingState) {
    case LoadingState.IDLE:
      return showOnIdle ? children : null;
    case LoadingState.LOADING:
      return (
        <View style={{ alignItems: 'center', justifyContent: 'center' }}>
          <Spinner size="large" color={palette.primary.value} />
        </View>
      );
    case LoadingState.SUCCESS:
      return children;
    case LoadingState.ERROR:
      return showChildrenOnError ? children : null;
    default:
      throw new Error(`Unknown loading state: ${String(loadingState)}`);
  }
}
