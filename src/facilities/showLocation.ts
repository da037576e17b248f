import { showFailure } from '@/core/failure';
import { alert } from '@/platform/alert';
import { installedMapApps, type MapApp, type Place } from '@/platform/mapApps';
import { openLink } from '@/platform/openLink';

/** Shows a place in one of the phone's map apps; asks which, in English everywhere. */
export async function showLocation(place: Place): Promise<void> {
  const apps = await installedMapApps();
  const open = (app: MapApp) => openLink(app.addressOf(place)).catch(showFailure);
  if (apps.length === 1) return open(apps[0]);
  alert('Open in Maps', 'What app would you like to use?', [
    ...apps.map(app => ({ text: app.name, onPress: () => void open(app) })),
    { text: 'Cancel', style: 'cancel' },
  ]);
}
