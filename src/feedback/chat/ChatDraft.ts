import { makeAutoObservable } from 'mobx';

import { showError } from '@/core/banner';
import { signedOut } from '@/core/session';
import { translate } from '@/core/texts';
import { readMessages, sendMessage, type ChatMessage } from '@/platform/chatService.web';

/**
 * The next message of a conversation, until it has arrived. It outlives the panel, which may be closed
 * while the message is on its way.
 */
export class ChatDraft {
  text = '';
  isSending = false;
  /** The key of what went wrong with the last message. */
  problem: string | undefined = undefined;
  private isInSight = false;
  /** What has been sent and isn't known to have arrived, and how often the conversation had it before. */
  private sent: { text: string; timesBefore: number } | undefined = undefined;

  constructor(private readonly topic: string) {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isEmpty(): boolean {
    return !this.text.trim();
  }

  /** For the panel that shows it; returns how to end that. Without one a banner tells what goes wrong. */
  watch(): () => void {
    this.isInSight = true;
    return () => (this.isInSight = false);
  }

  write(text: string): void {
    this.text = text;
  }

  /** Sends the text, given the conversation so far, and brings the conversation with it. */
  async send(messages?: ChatMessage[]): Promise<ChatMessage[] | undefined> {
    if (this.isEmpty || this.isSending) return undefined;
    this.isSending = true;
    const { text, topic } = this;
    const isSentBefore = this.sent?.text === text;
    try {
      const known = (!isSentBefore && messages) || (await readMessages(topic));
      if (isSentBefore && this.lookFor(known)) return known;
      this.sent = { text, timesBefore: timesIn(known, text) };
      // The message may arrive without its answer.
      const answer = await sendMessage(topic, text).catch(() => readMessages(topic));
      this.lookFor(answer);
      return answer;
    } catch {
      this.fail(this.sent?.text === text ? 'ANSWER_LOST' : 'CHAT_NOT_SENT');
      return undefined;
    } finally {
      this.isSending = false;
    }
  }

  /** Looks for the last message in what the club has by now. */
  update(messages: ChatMessage[]): void {
    if (!this.isSending) this.lookFor(messages);
  }

  private lookFor(messages: ChatMessage[]): boolean {
    if (!this.sent) return false;
    const { text, timesBefore } = this.sent;
    if (timesIn(messages, text) <= timesBefore) {
      this.fail('CHAT_NOT_SENT');
      return false;
    }
    if (this.text === text) this.text = '';
    this.problem = undefined;
    this.sent = undefined;
    return true;
  }

  private fail(problem: string): void {
    this.problem = problem;
    const isStillWanted = drafts.get(this.topic) === this;
    if (isStillWanted && !this.isInSight) showError(translate('CHAT_LEFT_UNSENT'));
  }
}

const timesIn = (messages: ChatMessage[], text: string): number =>
  messages.filter(message => message.isMine && message.text === text.trim()).length;

const drafts = new Map<string, ChatDraft>();
signedOut.listen(() => drafts.clear());

export function draftOf(topic: string): ChatDraft {
  const draft = drafts.get(topic) ?? new ChatDraft(topic);
  drafts.set(topic, draft);
  return draft;
}
