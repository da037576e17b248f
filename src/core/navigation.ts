import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';
import { makeAutoObservable, when } from 'mobx';

import type { Countries } from './enums';
import { TABS } from './tabs';

/**
 * The parameters of every route. Each feature area adds its own beside its routes, so that opening a
 * screen with a missing or misspelt parameter doesn't compile:
 *
 *     declare module '@/core/navigation' {
 *       interface RouteParams { branchDetails: { id: number } }
 *     }
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RouteParams {}

export type RouteName = Extract<keyof RouteParams, string>;

/** The parameters may be left out when none of them is required. */
type ParamsOf<N extends RouteName> = undefined extends RouteParams[N]
  ? [params?: RouteParams[N]]
  : object extends RouteParams[N]
    ? [params?: RouteParams[N]]
    : [params: RouteParams[N]];

type Container = NavigationContainerRef<ParamListBase>;
type Params = Record<string, unknown>;
type State = Pick<NavigationState, 'index' | 'key' | 'routes' | 'type'>;

interface RouteEntry {
  name: string;
  params?: unknown;
  state?: { routes: RouteEntry[] };
}

const DEAD_ENDS = ['forceUpdateScreen', 'suspendedUser'];

/**
 * The one way in which stores and screens move between screens. Until the navigator has mounted, the
 * moves do nothing; a route that the current country lacks opens nothing.
 *
 * Every move starts at the navigator that holds the focused screen and goes outwards, so that a name
 * which is both a tab and a screen of its own means the nearer one.
 */
class NavigationStore {
  navigator: Container | null = null;
  /** The tabs of the current country's bar. */
  tabs: string[] = [];
  country: Countries | undefined = undefined;
  redirectRouteAfterSuccess: string | undefined = undefined;
  redirectParamsAfterSuccess: Params | undefined = undefined;
  private isMounted = false;

  constructor() {
    makeAutoObservable(
      this,
      {
        navigator: false,
        isReady: false,
        canGoBack: false,
        currentRoute: false,
        rootRoute: false,
        isBlocked: false,
      },
      { autoBind: true },
    );
  }

  setMounted(): void {
    this.isMounted = true;
  }

  /** For a move that must not be lost while the app is still drawing itself. */
  onceReady(move: () => void): void {
    if (this.isReady) move();
    else when(() => this.isMounted, move);
  }

  setRef(navigator: Container | null): void {
    this.navigator = navigator;
    if (!navigator) this.isMounted = false;
  }

  setTabs(tabs: string[], country?: Countries): void {
    this.tabs = tabs;
    this.country = country;
  }

  get isReady(): boolean {
    return this.navigator?.isReady() ?? false;
  }

  get canGoBack(): boolean {
    return this.isReady && !!this.navigator?.canGoBack();
  }

  get currentRoute(): string | undefined {
    return this.navigator?.getCurrentRoute()?.name;
  }

  /** The screen at the bottom of the history. */
  get rootRoute(): string | undefined {
    return this.isReady ? this.navigator?.getRootState()?.routes[0]?.name : undefined;
  }

  /** The first screen is one that leads nowhere else in the app. */
  get isBlocked(): boolean {
    return DEAD_ENDS.includes(this.rootRoute ?? '');
  }

  /** Opens a screen, or goes back to it when it is already in the history. */
  navigateTo<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    this.openRoute(name, params as Params | undefined);
  }

  /** `navigateTo` for a name that isn't known when the app is built. */
  openRoute(name: string, params?: Params): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(CommonActions.navigate(name, params, { pop: true }));
  }

  /** Opens a screen of its own, though the same one may lie in the history with something else. */
  openAnother<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    if (this.isReady) this.navigator?.dispatch(StackActions.push(name, params));
  }

  /**
   * Goes back to a screen, or opens it in place of the one in front: either way nothing of what was
   * typed there can be gone back to.
   */
  leaveTo(name: string): void {
    const isBelow = this.navigator?.getRootState()?.routes.some(route => route.name === name);
    if (isBelow) this.openRoute(name);
    else this.replaceRoute(name);
  }

  /** Tells later on whether the same screen is still in front: a late answer moves nobody who left. */
  rememberPlace(): () => boolean {
    const place = this.navigator?.getCurrentRoute()?.key;
    return () => this.navigator?.getCurrentRoute()?.key === place;
  }

  resetTo<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    this.reset([{ name, params }]);
  }

  /**
   * Leaves the tab area alone in the history, with the named tab in front, and a screen opened inside
   * the tab when one is named. A tab that the country lacks gives way to Home, the former clubs tab to
   * that of sports.
   */
  resetToTab(tab: string, screen?: string, params?: Params): void {
    const wanted = tab === TABS.CLUBS ? TABS.SPORTS : tab;
    const name = this.tabs.includes(wanted) ? wanted : TABS.HOME;
    const opened = screen && name === tab ? { screen, params, initial: false } : undefined;
    this.reset([{ name: 'main', state: { routes: [{ name, params: opened }] } }]);
  }

  /** Leaves a tab with one screen in it; from a screen that covers the tabs it goes back to them. */
  resetToTabWithName(name: string, nested: string): void {
    const tab = { name, state: { routes: [{ name: nested }] } };
    const { routes = [], index = 0 } = this.navigator?.getRootState() ?? {};
    const isAmongTabs = routes[index]?.name === 'main';
    this.reset([isAmongTabs ? tab : { name: 'main', state: { routes: [tab] } }]);
  }

  resetHistory(routes: { routeName: string; params?: Params }[], index: number): void {
    this.reset(
      routes.map(({ routeName, params }) => ({ name: routeName, params })),
      index,
    );
  }

  /** Removes the top screen of the nearest stack that has one to spare. */
  back(): void {
    if (!this.isReady || !this.navigator) return;
    const target = nearestStackToPop(this.navigator.getRootState());
    if (target) this.navigator.dispatch({ ...StackActions.pop(), target });
  }

  /** One screen back, or home where there is none. */
  leave(): void {
    if (this.canGoBack) this.back();
    else this.resetTo('main');
  }

  /** What the phone's back key does; false leaves the app. */
  handleBackKey(): boolean {
    if (!this.canGoBack) return false;
    this.navigator?.goBack();
    return true;
  }

  replace<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    this.replaceRoute(name, params as Params | undefined);
  }

  /** `replace` for a name that isn't known when the app is built. */
  replaceRoute(name: string, params?: Params): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(StackActions.replace(name, params));
  }

  /** Opens a screen where a road has ended, whose steps can't be gone back to any more. */
  endRoad<N extends RouteName>(steps: RouteName[], name: N, ...[params]: ParamsOf<N>): void {
    if (!this.isReady || !this.navigator) return;
    const { routes: history = [] } = this.navigator.getRootState() ?? {};
    const routes: RouteEntry[] = history.filter(route => !steps.includes(route.name as RouteName));
    this.reset([...routes, { name, params }], routes.length);
  }

  /** Opens a screen with only the home below it. It may lie in a tab, so the tabs have to be there. */
  openAboveHome(open: () => void): void {
    this.resetTo('main');
    const stop = this.navigator?.addListener('state', () => {
      if (this.currentRoute === 'main') return;
      stop?.();
      open();
    });
  }

  /** `replace`, but over a screen that has none below it: there has to be a way back. */
  replaceOrCover<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    const { index } = this.navigator?.getRootState() ?? {};
    if (index) this.replaceRoute(name, params as Params | undefined);
    else this.openRoute(name, params as Params | undefined);
  }

  /** The route that the next successful member sign-in opens. */
  setRedirectRoute(name: string, params?: Params): void {
    this.redirectRouteAfterSuccess = name;
    if (params) this.redirectParamsAfterSuccess = params;
  }

  resetRedirectRoute(): void {
    this.redirectRouteAfterSuccess = undefined;
  }

  resetRedirectParams(): void {
    this.redirectParamsAfterSuccess = undefined;
  }

  private reset(routes: RouteEntry[], index = 0): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(
      CommonActions.reset({ index, routes } as Parameters<typeof CommonActions.reset>[0]),
    );
  }
}

/** Only stacks on the way to the focused screen count: a hidden tab must not lose its screens. */
function nearestStackToPop(state: State | undefined): string | undefined {
  if (!state) return undefined;
  const inner = nearestStackToPop(state.routes[state.index]?.state as State | undefined);
  return inner ?? (state.type === 'stack' && state.index > 0 ? state.key : undefined);
}

export const navigationStore = new NavigationStore();
