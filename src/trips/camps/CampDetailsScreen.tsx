import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { notificationBannerStore, showError, showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { inLanguage, translate } from '@/core/texts';
import { Button, createStyles, Spinner } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { ImagesSwiper } from '../ImagesSwiper';
import { tripReserve } from '../TripReserve';
import { Dates, HtmlSection, Prices } from '../TripSections';
import { useShown } from '../useShown';
import type { Camp } from './campTypes';
import { campPictures, campTitle } from './words';

interface CampDetailsProps {
  /** The camp whose card was pressed. */
  tripDetails: Camp;
  /** The camp is over. */
  previousTrips: boolean;
  pressBack(): void;
  pressReserve(): void;
}

/** One camp, with the way to reserve it. */
export const CampDetailsScreen = observer(function CampDetailsScreen({
  tripDetails: { campId },
  previousTrips,
  pressBack,
  pressReserve,
}: CampDetailsProps) {
  const styles = useStyles();
  const isShown = useShown();
  const { openedCamp } = tripReserve;
  const { campusItem: camp } = openedCamp;

  useEffect(() => {
    void openedCamp.getCampusById(campId);
    void settingsStore.getTavrosaSettings();
  }, [campId, openedCamp]);
  // What was said here isn't true of the next screen.
  useFocusEffect(useCallback(() => () => notificationBannerStore.shift(), []));
  const leave = useNewest(pressBack);
  useScreenBackButton(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
  );

  if (!camp) {
    return openedCamp.states.campusItem === LoadingState.ERROR ? (
      <LoadFailed onRetry={() => openedCamp.getCampusById(campId)} />
    ) : (
      <Spinner style={styles.waiting} />
    );
  }

  const prices = camp.price?.map(line => ({ ...line, travelerType: line.camperType }));
  const description = inLanguage(camp.campDescriptionEnglish, camp.campDescriptionArabic);
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <ImagesSwiper title={campTitle(camp)} pictures={campPictures(camp)} pressBack={pressBack} />
      <View style={styles.sections}>
        {!!camp.departureDate && !!camp.returnDate && <Dates {...camp} />}
        {previousTrips ? (
          <Button size="block" onPress={pressBack}>
            {translate('BACK_TO_PREVIOUS_CAMPS')}
          </Button>
        ) : (
          <>
            <Prices price={prices} />
            {!!description && (
              <HtmlSection title={translate('CAMP_DESCRIPTION')} html={description} />
            )}
            <Button size="block" onPress={() => reserve(isShown, pressReserve)}>
              {translate('RESERVE')}
            </Button>
          </>
        )}
      </View>
    </ScrollView>
  );
});

/** Opens the form, unless a reservation of the member's still waits for its payment. */
async function reserve(isShown: () => boolean, openForm: () => void): Promise<void> {
  const { camps, myCamps } = tripReserve;
  if (myCamps.pending) return showInfo(translate('RESERVATION_ALREADY_EXIST'));
  const isInFront = navigationStore.rememberPlace();
  // Without its lists the form would be filled in for nothing.
  await camps.getMissingChoices();
  if (!isShown() || !isInFront()) return;
  if (camps.hasChoices) openForm();
  else showError(translate('ERROR'));
}

const useStyles = createStyles(({ spacing }) => ({
  waiting: { marginTop: spacing(30) },
  content: { paddingBottom: spacing(5) },
  sections: { gap: spacing(2.5), padding: spacing(2) },
}));
