import { crashReports } from '@/platform/crashReports';
import { getDeviceData } from '@/platform/device';
import { createTelemetryClient, type TelemetryClient } from '@/platform/telemetry';

import { config } from '../config';
import { withoutSecrets } from './withoutSecrets';

/** The trail of steps and the errors that the crash-reporting service is sent. */
export class FirebaseCrashlytics {
  static crashLog(line: string): void {
    crashReports.log(line);
  }

  static recordError(error: unknown): void {
    crashReports.recordError(error instanceof Error ? error : new Error(messageOf(error)));
  }
}

const messageOf = (failure: unknown): string =>
  String(Object(failure).message ?? Object(failure).data?.message ?? 'Unknown failure');

export class ApplicationInsight {
  static instance: TelemetryClient | undefined;

  static getInstance(): TelemetryClient {
    return (ApplicationInsight.instance ??= createTelemetryClient(
      config.TELEMETRY_INSTRUMENTATION_KEY,
    ));
  }
}

/**
 * Reports what failed, without the secrets in it, and under whose name. A report that fails changes
 * nothing for the one who reports.
 */
export function trackException(reporter: string, exception: unknown): void {
  try {
    ApplicationInsight.getInstance().trackException({
      exception: withoutSecrets(exception),
      properties: {
        function: reporter,
        time: new Date().toISOString(),
        device: getDeviceData(),
      },
    });
  } catch {
    console.warn(`The failure of ${reporter} was not reported`);
  }
}
