import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { showInfo } from '@/core/banner';
import { translate } from '@/core/texts';
import { Button, createStyles, Spinner, useTheme } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { TextField } from '@/ui/fields/TextField';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import { ImagesSwiper } from '../ImagesSwiper';
import { Section } from '../Section';
import { tripReserve } from '../TripReserve';
import type { Trip, TripRate } from '../types';
import { picturesOf, titleOf } from '../words';
import { RateRows } from './RateRows';

interface TripRatingProps {
  trip: Trip;
  pressBack(): void;
}

/** What the member thinks of a trip; it can be changed until the club publishes it. */
export const TripRatingScreen = observer(function TripRatingScreen({
  trip,
  pressBack,
}: TripRatingProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { mine } = tripReserve;
  /** Empty until the member's earlier rating is known. */
  const [rate, setRate] = useState<TripRate>();
  const { isPublished = false, rateId } = rate ?? {};

  const load = useCallback(async () => {
    await mine.getTripRateByMemberId(memberStore.membership_id, trip.tripId);
    setRate({ comment: '', ...mine.rates.get(String(trip.tripId)) });
  }, [mine, trip.tripId]);
  useEffect(() => void load(), [load]);

  const leave = useNewest(pressBack);
  useScreenBackButton(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
  );

  const save = async () => {
    if (!rate) return;
    const missing = rateId ? undefined : missingIn(rate);
    if (missing) return showInfo(translate(missing));
    const { totalRate, programRate, teamRate, priceRate, comment } = rate;
    const stars = { totalRate, programRate, teamRate, priceRate, comment };
    const request = { tripId: trip.tripId, ...stars, fileNumber: memberStore.membership_id };
    if (rateId) await mine.editTripRate({ rateId, ...request });
    else await mine.addRate(request);
    // Without its id the next press would add another rating. What is typed stays.
    const saved = mine.rates.get(String(trip.tripId));
    if (saved?.rateId) {
      setRate(typed => ({ ...typed, rateId: saved.rateId, isPublished: saved.isPublished }));
    }
  };

  return (
    <KeyboardAwareScroll extraHeight={24} contentContainerStyle={styles.content}>
      <ImagesSwiper title={titleOf(trip)} pictures={picturesOf(trip)} pressBack={pressBack} />
      {!rate ? (
        <Spinner color={palette.primary.value} style={styles.waiting} />
      ) : (
        <View style={styles.form}>
          <Section title={translate('TRIP_RATE')}>
            <RateRows
              rate={isPublished ? { ...rate, comment: '' } : rate}
              onChange={
                isPublished ? undefined : (field, value) => setRate({ ...rate, [field]: value })
              }
            />
          </Section>
          <TextField
            label={translate('YOUR_OPINION')}
            value={rate.comment ?? ''}
            editable={!isPublished}
            multiline
            onChangeText={comment => setRate({ ...rate, comment })}
          />
          {!(isPublished && rateId) && (
            <Button size="block" onPress={save}>
              {translate(rateId ? 'UPDATE_RATE' : 'RATE')}
            </Button>
          )}
        </View>
      )}
    </KeyboardAwareScroll>
  );
});

/** What a new rating still lacks, as the key of its text. */
function missingIn({ totalRate, programRate, teamRate, priceRate, comment }: TripRate) {
  if (!totalRate) return 'RATE_VALIDATION_MESSAGE';
  if (programRate == null) return 'PROGRAM_VALIDATION_MESSAGE';
  if (teamRate == null) return 'TEAM_VALIDATION_MESSAGE';
  if (priceRate == null) return 'PRICE_VALIDATION_MESSAGE';
  return comment ? undefined : 'OPINION_VALIDATION_MESSAGE';
}

const useStyles = createStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(5) },
  waiting: { marginTop: spacing(8) },
  form: { gap: spacing(2.5), padding: spacing(2) },
}));
