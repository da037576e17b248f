import { DirectChat } from './DirectChat';

export const chat = new DirectChat();
