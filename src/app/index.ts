import '@/platform/phoneFrame';
import '@/platform/pushInBackground';
import '@/core/mobx';
import { registerRootComponent } from 'expo';

import { configurationFaults } from '@/core/config';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { addScreens } from '@/navigation/routeTable';
import { expose } from '@/platform/twin';

import { App } from './App';
import { areas } from './areas';
import { ConfigurationFaults } from './ConfigurationFaults';
import { handleFatalErrors } from './fatalErrors';
import { HotUpdaterWrapper } from './HotUpdaterWrapper';

handleFatalErrors();

for (const area of areas) {
  addScreens(area);
  area.start?.();
}

// Lets a test or a developer open any screen from the page.
expose('navigation', navigationStore);
expose('follow', (route: string, params?: Record<string, unknown>) =>
  routeTable.current?.openFromOutside(route, params),
);

registerRootComponent(
  configurationFaults().length > 0 ? ConfigurationFaults : HotUpdaterWrapper(App),
);
