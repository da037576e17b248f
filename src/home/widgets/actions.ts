import { routeTable } from '@/core/services';
import { openLink } from '@/platform/openLink';

import type { WidgetParams } from '../customScreens/customScreen';

/** What a widget's press or button does; any other word does nothing. */
export enum ActionButtonType {
  INTERNAL = 'internal',
  EXTERNAL = 'external',
}

type RouteParams = Record<string, unknown>;

/**
 * The parameters of a route: the entity's id, then the members of a JSON text, which may replace it.
 * Nothing at all when the text is no JSON object.
 */
function routeParams(id: string | undefined, text: string | undefined): RouteParams | undefined {
  if (!text) return { id };
  try {
    const more: unknown = JSON.parse(text);
    if (typeof more !== 'object' || more === null || Array.isArray(more)) return undefined;
    return { id, ...more };
  } catch {
    return undefined;
  }
}

/** Opens the route with its `id` even when that is empty. */
export function openRedirect(route?: string, id?: string, paramsText?: string): void {
  const params = routeParams(id, paramsText);
  if (route && params) routeTable.current?.openFromOutside(route, params);
}

/** Opens the route, without `id` when that is empty. */
export function internalNavigation(route?: string, id?: string, paramsText?: string): void {
  const params = routeParams(id, paramsText);
  if (!route || !params) return;
  if (!params.id) delete params.id;
  routeTable.current?.openFromOutside(route, params);
}

/** Opens an address outside the app; one that nothing on the phone takes opens nothing. */
export function externalNavigation(address?: string): void {
  if (address) openLink(address).catch(() => undefined);
}

/** What the button of a widget does. */
export function runButtonAction(params: WidgetParams): void {
  switch (params.actionButtonType) {
    case ActionButtonType.EXTERNAL:
      return externalNavigation(params.actionButtonExternalLink);
    case ActionButtonType.INTERNAL:
      return internalNavigation(
        params.actionButtonRedirect,
        params.actionButtonEntityId,
        params.actionButtonParams,
      );
  }
}
