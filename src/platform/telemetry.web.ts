import type { TelemetryClient } from './telemetry';
import { record } from './twin';

/** Stands in for the exception telemetry service of the phones. */
export const createTelemetryClient = (_instrumentationKey: string): TelemetryClient => ({
  trackException: report => record('telemetry', 'trackException', report),
});
