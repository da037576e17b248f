import { Platform } from 'react-native';

import { push } from './push';

// Android starts the scripts for a message alone, and draws nothing then.
if (Platform.OS === 'android') {
  push.listenInBackground().catch(() => console.debug('This build has no push service'));
}
