import { randomUUID } from 'node:crypto';

import type { Request } from 'express';

import { bearer, Refusal, say, type AreaRoutes } from '../../http';

interface Message {
  id: number;
  isMine: boolean;
  text: string;
  sentAt: number;
}

interface ChatUser {
  /** Brings the user's conversations back on another phone, where the external id goes with it. */
  restoreId: string;
  externalId?: string;
  details: Record<string, string>;
  properties: Record<string, string>;
  /** By the tag of their topic. */
  conversations: Record<string, Message[]>;
}

/** What the chat service knows: its users, and who of them is on which phone. */
export const createChat = () => ({
  users: [] as ChatUser[],
  phones: new Map<string, ChatUser>(),
});

type Chat = ReturnType<typeof createChat>;

const APP = { id: 'app', key: 'local' };
/** How long a colleague at the club takes to answer. */
const ANSWER_AFTER = 1500;
const LONGEST = 2000;

/** Plays the outside service that carries the conversations with customer service. */
export const chat: AreaRoutes = ({ chat: service }, club) => {
  service.use((request, response, next) => {
    response.set('Cache-Control', 'no-store');
    const { 'x-app-id': id, 'x-app-key': key } = request.headers;
    if (id !== APP.id || key !== APP.key) throw refusal(401, 'Unknown app');
    next();
  });

  service.put('/user', (request, response) => {
    const known = club().part(createChat);
    const token = bearer(request) ?? randomUUID();
    const { externalId, restoreId, details, properties } = request.body;
    const user = identify(known, phoneUser(known, token), externalId, restoreId);
    Object.assign(user, { details, properties });
    known.phones.set(token, user);
    response.json({ token, restoreId: user.restoreId });
  });

  service.get('/conversations/:tag', (request, response) => {
    response.json(readable(conversation(club().part(createChat), request)));
  });

  service.post('/conversations/:tag', (request, response) => {
    const messages = conversation(club().part(createChat), request);
    const text = String(request.body.text ?? '').trim();
    if (!text || text.length > LONGEST) throw refusal(422, 'No message');
    add(messages, { isMine: true, text, sentAt: Date.now() });
    const answers = messages.filter(({ isMine }) => !isMine).length;
    add(messages, {
      isMine: false,
      text: answerTo(request, answers),
      sentAt: Date.now() + ANSWER_AFTER,
    });
    response.json(readable(messages));
  });
};

const refusal = (status: number, message: string) => new Refusal(status, { code: status, message });

function phoneUser({ users, phones }: Chat, token: string): ChatUser {
  const user = phones.get(token) ?? {
    restoreId: randomUUID(),
    details: {},
    properties: {},
    conversations: {},
  };
  if (!users.includes(user)) users.push(user);
  return user;
}

/** Both ids of an earlier user bring that one back; an external id alone makes the user a new one. */
function identify(chat: Chat, user: ChatUser, externalId?: string, restoreId?: string): ChatUser {
  if (!externalId || user.externalId === externalId) return user;
  if (user.externalId) throw refusal(409, 'This user is somebody else');
  const earlier = chat.users.find(
    known => known.externalId === externalId && known.restoreId === restoreId,
  );
  if (!earlier) return Object.assign(user, { externalId, restoreId: randomUUID() });
  chat.users.splice(chat.users.indexOf(user), 1);
  return earlier;
}

function conversation({ phones }: Chat, request: Request): Message[] {
  const user = phones.get(bearer(request) ?? '');
  if (!user) throw refusal(401, 'Unknown user');
  const tag = String(request.params.tag);
  if (!Object.hasOwn(user.conversations, tag)) {
    const { firstName } = user.details;
    user.conversations[tag] = [];
    add(user.conversations[tag], {
      isMine: false,
      // The app only tells the English name.
      text: say(
        request,
        firstName ? `Hello ${firstName}! How can we help you?` : 'Hello! How can we help you?',
        'أهلًا بك! كيف يمكننا مساعدتك؟',
      ),
      sentAt: Date.now(),
    });
  }
  return user.conversations[tag];
}

const add = (messages: Message[], message: Omit<Message, 'id'>) =>
  messages.push({ id: messages.length + 1, ...message });

const readable = (messages: Message[]) =>
  messages
    .filter(({ isMine, sentAt }) => isMine || sentAt <= Date.now())
    .sort((one, other) => one.sentAt - other.sentAt);

/** The greeting is the first answer of all. */
function answerTo(request: Request, answers: number): string {
  const texts = [
    say(
      request,
      'Thank you for writing to us. I am looking into it.',
      'شكرًا لتواصلك معنا. أتحقق من الأمر الآن.',
    ),
    say(
      request,
      'I have passed this on to your club. They will call you today.',
      'أبلغت ناديك بذلك، وسيتصلون بك اليوم.',
    ),
    say(request, 'Is there anything else we can do for you?', 'هل يمكننا مساعدتك في شيء آخر؟'),
  ];
  return texts[(answers - 1) % texts.length];
}
