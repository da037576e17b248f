import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';

import { LoadedPart } from '../LoadedPart';
import { academyReservationStore } from './AcademyReservationStore';
import { ReservationData } from './ReservationData';
import { StepPage, StepTitle } from './StepPage';

/** The second step of a booking: the terms of the chosen group, to be confirmed. */
export default observer(function AcademyReservationDetailsScreen() {
  const styles = useStyles();
  const { data, academyId, memberId, groupID } = useRouteParams('academyReservationDetailsScreen');
  const isComplete = typeof data === 'object' && academyId && memberId && groupID;
  return (
    <StepPage position={1} title={translate('ACADEMY_RESERVATION_FORM')}>
      {isComplete ? (
        <>
          <StepTitle>{translate('RESERVATION_DETAILS')}</StepTitle>
          <ReservationData
            data={{
              [translate('SPORT')]: data.AcademyName,
              [translate('LEVEL')]: data.AcademyLevelName,
              [translate('DURATION')]: translate('MONTHS', {
                count: data.ReservationPeriod,
              }),
              [translate('START_DATE')]: data.StartDate,
              [translate('RESERVATION_VALUE')]: data.Amount,
              [translate('SPORT_RESERVATION_DUE_DATE')]: data.SecondReminderDateStr,
            }}
          />
          <View style={styles.answers}>
            <Button
              style={styles.answer}
              isLoading={academyReservationStore.getAcademyDetailsDataLoading}
              onPress={() =>
                academyReservationStore.createAcademyReservation(
                  academyId,
                  memberId,
                  groupID,
                  data.SecondReminderDateStr,
                )
              }
            >
              {translate('CONFIRM')}
            </Button>
            <Button variant="outlined" style={styles.answer} onPress={navigationStore.back}>
              {translate('CANCEL')}
            </Button>
          </View>
        </>
      ) : (
        <LoadedPart state={LoadingState.ERROR} />
      )}
    </StepPage>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  answers: { flexDirection: 'row', gap: spacing(2), marginTop: spacing(1) },
  answer: { flex: 1, minWidth: 0 },
}));
