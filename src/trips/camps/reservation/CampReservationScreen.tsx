import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { useScreenBackButton } from '@/ui/hooks';
import StepIndicator from '@/ui/stepIndicator';

import { ImagesSwiper } from '../../ImagesSwiper';
import { tripReserve } from '../../TripReserve';
import type { Camp } from '../campTypes';
import { campPictures, campTitle } from '../words';
import { Booking } from './Booking';
import { CampCountStep } from './CampCountStep';
import { CampersStep } from './CampersStep';
import { ContactStep } from './ContactStep';

/** Books a camp: how many come, whom to call in an emergency where the camp asks for it, and who comes. */
export const CampReservationScreen = observer(function CampReservationScreen({
  tripDetails,
}: {
  tripDetails: Camp;
}) {
  const styles = useStyles();
  const [booking] = useState(() => new Booking(tripDetails));
  const { campusItem } = tripReserve.openedCamp;

  useEffect(() => {
    void tripReserve.camps.getMissingChoices();
    booking.isLeft = false;
    return () => {
      booking.isLeft = true;
    };
  }, [booking]);

  const goBack = useCallback(() => {
    if (!booking.goBack()) navigationStore.resetTo('campusMain');
    return true;
  }, [booking]);
  useScreenBackButton(goBack);

  const Step = booking.isAtCampers ? CampersStep : booking.step === 0 ? CampCountStep : ContactStep;
  return (
    <KeyboardAwareScroll key={booking.step} extraHeight={24} contentContainerStyle={styles.content}>
      <ImagesSwiper
        title={campTitle(campusItem ?? tripDetails)}
        pictures={campPictures(campusItem ?? tripDetails)}
        pressBack={goBack}
      />
      <StepIndicator stepCount={booking.stepCount} currentPosition={booking.step} />
      <View style={styles.step}>
        <Step booking={booking} />
      </View>
    </KeyboardAwareScroll>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(5) },
  step: { gap: spacing(2), paddingHorizontal: spacing(2) },
}));
