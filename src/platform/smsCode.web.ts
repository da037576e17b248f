import { expose } from './twin';

const listeners = new Set<(text: string) => void>();

/** A browser gets no text messages: `tavrosa.sms.deliver('Your code is 123456')` stands for one. */
export async function listenToCodeMessages(onMessage: (text: string) => void): Promise<() => void> {
  listeners.add(onMessage);
  return () => listeners.delete(onMessage);
}

expose('sms', { deliver: (text: string) => listeners.forEach(listener => listener(text)) });
