import { config } from '@/core/config';
import { chatService } from '@/platform/chatService';
import { push } from '@/platform/push';

import { keepRestoreId } from './chatUser';

/** Prepares the chat service for the rest of the run; `onSign` tells that it is alive. */
export function startChatService(onSign?: () => void): void {
  chatService.init({
    appId: config.FRESH_CHAT_APP_ID,
    appKey: config.FRESH_CHAT_APP_KEY,
    server: config.FRESH_CHAT_SERVER,
  });
  chatService.onRestoreId(() => {
    onSign?.();
    void keepRestoreId();
  });
  push
    .watchAddress(chatService.setPushAddress)
    .catch(() => console.debug('Replies only show while the chat is open'));
}
