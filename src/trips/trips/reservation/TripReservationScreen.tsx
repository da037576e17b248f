import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { useScreenBackButton } from '@/ui/hooks';
import StepIndicator from '@/ui/stepIndicator';

import { ImagesSwiper } from '../../ImagesSwiper';
import { tripReserve } from '../../TripReserve';
import type { Trip } from '../../types';
import { picturesOf, titleOf } from '../../words';
import { CountStep } from './CountStep';
import { TravellersStep } from './TravellersStep';

/** Books a trip in two steps: how many come along, then who they are and what they take. */
export const TripReservationScreen = observer(function TripReservationScreen({
  trip,
}: {
  trip: Trip;
}) {
  const styles = useStyles();
  const { form } = tripReserve;
  useEffect(() => form.leave, [form]);

  const goBack = useCallback(() => {
    if (form.step === 0) navigationStore.resetTo('travelMain');
    form.toCounts();
    return true;
  }, [form]);
  useScreenBackButton(goBack);

  return (
    <KeyboardAwareScroll key={form.step} extraHeight={24} contentContainerStyle={styles.content}>
      <ImagesSwiper title={titleOf(trip)} pictures={picturesOf(trip)} pressBack={goBack} />
      <StepIndicator stepCount={2} currentPosition={form.step} />
      <View style={styles.step}>{form.step === 0 ? <CountStep /> : <TravellersStep />}</View>
    </KeyboardAwareScroll>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(5) },
  step: { gap: spacing(2), paddingHorizontal: spacing(2) },
}));
