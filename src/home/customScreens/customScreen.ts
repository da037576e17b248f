import { Countries } from '@/core/enums';

export const WidgetKeys = {
  GENERAL_WIDGET: 'GENERAL_WIDGET',
  HORIZONTAL_WIDGET: 'HORIZONTAL_WIDGET',
  IMAGE_WIDGET: 'IMAGE_WIDGET',
  ICON_WIDGET: 'ICON_WIDGET',
  THUMBNAIL_WIDGET: 'THUMBNAIL_WIDGET',
  VERTICAL_WIDGET: 'VERTICAL_WIDGET',
  SLIDER_WIDGET: 'SLIDER_WIDGET',
  CLUB_OCCUPANCY_WIDGET: 'CLUB_OCCUPANCY_WIDGET',
  TAB_WIDGET: 'TAB_WIDGET',
  TITLE_WIDGET: 'TITLE_WIDGET',
  POINTS_WIDGET: 'POINTS_WIDGET',
  HEADER_INFO_WIDGET: 'HEADER_INFO_WIDGET',
  ACCOUNT_CONTROL_WIDGET: 'ACCOUNT_CONTROL_WIDGET',
  DESCRIPTION_WIDGET: 'DESCRIPTION_WIDGET',
  NO_POINTS_WIDGET: 'NO_POINTS_WIDGET',
  HOME_POINTS_WIDGET: 'HOME_POINTS_WIDGET',
  CARD_RECEIVAL_WIDGET: 'CARD_RECEIVAL_WIDGET',
} as const;

export type WidgetKey = keyof typeof WidgetKeys;

/** What the server tells a widget, all of it in text: flags as "true", lists and objects as JSON. */
export type WidgetParams = Partial<Record<string, string>>;

/** A widget and its place on the screen's grid, in grid units. */
export interface WidgetInstance {
  widgetKey: string;
  startX: number;
  startY: number;
  width: number;
  height: number;
  params: WidgetParams;
}

/** A screen that the server lays out. */
export interface CustomScreen {
  widgetInstances?: WidgetInstance[];
}

/** The screens that each country has of its own. */
export const mapCustomScreensByCountry = {
  [Countries.EGYPT]: {
    members: 'HOME_SCREEN_MEMBER',
    nonMember: 'HOME_SCREEN_NON_MEMBER',
    leads: 'LEAD_CUSTOM_SCREEN',
    otherBenfitsScreen: 'OTHER_BENFITS_CUSTOM_SCREEN',
  },
  [Countries.KENYA]: {
    members: 'KEN_HOME_SCREEN_MEMBER',
    nonMember: 'KEN_HOME_SCREEN_NON_MEMBER',
    memberInfo: 'KENYA_MEMBER_INFO_CUSTOM_SCREEN',
  },
  [Countries.MAURITIUS]: {
    members: 'MAURITIUS_CUSTOM_SCREEN_MEMBERS',
    nonMember: 'MAURITIUS_CUSTOM_SCREEN_NONMEMBERS',
  },
} as const;

export enum CustomScreenNames {
  OFFLINE_MEMBERS_SCREEN = 'OFFLINE_MEMBERS_SCREEN',
  OFFLINE_NON_MEMBERS_SCREEN = 'OFFLINE_NON_MEMBERS_SCREEN',
  CONTROL_ACCOUNT_MAIN_MEMBERS_SCREEN = 'CONTROL_ACCOUNT_MAIN_MEMBERS_SCREEN',
  CONTROL_ACCOUNT_NON_MAIN_MEMBERS_SCREEN = 'CONTROL_ACCOUNT_NON_MAIN_MEMBERS_SCREEN',
  VELKORA_NO_POINTS_SCREEN = 'VELKORA_NO_POINTS_SCREEN',
  VELKORA_WITH_POINTS_SCREEN = 'VELKORA_WITH_POINTS_SCREEN',
  FANSHOP_RETURN_POLICY = 'FANSHOP_RETURN_POLICY',
  FANSHOP_TERMS_CONDITIONS = 'FANSHOP_TERMS_CONDITIONS',
}

/** The widgets of a screen, of which the server may have sent nothing usable yet. */
export const widgetsOf = (screen: CustomScreen | null | undefined): WidgetInstance[] =>
  Array.isArray(screen?.widgetInstances) ? screen.widgetInstances : [];
