import { showFailure } from '@/core/failure';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { installedMapApps, type Place } from '@/platform/mapApps';
import { openLink } from '@/platform/openLink';

import { getMapsUrl } from './getMapsUrl';

/** Shows a place in one of the phone's map apps; asks which. */
export async function showLocation(place: Place): Promise<void> {
  const apps = await installedMapApps();
  const open = (address: string) => openLink(address).catch(showFailure);
  // One that the app doesn't know may take the phone's own address.
  if (apps.length === 0) return open(getMapsUrl(place.latitude, place.longitude, place.title));
  if (apps.length === 1) return open(apps[0].addressOf(place));
  alert(translate('OPEN_IN_MAPS'), translate('CHOOSE_MAP_APP'), [
    ...apps.map(app => ({ text: app.name, onPress: () => void open(app.addressOf(place)) })),
    { text: translate('CANCEL_CHOICE'), style: 'cancel' },
  ]);
}
