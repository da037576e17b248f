import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';

import { dispatchCode } from './dispatch';
import { RatingHeader } from './RatingHeader';

interface Params {
  id?: number | string;
  fromDeepLink?: boolean;
}

/** Leads on to what a scanned code stands for. */
export default function RedirectScannedQRScreen() {
  const styles = useStyles();
  const params = useRoute().params as Params | undefined;
  const dispatched = useRef<Params>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!params?.id) {
        navigationStore.resetTo('main');
        return;
      }
      // Each link brings parameters of its own; with the same ones somebody has come back.
      if (dispatched.current === params) {
        navigationStore.leave();
        return;
      }
      dispatched.current = params;
      let isWanted = true;
      void dispatchCode(String(params.id), () => isWanted, params.fromDeepLink);
      return () => {
        isWanted = false;
      };
    }, [params]),
  );

  return (
    <View style={styles.page}>
      <RatingHeader />
      <View style={styles.page}>
        <ComponentWithLoading isLoading />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.others.background },
}));
