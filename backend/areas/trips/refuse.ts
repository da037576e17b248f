import { Refusal } from '../../http';

/** A refusal says why in both languages; the app picks one. */
export const refuse = (message: string, messageAr: string, status = 422) =>
  new Refusal(status, { message, messageAr });
