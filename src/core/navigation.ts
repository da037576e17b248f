import {
  CommonActions,
  StackActions,
  type NavigationContainerRef,
  type ParamListBase,
} from '@react-navigation/native';
import { makeAutoObservable } from 'mobx';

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

/**
 * The one way in which stores and screens move between screens. Until the navigator has mounted, the
 * moves do nothing; a route that the current country lacks opens nothing.
 */
export class NavigationStore {
  navigator: Container | null = null;
  redirectRouteAfterSuccess: string | undefined;
  redirectParamsAfterSuccess: Params | undefined;

  constructor() {
    makeAutoObservable(
      this,
      { navigator: false, isReady: false, currentRoute: false },
      { autoBind: true },
    );
  }

  setRef(navigator: Container | null): void {
    this.navigator = navigator;
  }

  get isReady(): boolean {
    return this.navigator?.isReady() ?? false;
  }

  get currentRoute(): string | undefined {
    return this.navigator?.getCurrentRoute()?.name;
  }

  /** Opens a screen, or goes back to it when it is already in the history. */
  navigateTo<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    this.openRoute(name, params as Params | undefined);
  }

  /** `navigateTo` for a name that the server, a link or a message gives. */
  openRoute(name: string, params?: Params): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(CommonActions.navigate({ name, params, pop: true }));
  }

  resetTo<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    this.reset([{ name, params }]);
  }

  /** Leaves the tab area alone in the history, with the named tab in front. */
  resetToTab(tab: string): void {
    this.resetToTabWithName('main', tab);
  }

  resetToTabWithName(name: string, nested: string): void {
    this.reset([{ name, state: { routes: [{ name: nested }] } }]);
  }

  resetHistory(routes: { routeName: string; params?: Params }[], index: number): void {
    this.reset(
      routes.map(({ routeName, params }) => ({ name: routeName, params })),
      index,
    );
  }

  back(): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(StackActions.pop());
  }

  replace<N extends RouteName>(name: N, ...[params]: ParamsOf<N>): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(StackActions.replace(name, params as Params | undefined));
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

  private reset(
    routes: { name: string; params?: unknown; state?: { routes: { name: string }[] } }[],
    index = 0,
  ): void {
    if (!this.isReady) return;
    this.navigator?.dispatch(
      CommonActions.reset({ index, routes } as Parameters<typeof CommonActions.reset>[0]),
    );
  }
}

export const navigationStore = new NavigationStore();
