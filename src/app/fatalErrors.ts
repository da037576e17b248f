import { trackException } from '@/core/telemetry';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { restartApp } from '@/platform/restart';
import { onUncaughtError, onUncaughtNativeError } from '@/platform/uncaughtErrors';

const LINE = `\n${' '.repeat(21)}`;

let isFailing = false;

/** Reports an error after which the app can't go on, and offers to start it again. */
function exceptionhandler(error: Error, isFatal: boolean): void {
  if (!isFatal) return;
  trackException('exceptionhandler', { error });
  // One error often brings others; a single alert does for all.
  if (isFailing) return;
  isFailing = true;
  alert(
    translate('UNEXPECTED_ERROR'),
    `${LINE}Error: Fatal: ${error.name} ${error.message}${LINE}${translate('RESTART_NEEDED')}${LINE}`,
    [{ text: translate('RESTART'), onPress: () => void restartApp() }],
  );
}

function nativeExceptionhandler(description: string): void {
  trackException('nativeExceptionhandler', { error: new Error(description) });
  alert(JSON.stringify(description));
}

export function handleFatalErrors(): void {
  onUncaughtError(exceptionhandler);
  onUncaughtNativeError(nativeExceptionhandler);
}
