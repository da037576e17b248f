import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading } from '@/core/theme';

import { PageNotice } from '../PageNotice';
import { academyReservationStore } from './AcademyReservationStore';
import type { ReservationValidity } from './PlayerReservationsStore';
import { ReservationStatus } from './reservationStatus';
import { TrainingInfo } from './TrainingInfo';
import type { TrainingSession } from './types';

const { sports } = academiesImages;

/** What an academy has for a player: a way to book, the trainings, or the reason for neither. */
export function ScheduleScreen({ validity }: { validity: ReservationValidity }) {
  const { isValid, reason, details } = validity;
  const player = details?.memberRegistration?.memberName ?? '';
  const academy = details?.academy?.name ?? '';

  if (isValid) {
    return (
      <PageNotice
        image={sports.bellSuccess}
        title={`${player} ${translate('SRS_ACCEPTED_HEADER')} ${academy}`}
        text={`${player} ${translate('SRS_ACCEPTED_BODY')} ${academy}`}
      >
        <Button size="block" onPress={() => startBooking(validity)}>
          {translate('SRS_ACCEPTED_BUTTON')}
        </Button>
      </PageNotice>
    );
  }
  switch (reason) {
    case ReservationStatus.REGISTRATION_REJECTED:
      return (
        <PageNotice
          image={sports.failedEmoji}
          title={`${player} ${translate('SRS_REJECTED_HEADER')} ${academy}`}
          text={`${translate('SRS_REJECTED_BODY')} ${player}`}
        />
      );
    case ReservationStatus.REGISTRATION_NOT_APPROVED:
      return (
        <PageNotice
          image={sports.waitingforConfiramtion}
          title={translate('SRS_PENDING_CONFIRMATION_HEADER')}
          text={translate('SRS_PENDING_CONFIRMATION_BODY')}
        />
      );
    case ReservationStatus.NO_EVALUATION_TEST:
      return (
        <PageNotice
          image={sports.waitingforConfiramtion}
          title={translate('SRS_NO_EVALUATION_TEST_HEADER')}
          text={translate('SRS_NO_EVALUATION_TEST_BODY')}
        />
      );
  }

  const isOutOfSeason = reason === ReservationStatus.INVALID_RESERVATION_PERIOD;
  if (details?.hasSchedule) {
    const isReserved = isOutOfSeason || reason === ReservationStatus.ALREADY_RESERVED;
    return isReserved && <Trainings sessions={details.trainingSchedule?.sessions} />;
  }
  return (
    <PageNotice
      image={sports.triangleSrsError}
      title={translate(isOutOfSeason ? 'SRS_INVALID_PERIOD_HEADER' : 'SRS_NO_SESSIONS_HEADER')}
      text={translate(isOutOfSeason ? 'SRS_INVALID_PERIOD_BODY' : 'SRS_NO_SESSIONS_BODY')}
    >
      <Button size="block" onPress={navigationStore.back}>
        {translate('OK')}
      </Button>
    </PageNotice>
  );
}

function startBooking(reservationInfo: ReservationValidity): void {
  academyReservationStore.cleanUp();
  navigationStore.navigateTo('AcademyReservationForm', { reservationInfo });
}

function Trainings({ sessions = [] }: { sessions?: TrainingSession[] }) {
  const styles = useStyles();
  return (
    <View style={styles.trainings}>
      <Heading textAlign="start">{translate('SCHEDULE')}</Heading>
      {sessions.map((session, index) => (
        <TrainingInfo key={index} {...session} />
      ))}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  trainings: { gap: spacing(1.5), padding: spacing(2) },
}));
