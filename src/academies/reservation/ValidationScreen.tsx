import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, type ExtendedSVG } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../LoadedPart';
import { PageNotice } from '../PageNotice';

export interface ValidationScreenProps {
  image: ComponentProps<typeof ExtendedSVG>['svgFile'];
  title: string;
  description: string;
  addButtonTitle: string;
  backButtonTitle: string;
  /** Moves on by itself. */
  addButtonPress(): unknown;
  /** In place of going back. */
  backButtonPress?(): unknown;
}

/** A question with two answers, as the opening screen puts it. */
export default function ValidationScreen() {
  const styles = useStyles();
  const { screenProps } = useRouteParams('validationScreen');
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<Header title={translate('ACADEMY_RESERVATION')} />}
    >
      {typeof screenProps === 'object' ? (
        <PageNotice
          image={screenProps.image}
          title={screenProps.title}
          text={screenProps.description}
        >
          <View style={styles.answers}>
            <Button
              variant="outlined"
              style={styles.answer}
              onPress={screenProps.backButtonPress ?? navigationStore.back}
            >
              {screenProps.backButtonTitle}
            </Button>
            <Button style={styles.answer} onPress={screenProps.addButtonPress}>
              {screenProps.addButtonTitle}
            </Button>
          </View>
        </PageNotice>
      ) : (
        <LoadedPart state={LoadingState.ERROR} />
      )}
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  answers: { width: '100%', flexDirection: 'row', gap: spacing(2) },
  answer: { flex: 1, minWidth: 0 },
}));
