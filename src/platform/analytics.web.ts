import { record } from './twin';

const tell =
  (call: string) =>
  (...args: unknown[]): void =>
    record('analytics', call, ...args);

/** Stands in for the analytics service of the phones. */
export const analytics = {
  setCollectionEnabled: tell('setCollectionEnabled') as (enabled: boolean) => void,
  setUserId: tell('setUserId') as (id: string | undefined) => void,
  setUserProperty: tell('setUserProperty') as (name: string, value: string) => void,
  logEvent: tell('logEvent') as (name: string, params?: Record<string, unknown>) => void,
};
