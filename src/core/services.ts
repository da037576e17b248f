import { createEvent, createPort } from './ports';

/** The customer-service chat, as start-up, sign-in and sign-out use it. */
export interface SupportChat {
  init(): void;
  login(): Promise<void>;
  logout(): Promise<void>;
}

export const supportChat = createPort<SupportChat>();

/** The language or the country is about to change: content that the server sent for the old one goes. */
export const cachedContentCleared = createEvent();
