import { lazyScreen } from '@/core/lazyScreen';

const WidgetsPage = lazyScreen(() => import('@/ui/widgets/WidgetsPage'));

/** What the browser build shows instead of the app at an address for developers. */
export const DeveloperPage = globalThis.location?.pathname === '/widgets' ? WidgetsPage : undefined;
