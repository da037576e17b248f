import { Analytics, ProcessInitiatedEvent } from '@/core/analytics';
import { Countries } from '@/core/enums';
import { supportChat } from '@/core/services';
import { translate } from '@/core/texts';
import { openLink } from '@/platform/openLink';

/** Dials the club's number in the country; `source` is the screen that asks for it. */
export function handleCallCustomerService(
  source: string,
  { country }: { country: Countries | undefined },
): void {
  const number = translate(
    country === Countries.EGYPT ? 'CUSTOMER_SERVICE_NUMBER' : 'CUSTOMER_SERVICE_NUMBER_KEN',
  );
  openLink(`tel:${number.replace(/\s/g, '')}`).catch(() => console.warn('The call failed'));
  Analytics.LogEventProcessInitiated(new ProcessInitiatedEvent('phone_call', { source }));
}

/** Opens the chat, at a topic if one is given; the chat itself says why it can't. */
export function handleChatWithCustomerService(source: string, tag?: string): void {
  supportChat.current?.showConversations(tag).catch(() => {});
  Analytics.LogEventProcessInitiated(new ProcessInitiatedEvent('chat', { source }));
}
