import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { showInfo } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';

import { showConnectionError } from './connectionError';
import { showConversations } from './conversations';
import { customerServiceStore } from './CustomerServiceStore';

/** The chat service knows the topics of conversations by these names. */
const FRESHCHAT_TOPICS_TAGS = { SUGGEST_AN_IDEA: 'Ideas', INBOX: 'Inbox' } as const;

/**
 * Opens the conversations of a topic inside the working hours, and the notice outside them. It fails
 * whenever the chat doesn't open. Nothing opens for people who have gone on from where they asked.
 */
export async function checkCustomerServiceAvailability(
  tag?: string,
  isStillHere = navigationStore.rememberPlace(),
): Promise<void> {
  try {
    const isOpen = await customerServiceStore.isChatAvailableNow();
    if (isOpen && isStillHere()) {
      const topic = tag || FRESHCHAT_TOPICS_TAGS.INBOX;
      showConversations({ tags: [topic], filteredViewTitle: topic });
      return;
    }
  } catch (failure) {
    if (isStillHere()) showConnectionError();
    throw failure;
  }
  if (isStillHere()) showNotice();
  throw new Error('Customer service is closed, or nobody waits for it any more');
}

function showNotice(): void {
  Analytics.LogEventScreenViewed(
    new ScreenViewedEvent(ScreenNames.CUSTOMER_SERVICE_UNAVAILABLE_MODAL),
  );
  navigationStore.replaceOrCover('customerServiceUnavailable');
  if (navigationStore.currentRoute === 'customerServiceUnavailable') return;
  // Not every country has the notice.
  showInfo(translate('CUSTOMER_SERVICE_UNAVAILABLE_NOW'));
}
