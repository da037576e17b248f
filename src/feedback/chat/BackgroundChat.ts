import { makeAutoObservable, when } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showError } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import type { SupportChat } from '@/core/services';
import { translate } from '@/core/texts';
import { chatService, type KnownChatUser } from '@/platform/chatService';

import { checkCustomerServiceAvailability } from './availability';
import { chatUserOf, commonProperties, identify } from './chatUser';
import { showConnectionError } from './connectionError';
import { closeConversations } from './conversations';
import { startChatService } from './start';

enum FreshchatStatus {
  /** The chat service has not been found ready yet. */
  UNINITIALIZED,
  /** Ready for a user. */
  INITIALIZED,
  /** The service knows who chats. */
  SETUP,
}

/** In milliseconds. The service never says when it is ready or has taken something over. */
export const patience = { start: 10_000, check: 1000, opening: 20_000 };
const CHECKS = 3;

/**
 * The chat where its service works in the background: nobody gets in before the service knows them, and
 * what was begun for one user ends with the next.
 */
export class BackgroundChat implements SupportChat {
  status = FreshchatStatus.UNINITIALIZED;
  hasFailed = false;
  /** Rises with every change of user. */
  private turn = 0;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  init(): void {
    startChatService(this.becomeReady);
    setTimeout(this.becomeReady, patience.start);
  }

  login(): Promise<void> {
    return this.changeUser();
  }

  logout(): Promise<void> {
    const changed = this.changeUser();
    closeConversations();
    return changed;
  }

  async setupChat(): Promise<void> {
    const { turn } = this;
    try {
      await when(() => this.status !== FreshchatStatus.UNINITIALIZED);
      const properties = await commonProperties();
      const member = memberStore.user;
      const user = member && (await chatUserOf(member));
      if (turn !== this.turn) return;
      if (user) {
        chatService.setUser(user);
        const isTaken = (known: KnownChatUser) => (known.firstName ?? '') === user.firstName;
        await this.confirm(turn, isTaken, () => chatService.setUser(user));
      }
      if (turn !== this.turn) return;
      const { membershipId = '' } = member ?? {};
      chatService.setUserProperties(member ? { membershipId, ...properties } : properties);
      if (member) identify(member);
      this.status = FreshchatStatus.SETUP;
      this.hasFailed = false;
    } catch {
      if (turn !== this.turn) return;
      this.hasFailed = true;
      showError(translate('FRESHCHAT_INITIALIZATION_FAILURE_MESSAGE'));
    }
  }

  async showConversations(tag?: string): Promise<void> {
    const isStillHere = navigationStore.rememberPlace();
    if (this.hasFailed) void this.login();
    await when(() => this.status === FreshchatStatus.SETUP || this.hasFailed, {
      timeout: patience.opening,
    }).catch(() => (this.hasFailed = true));
    if (this.hasFailed) {
      if (isStillHere()) showConnectionError();
      throw new Error('The chat service does not know the user');
    }
    await checkCustomerServiceAvailability(tag, isStillHere);
  }

  closeConversations(): void {
    closeConversations();
  }

  private becomeReady(): void {
    if (this.status === FreshchatStatus.UNINITIALIZED) this.status = FreshchatStatus.INITIALIZED;
  }

  private async changeUser(): Promise<void> {
    this.turn += 1;
    this.hasFailed = false;
    const { turn } = this;
    if (this.status === FreshchatStatus.SETUP) this.status = FreshchatStatus.INITIALIZED;
    chatService.resetUser();
    try {
      await this.confirm(turn, ({ firstName }) => !firstName);
    } catch {
      if (turn === this.turn) this.hasFailed = true;
      return;
    }
    if (turn === this.turn) void this.setupChat();
  }

  /** Waits until the service's user passes the check, or somebody else's turn has come. */
  private async confirm(
    turn: number,
    passes: (user: KnownChatUser) => boolean,
    tryAgain?: () => void,
  ): Promise<void> {
    for (let check = 0; check < CHECKS; check += 1) {
      await new Promise(resolve => setTimeout(resolve, patience.check));
      if (turn !== this.turn || passes(await chatService.getUser())) return;
      tryAgain?.();
    }
    throw new Error('The chat service keeps another user');
  }
}
