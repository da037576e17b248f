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
  await appsFlyer.initSdk({
    devKey,
    appId,
    isDebug: __DEV__,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: TRACKING_ANSWER_WAIT,
  });
}
