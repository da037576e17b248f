import { translate } from '@/core/texts';

import type {
  SrsLevelGroup,
  SrsOptionDetail,
  SrsReservationInfo,
  SrsReservationOption,
} from '../records';

interface Form {
  reservationInfo: SrsReservationInfo;
  option: SrsReservationOption | undefined;
  chosenDetails: SrsOptionDetail[];
  chosenGroups: SrsLevelGroup[];
  chosenHours: unknown[];
  sessionsCount: number;
}

const isAbove = (count: number, most: number | undefined): most is number =>
  most !== undefined && count > most;
const isBelow = (count: number, least: number | undefined): least is number =>
  least !== undefined && count < least;

/** The first thing of which too many or too few were chosen, in words; what isn't chosen isn't counted. */
export function findFault(form: Form): string | undefined {
  const { option, sessionsCount } = form;
  const groups = form.chosenGroups.length;
  const hours = form.chosenHours.length;
  const details = form.chosenDetails.length;

  if (groups > 0) {
    // The first group's bounds are those of all.
    const [bounds] = form.reservationInfo.availableGroups ?? [];
    const { minSelectionCount: least, maxSelectionCount: most } = bounds ?? {};
    if (isAbove(groups, most)) return `${translate('GROUPS_SELECTION_ERROR_MAX')} ${most}`;
    if (isBelow(groups, least)) return `${translate('GROUPS_SELECTION_ERROR_MIN')} ${least}`;
  }
  if (hours > 0) {
    if (sessionsCount === 0) return translate('NO_HOURS_IN_PACKAGE');
    if (hours !== sessionsCount) return `${translate('SCHEDULE_SELECTION_ERROR')} ${sessionsCount}`;
  }
  if (details > 0) {
    const { minSelectionCount: least, maxSelectionCount: most } = option ?? {};
    if (isAbove(details, most)) return `${translate('OPTION_DETAILS_SELECTION_ERROR_MAX')} ${most}`;
    if (isBelow(details, least)) {
      return `${translate('OPTION_DETAILS_SELECTION_ERROR_MIN')} ${least}`;
    }
  }
  return undefined;
}
