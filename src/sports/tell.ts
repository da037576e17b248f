import { NotificationBannerTypes, notificationBannerStore } from '@/core/banner';
import { showPlainFailure } from '@/core/failure';
import { translate } from '@/core/texts';

/** This server's own words are for its log. */
export const tellFailure = (failure: unknown): void =>
  showPlainFailure(failure, 'SOMETHING_WENT_WRONG');

/** More can't be chosen. */
export const tellMaximum = (most: number): void =>
  notificationBannerStore.push({
    type: NotificationBannerTypes.INFO,
    text: `${translate('NEW_SRS_MAX_SELECTION_IS')} ${most}`,
  });
