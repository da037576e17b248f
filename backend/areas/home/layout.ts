import type icons from '../../../src/assets/drawings/icons';
import type { Text } from '../../http';
import type { Person } from '../../people';

/** How the club writes down the screens that the app draws on a grid of this many columns. */
const COLUMNS = 24;

export type IconName = keyof typeof icons;
type Country = Person['country'];

/** What a screen is written with: texts in the reader's language, addresses of pictures, dates. */
export interface Writer {
  country: Country;
  say(english: string, arabic: string): string;
  picture(name: string): string;
  /** A thing without a background. */
  figure(name: string): string;
  /** A drawing of the app's icon set. */
  icon(name: IconName): string;
  /** So many days from now, as "14 March". */
  day(fromNow: number): string;
  /** Whether the signed-in member is to pay for another year. */
  isRenewalDue?: boolean;
  /** Whether the courier brings the member's new card, which then waits at no branch. */
  isCardSent?: boolean;
  /** Whether the club's survey waits for the signed-in member. */
  hasSurvey?: boolean;
}

type Value = string | number | boolean | object | undefined;

interface Cell {
  widgetKey: string;
  width: number;
  params: Record<string, string>;
}

export interface Row {
  height: number;
  cells: Cell[];
  /** Free space above, for widgets that keep none themselves. */
  above?: number;
}

export type ScreenText = (writer: Writer) => Row[];

/** Parameters travel as texts, whatever they hold. */
export const widget = (
  widgetKey: string,
  params: Record<string, Value> = {},
  width = COLUMNS,
): Cell => ({
  widgetKey,
  width,
  params: Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => [
        name,
        typeof value === 'object' ? JSON.stringify(value) : String(value),
      ]),
  ),
});

/** Widgets side by side; `height` counts in columns, since the cells of the grid are square. */
export const row = (height: number, ...cells: Cell[]): Row => ({ height, cells });

export const title = (text: string): Row => row(3, widget('TITLE_WIDGET', { title: text }));

/** The member's name under a greeting for the time of day. */
export function greeting({ say }: Writer): Row[] {
  const hour = new Date().getHours();
  const text =
    hour < 12
      ? say('Good morning', 'صباح الخير')
      : hour < 18
        ? say('Good afternoon', 'مساء الخير')
        : say('Good evening', 'مساء الخير');
  return [
    row(2.5, widget('DESCRIPTION_WIDGET', { text, textColor: 'onSurfaceMediumEmphasis' })),
    row(4, widget('HEADER_INFO_WIDGET')),
  ];
}

/** What a press opens: a route of the app, or a page outside it. */
type Target = string | { route: string; id?: number; params?: object } | { link: string };

interface Action {
  type?: string;
  redirect?: string;
  entityId?: number;
  params?: object;
  link?: string;
}

function actionOf(target: Target): Action {
  if (typeof target === 'string') return { type: 'internal', redirect: target };
  if ('link' in target) return { type: 'external', link: target.link };
  return {
    type: 'internal',
    redirect: target.route,
    entityId: target.id,
    params: target.params,
  };
}

/** The press of a card. */
export function card(target: Target) {
  const { type, redirect, entityId, params, link } = actionOf(target);
  return {
    cardActionType: type,
    cardActionRedirect: redirect,
    cardActionEntityId: entityId,
    cardActionParams: params,
    cardActionExternalLink: link,
  };
}

/** A page with a headline and a text over an upright picture. Kenya's app has none. */
const page = ({ picture }: Writer, file: string, title: string, text: string): Target => ({
  route: 'adNotificationScreen',
  params: { title, subTitle: text, image: picture(`${file}-upright`), showTitle: true },
});

/** A picture with a headline, which opens the story behind it. */
export const story = (writer: Writer, file: string, title: string, text: string): Cell =>
  widget('IMAGE_WIDGET', {
    title,
    imageURL: writer.picture(file),
    ...card(page(writer, file, title, text)),
  });

interface Outing {
  picture: string;
  title: string;
  /** The day and the price. */
  terms: string;
  /** What the picture opens: a page that says more, or a screen of the app. */
  opens: { text: string } | { route: string };
  label?: string;
  labelColor?: 'error';
}

/** A trip or a camp, which opens its page. */
export const outing = (writer: Writer, { picture, title, terms, opens, ...label }: Outing): Cell =>
  widget('IMAGE_WIDGET', {
    imageURL: writer.picture(picture),
    iconImage: '',
    descriptionLabel: label.label,
    descriptionLabelColor: label.labelColor,
    descriptionTitle: title,
    descriptionSubTitle: terms,
    ...card(
      'route' in opens ? opens.route : page(writer, picture, title, `${terms}. ${opens.text}`),
    ),
  });

/** The press of a widget that only knows routes. */
export function redirect(target: Target) {
  const { redirect, entityId, params } = actionOf(target);
  return { redirect, entityId, params };
}

/** Half a row: a picture with its title, which opens its page. */
export const poster = (writer: Writer, file: string, title: string, text: string): Cell =>
  widget(
    'GENERAL_WIDGET',
    { title, imageURL: writer.picture(file), ...redirect(page(writer, file, title, text)) },
    COLUMNS / 2,
  );

/** The press of a widget's button. */
export function button(label: string, target: Target) {
  const { type, redirect, entityId, params, link } = actionOf(target);
  return {
    actionButtonTitle: label,
    actionButtonType: type,
    actionButtonRedirect: redirect,
    actionButtonEntityId: entityId,
    actionButtonParams: params,
    actionButtonExternalLink: link,
  };
}

/** Icon tiles, four in a row. */
export function shortcuts(
  writer: Writer,
  items: [text: Text, icon: IconName, target: Target][],
): Row[] {
  const PER_ROW = 4;
  const cells = items.map(([text, icon, target]) => {
    const { cardActionParams: params, ...press } = card(target);
    return widget(
      'ICON_WIDGET',
      {
        title: writer.say(...text),
        imageURL: writer.icon(icon),
        textColor: 'onSurface',
        ...press,
        params,
      },
      COLUMNS / PER_ROW,
    );
  });
  const rows = Math.ceil(cells.length / PER_ROW);
  return Array.from({ length: rows }, (_, index) =>
    row(8, ...cells.slice(index * PER_ROW, (index + 1) * PER_ROW)),
  );
}

type Way = [text: Text, icon: IconName, target: Target];

/** Bars one below the other, each the way to a screen. */
export const ways = ({ say, icon }: Writer, rows: Way[]): Row[] =>
  rows.map(([text, name, target]) =>
    row(
      4,
      widget('TAB_WIDGET', {
        subTitle: say(...text),
        imageURL: icon(name),
        isImageArrow: true,
        ...redirect(target),
      }),
    ),
  );

/** For somebody who thinks of joining: a gift, and the messages, for which their header has no bell. */
export const forLeads = (
  writer: Writer,
  title: string,
  description = writer.say(
    'Pick a day, and we put your name at the gate.',
    'اختر يومًا وسنضع اسمك عند البوابة.',
  ),
): Row[] => [
  row(
    10,
    widget('HORIZONTAL_WIDGET', {
      colorPalette: 'PRIMARY',
      imageURL: writer.figure('gift'),
      title,
      description,
      isFullButton: false,
      ...button(writer.say('Call me', 'اتصلوا بي'), 'contactUs'),
    }),
  ),
  ...ways(writer, [[['Notifications', 'الإشعارات'], 'bell', 'NotificationsList']]),
];

interface Slider {
  /** The header's title and the route of its link. */
  header?: [title: string, route: string];
  /** Page by page, each as wide as the screen; otherwise the width of every item. */
  pages?: boolean;
  itemWidth?: number;
  items: Cell[];
}

export const slider = (
  height: number,
  { header, pages = false, itemWidth = COLUMNS, items }: Slider,
): Row => ({
  height,
  above: header ? 0 : 0.25,
  cells: [
    widget('SLIDER_WIDGET', {
      showAction: header !== undefined,
      title: header?.[0],
      actionRedirect: header?.[1],
      isCarousel: pages,
      widgetWidth: itemWidth,
      data: items.map(({ widgetKey, params }) => ({ widgetKey, params })),
    }),
  ],
});

/** The rows one below the other, as the app wants them. */
export function layOut(rows: Row[]) {
  let startY = 0;
  const widgetInstances = rows.flatMap(({ height, cells, above = 0 }) => {
    startY += above;
    let startX = 0;
    const placed = cells.map(({ widgetKey, width, params }) => {
      const instance = { widgetKey, startX, startY, width, height, params };
      startX += width;
      return instance;
    });
    startY += height;
    return placed;
  });
  return { widgetInstances };
}
