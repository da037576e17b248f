import type { ComponentType } from 'react';

import { Countries } from './enums';

/** Egypt's screens are also those of these countries. */
const gulfContries: Countries[] = [Countries.MAURITIUS];
export const EVERYWHERE = [Countries.EGYPT, Countries.KENYA, ...gulfContries];
export const EGYPT_AND_GULF = [Countries.EGYPT, ...gulfContries];

// Screens read their parameters through `useRouteParams`, so the navigators need no props of them.
export type Screen = ComponentType<any> & { preload?(): void };

/**
 * What a parameter is: an id, words, a yes or no, a page's address, or something that only the app's own
 * code can give.
 */
export type ParamKind = 'id' | 'text' | 'flag' | 'page' | 'code';

/**
 * What a screen can't do without. Checked where links, messages and the server's tiles open screens;
 * code that opens one is checked when it compiles.
 */
export interface RouteNeeds {
  /** A signed-in member: others sign in first, and get to the screen then. */
  member?: boolean;
  params?: Record<string, ParamKind>;
  /** What links may bring besides; they leave all other parameters behind. */
  optional?: Record<string, ParamKind>;
  /** It shows words or results in the club's name: the club's messages and tiles open it, links don't. */
  speaksForClub?: boolean;
  /** What the steps before it have learnt: links begin the road at `instead`. */
  earlierSteps?: boolean;
  /** The route that opens where parameters or earlier steps are missing; none does without it. */
  instead?: string;
}

export interface ScreenConfig {
  screen: Screen;
  countries: Countries[];
  needs?: RouteNeeds;
}

export type ScreenTable = Record<string, ScreenConfig>;

/** What a feature area brings to the app; `src/app/areas.ts` gathers them. */
export interface FeatureArea {
  /** Screens that cover the whole app, by route name. */
  routes?: ScreenTable;
  /** Screens behind the tabs of the bottom bar, by tab name. */
  tabs?: ScreenTable;
  /** Screens inside the sports tab and inside the menu tab. */
  sportsRoutes?: ScreenTable;
  menuRoutes?: ScreenTable;
  /** What its stores keep on the phone between runs. */
  records?: { restore(): Promise<void> }[];
  /** Fills ports and listens to events; runs once, before anything is drawn. */
  start?(): void;
}
