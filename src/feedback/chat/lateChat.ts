import { loadWithRetry } from '@/core/lazyCode';
import { navigationStore } from '@/core/navigation';
import type { SupportChat } from '@/core/services';

import { showConnectionError } from './connectionError';

/** How often to look whether the first screen has come, and how long it has to itself then. */
const PAUSE = 1000;
const HEAD_START = 2000;
/** `main` in front means that its tabs are still to come. */
const STARTING = [undefined, 'splash', 'main'];

let chat: SupportChat | undefined;
let loading: Promise<SupportChat> | undefined;

/** The chat begins with whoever is signed in by now. */
async function start(): Promise<SupportChat> {
  ({ chat } = await loadWithRetry(() => import('./binding')));
  chat.init();
  void chat.login();
  return chat;
}

function load(): Promise<SupportChat> {
  loading ??= start().catch(failure => {
    loading = undefined;
    throw failure;
  });
  return loading;
}

/** The customer-service chat, whose code comes after the first screen or when somebody opens it. */
export const lateChat: SupportChat = {
  init() {
    const timer = setInterval(() => {
      if (STARTING.includes(navigationStore.currentRoute)) return;
      clearInterval(timer);
      setTimeout(() => load().catch(() => {}), HEAD_START);
    }, PAUSE);
  },
  login: async () => chat?.login(),
  logout: async () => chat?.logout(),
  async showConversations(tag) {
    const loaded = await load().catch(failure => {
      showConnectionError();
      throw failure;
    });
    await loaded.showConversations(tag);
  },
  closeConversations: () => chat?.closeConversations(),
};
