import { Analytics, ProcessInitiatedEvent } from '@/core/analytics';
import { supportChat } from '@/core/services';

/** Opens the customer-service chat; `source` is the screen that asks for it. */
export function handleChatWithCustomerService(source: string): void {
  void supportChat.current?.showConversations();
  Analytics.LogEventProcessInitiated(new ProcessInitiatedEvent('chat', { source }));
}
