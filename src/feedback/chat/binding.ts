import { BackgroundChat } from './BackgroundChat';

export const chat = new BackgroundChat();
