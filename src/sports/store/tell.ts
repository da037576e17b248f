import { NotificationBannerTypes, notificationBannerStore, showError } from '@/core/banner';
import { translate } from '@/core/texts';

export const tellFailure = (): void => showError(translate('SOMETHING_WENT_WRONG'));

/** More can't be chosen. */
export const tellMaximum = (most: number): void =>
  notificationBannerStore.push({
    type: NotificationBannerTypes.INFO,
    text: `${translate('NEW_SRS_MAX_SELECTION_IS')} ${most}`,
  });
