import { loadOnce } from './loadOnce';

interface ExceptionReport {
  exception: unknown;
  properties: Record<string, unknown>;
}

export interface TelemetryClient {
  trackException(report: ExceptionReport): void;
}

/** The exception telemetry service. */
export function createTelemetryClient(instrumentationKey: string): TelemetryClient {
  const withKit = loadOnce(async () => {
    const { ApplicationInsights } = await import('@microsoft/applicationinsights-web');
    const client = new ApplicationInsights({
      config: {
        instrumentationKey,
        // The kit would otherwise report requests by itself, addresses and all,
        disableAjaxTracking: true,
        disableFetchTracking: true,
        // and let a file on the network change these settings.
        extensionConfig: { AppInsightsCfgSyncPlugin: { cfgUrl: '' } },
      },
    });
    client.loadAppInsights();
    return client;
  });
  return {
    // Of an exception the service keeps the message and the stack, so the rest goes as a property.
    trackException: ({ exception, properties }) =>
      withKit(client => {
        client.trackException({
          exception: asError(exception),
          properties: { ...properties, exception },
        });
        // At once: after many an error the app starts anew, and what waits is lost.
        client.flush();
      }),
  };
}

function asError(exception: unknown): Error {
  const { message, stack, error } = Object(exception) as Partial<Error> & { error?: Error };
  const result = new Error(message ?? error?.message ?? 'Unknown failure');
  result.stack = stack ?? error?.stack;
  return result;
}
