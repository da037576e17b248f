import { record } from './twin';

/** Stands in for the crash-reporting service of the phones. */
export const crashReports = {
  log: (line: string): void => record('crashReports', 'log', line),
  recordError: ({ name, message, stack }: Error): void =>
    record('crashReports', 'recordError', { name, message, stack }),
};
