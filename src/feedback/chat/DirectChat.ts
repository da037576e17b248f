import { memberStore } from '@/account/member/MemberStore';
import type { SupportChat } from '@/core/services';
import { chatService } from '@/platform/chatService';

import { checkCustomerServiceAvailability } from './availability';
import { chatUserOf, commonProperties, identify } from './chatUser';
import { closeConversations } from './conversations';
import { startChatService } from './start';

/** The chat on Android, where its service takes over at once what it is told. */
export class DirectChat implements SupportChat {
  /** Rises with every change of user, so that a set-up that was begun for another one ends. */
  private turn = 0;

  init = (): void => startChatService();

  login = async (): Promise<void> => {
    this.forgetUser();
    void this.setupChat();
  };

  logout = async (): Promise<void> => {
    this.forgetUser();
    closeConversations();
  };

  setupChat = async (): Promise<void> => {
    const { turn } = this;
    const properties = await commonProperties();
    const member = memberStore.user;
    const user = member && (await chatUserOf(member));
    if (turn !== this.turn) return;
    if (!user) {
      chatService.setUserProperties(properties);
      return;
    }
    const { membershipId = '' } = member;
    chatService.setUser(user);
    identify(member);
    chatService.setUserProperties({ membershipId, ...properties, ...user });
  };

  showConversations = (tag?: string): Promise<void> => checkCustomerServiceAvailability(tag);

  closeConversations = (): void => closeConversations();

  private forgetUser(): void {
    this.turn += 1;
    chatService.resetUser();
  }
}
