import { loadOnce } from './loadOnce';

type Params = Record<string, unknown>;

const withKit = loadOnce(async () => {
  const { AppEventsLogger, Settings } = await import('react-native-fbsdk-next');
  Settings.initializeSDK();
  return AppEventsLogger;
});

/** The service takes texts and numbers only. */
const textsAndNumbers = (params: Params) =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, typeof value === 'number' ? value : String(value)]),
  );

const logEvent = (name: string, params: Params = {}): void =>
  withKit(logger => logger.logEvent(name, textsAndNumbers(params)));

/** The social app-events service. */
export const appEvents = {
  setUserId: (id: string | undefined): void => withKit(logger => logger.setUserID(id ?? null)),
  logEvent,
  /** The service no longer keeps properties of its own, so its reports read them from this event. */
  updateUserProperties: (properties: Record<string, string>): void =>
    logEvent('user_properties', properties),
};
