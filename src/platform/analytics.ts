import { loadOnce } from './loadOnce';

const withKit = loadOnce(async () => {
  const kit = await import('@react-native-firebase/analytics');
  return { ...kit, service: kit.getAnalytics() };
});

/** The analytics service. */
export const analytics = {
  setCollectionEnabled: (enabled: boolean): void =>
    withKit(({ service, setAnalyticsCollectionEnabled }) =>
      setAnalyticsCollectionEnabled(service, enabled),
    ),
  setUserId: (id: string | undefined): void =>
    withKit(({ service, setUserId }) => setUserId(service, id ?? null)),
  setUserProperty: (name: string, value: string): void =>
    withKit(({ service, setUserProperties }) => setUserProperties(service, { [name]: value })),
  logEvent: (name: string, params?: Record<string, unknown>): void =>
    withKit(({ service, logEvent }) => logEvent(service, name, params)),
};
