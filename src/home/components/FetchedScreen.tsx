import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { widgetsOf } from '../customScreen';
import { customScreens, Status } from '../stores/CustomScreensStore';
import { CustomScreenContent } from './CustomScreenContent';
import { HomeScreenMemberSkeleton } from './skeletons';

/** A page that the server lays out, fetched each time it is opened. */
export const FetchedScreen = observer(function FetchedScreen({ name }: { name: string }) {
  const [hasStarted, setHasStarted] = useState(false);

  useEffect(() => {
    void customScreens.getCustomScreen(name);
    setHasStarted(true);
  }, [name]);

  return (
    <CustomScreenContent
      widgetInstances={widgetsOf(customScreens.customScreen)}
      isLoading={!hasStarted || customScreens.requestStatus === Status.LOADING}
      SkeletonComponent={HomeScreenMemberSkeleton}
      onRefresh={() => customScreens.getCustomScreen(name)}
    />
  );
});
