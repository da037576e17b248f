import { record } from './twin';

const tell =
  (call: string) =>
  (...args: unknown[]): void =>
    record('appEvents', call, ...args);

/** Stands in for the social app-events service of the phones. */
export const appEvents = {
  setUserId: tell('setUserId') as (id: string | undefined) => void,
  logEvent: tell('logEvent') as (name: string, params?: Record<string, unknown>) => void,
  updateUserProperties: tell('updateUserProperties') as (
    properties: Record<string, string>,
  ) => void,
};
