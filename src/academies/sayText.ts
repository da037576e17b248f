import { showError } from '@/core/banner';
import { translate } from '@/core/texts';

/** For `load`: tells a failure in words of the app's own. */
export const sayText = (key: string) => () => showError(translate(key));
