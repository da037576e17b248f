import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { widgetsOf } from './customScreen';
import { CustomScreenContent } from './CustomScreenContent';
import { customScreens, Status } from './CustomScreensStore';
import { HomeScreenMemberSkeleton } from './skeletons';
import { useFetchStatus } from './useFetchStatus';

/** A page that the server lays out, fetched each time it is opened. */
export const FetchedScreen = observer(function FetchedScreen({ name }: { name: string }) {
  const [status, follow] = useFetchStatus();

  useEffect(() => {
    void follow(customScreens.getCustomScreen(name));
  }, [name, follow]);

  return (
    <CustomScreenContent
      widgetInstances={widgetsOf(customScreens.customScreen)}
      isLoading={status === Status.LOADING}
      hasFailed={status === Status.ERROR}
      SkeletonComponent={HomeScreenMemberSkeleton}
      onRefresh={() => follow(customScreens.getCustomScreen(name))}
    />
  );
});
