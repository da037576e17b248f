import { loadOnce } from './loadOnce';

const withKit = loadOnce(async () => {
  const kit = await import('@react-native-firebase/crashlytics');
  return { ...kit, service: kit.getCrashlytics() };
});

/** The crash-reporting service. */
export const crashReports = {
  log: (line: string): void => withKit(({ service, log }) => log(service, line)),
  recordError: (error: Error): void =>
    withKit(({ service, recordError }) => recordError(service, error)),
};
