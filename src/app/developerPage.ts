import { lazyScreen } from '@/core/lazyScreen';

/** The widgets of the kit, and those screens of the areas that no route opens. */
const WidgetsPage = lazyScreen(async () => {
  const [page, { samples }, calendar] = await Promise.all([
    import('@/ui/widgets/WidgetsPage'),
    import('@/ui/widgets/samples'),
    import('@/content/calendar/CalendarScreen'),
  ]);
  samples.events = calendar.default;
  return page;
});

/** What the browser build shows instead of the app at an address for developers. */
export const DeveloperPage = globalThis.location?.pathname === '/widgets' ? WidgetsPage : undefined;
