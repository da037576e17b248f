import { Platform } from 'react-native';

/** What the attribution service tells when one of its links has opened the app. */
export interface AttributionLink {
  deepLinkStatus?: string;
  data?: { deep_link_value?: string; id?: string } | null;
}

export interface AttributionSettings {
  devKey: string;
  appId: string;
  /** The hosts under which the service's links are shared. */
  domains: string[];
}

const TRACKING_ANSWER_WAIT = 10;

/** An iPhone's question, which it asks once and only while the app is in front. */
async function askForTracking(): Promise<void> {
  if (Platform.OS !== 'ios') return;
  const { requestTrackingPermissionsAsync } = await import('expo-tracking-transparency');
  await requestTrackingPermissionsAsync().catch(() => console.debug('Nobody was asked'));
}

/** Starts the service, which is the last to know of a link that led to the app's installation. */
export async function startAttribution(
  { devKey, appId, domains }: AttributionSettings,
  onLink: (link: AttributionLink | undefined) => void,
): Promise<void> {
  const { default: appsFlyer } = await import('react-native-appsflyer');
  const note = (what: string) => () => console.debug(`Attribution: ${what}`);
  appsFlyer.setOneLinkCustomDomains(domains, note('domains set'), note('domains refused'));
  appsFlyer.onInstallConversionData(({ type }) => console.debug(`Attribution: ${type}`));
  appsFlyer.onDeepLink(onLink);
  if (devKey) await askForTracking();
  await appsFlyer.initSdk({
    devKey,
    appId,
    isDebug: __DEV__,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: TRACKING_ANSWER_WAIT,
  });
}
