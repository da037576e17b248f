import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Spinner, Typography } from '@/core/theme';

interface BackendResourceWrapperProps {
  state: LoadingState;
  /** In place of the spinner. */
  loadingNode?: ReactNode;
  /** In place of the general error text. */
  errorNode?: ReactNode;
  children?: ReactNode;
}

/** Shows the children once the operation behind them has succeeded, and until then how it goes. */
export function BackendResourceWrapper({
  state,
  loadingNode,
  errorNode,
  children,
}: BackendResourceWrapperProps) {
  switch (state) {
    case LoadingState.LOADING:
      return (
        loadingNode ?? (
          <View style={styles.centred}>
            <Spinner />
          </View>
        )
      );
    case LoadingState.ERROR:
      return (
        errorNode ?? (
          <View style={styles.centred}>
            <Typography variant="subtitle1" color="error" textAlign="center">
              {translate('ERROR')}
            </Typography>
          </View>
        )
      );
    case LoadingState.SUCCESS:
      return children;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  centred: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
});
