import type { ChatSettings, ChatUser, KnownChatUser } from './chatService';
import { record } from './twin';

export interface ChatMessage {
  id: number;
  /** Written on this side, not by the club. */
  isMine: boolean;
  text: string;
  /** In milliseconds since 1970. */
  sentAt?: number;
}

/** How long an answer may take, in milliseconds. */
const PATIENCE = 20_000;

/** The service has forgotten the user whom the token stands for. */
class UserForgotten extends Error {}

let settings: ChatSettings | undefined;
const restoreIdHandlers: (() => void)[] = [];

function ask<T>(method: string, path: string, token?: string, body?: object): Promise<T> {
  const answer = new Promise<string>((resolve, reject) => {
    const exchange = new XMLHttpRequest();
    exchange.open(method, settings?.server + path);
    exchange.setRequestHeader('x-app-id', settings?.appId ?? '');
    exchange.setRequestHeader('x-app-key', settings?.appKey ?? '');
    exchange.setRequestHeader('accept-language', document.documentElement.lang);
    if (token) exchange.setRequestHeader('authorization', `Bearer ${token}`);
    if (body) exchange.setRequestHeader('content-type', 'application/json');
    exchange.onload = () => {
      if (exchange.status === 200) resolve(exchange.responseText);
      else if (exchange.status === 401) reject(new UserForgotten());
      else reject(new Error(`The chat service answered ${exchange.status}`));
    };
    exchange.timeout = PATIENCE;
    exchange.onerror = () => reject(new Error('The chat service was not reached'));
    exchange.ontimeout = exchange.onerror;
    exchange.send(body && JSON.stringify(body));
  });
  return answer.then(text => JSON.parse(text) as T);
}

/** One user of the chat, who is known here at once and to the service when it can be reached. */
class Visit {
  known: KnownChatUser = {};
  properties: Record<string, string> = {};
  private token: string | undefined;
  private telling: Promise<void> = Promise.resolve();
  private isTold = false;

  /** Tells the service all that has changed; each request sees the answer to the one before it. */
  tell(): Promise<void> {
    this.isTold = false;
    this.telling = this.telling.catch(() => {}).then(() => this.sendUser());
    this.telling.catch(() => console.debug('The chat service does not know the user yet'));
    return this.telling;
  }

  async ask<T>(method: string, path: string, body?: object): Promise<T> {
    await this.telling.catch(() => {});
    if (!this.isTold) await this.tell();
    return ask<T>(method, path, this.token, body).catch(async failure => {
      if (!(failure instanceof UserForgotten)) throw failure;
      this.token = undefined;
      await this.tell();
      return ask<T>(method, path, this.token, body);
    });
  }

  private async sendUser(): Promise<void> {
    if (this.isTold) return;
    this.isTold = true;
    const { externalId, restoreId, ...details } = this.known;
    const user = { externalId, restoreId, details, properties: this.properties };
    try {
      const answer = await ask<{ token: string; restoreId: string }>(
        'PUT',
        '/user',
        this.token,
        user,
      );
      if (!answer?.token) throw new Error('The chat service did not take the user');
      this.token = answer.token;
      this.keepRestoreId(answer.restoreId);
    } catch (failure) {
      this.isTold = false;
      throw failure;
    }
  }

  private keepRestoreId(restoreId: string): void {
    // Whoever has been named meanwhile has a restore id of their own.
    if (!this.isTold || restoreId === this.known.restoreId) return;
    this.known.restoreId = restoreId;
    if (this === visit) restoreIdHandlers.forEach(handler => handler());
  }
}

let visit = new Visit();

/** Plays the kit of the phones, with the backend's chat service behind it. */
export const chatService = {
  init(given: ChatSettings): void {
    settings = given;
  },
  onRestoreId(handler: () => void): void {
    restoreIdHandlers.push(handler);
  },
  getUser: async (): Promise<KnownChatUser> => ({ ...visit.known }),
  setUser(user: ChatUser): void {
    Object.assign(visit.known, user);
    void visit.tell();
  },
  setUserProperties(properties: Record<string, string>): void {
    visit.properties = properties;
    void visit.tell();
  },
  identifyUser(externalId: string, restoreId?: string): void {
    Object.assign(visit.known, { externalId, restoreId });
    void visit.tell();
  },
  setPushAddress: (address: string): void => record('chat', 'setPushAddress', address),
  resetUser(): void {
    visit = new Visit();
    void visit.tell();
  },
};

const pathOf = (tag: string) => `/conversations/${encodeURIComponent(tag)}`;

function messagesIn(answer: unknown): ChatMessage[] {
  if (!Array.isArray(answer)) throw new Error('The chat service answered no messages');
  return answer.filter(message => typeof message?.text === 'string') as ChatMessage[];
}

/** The messages of one topic, oldest first. */
export const readMessages = (tag: string): Promise<ChatMessage[]> =>
  visit.ask('GET', pathOf(tag)).then(messagesIn);

/** Sends a message and brings the conversation with it. */
export const sendMessage = (tag: string, text: string): Promise<ChatMessage[]> =>
  visit.ask('POST', pathOf(tag), { text }).then(messagesIn);
