import type { RequestHandler } from 'express';

import { promises } from './areas/promises';
import type { Club } from './club';
import type { Services } from './http';

interface Field {
  mayBeMissing: boolean;
  isNumber: boolean;
}

const KNOWN: Field = { mayBeMissing: false, isNumber: true };

/** What wraps answers everywhere. */
const ENVELOPE = 'data message?';

function read(promise: string): Map<string, Field> {
  const fields = `${ENVELOPE} ${promise}`
    .trim()
    .split(/\s+/)
    .map(field => {
      const [, name, marks] = /^(.+?)([#?]*)$/.exec(field)!;
      return [name, { mayBeMissing: marks.includes('?'), isNumber: marks.includes('#') }] as const;
    });
  return new Map(fields);
}

/** An answer with no more in it than is promised: what may be missing is null or left out, by turns. */
export function barest(answer: unknown, promise: string): unknown {
  const fields = read(promise);
  let turn = 0;
  const strip = (value: unknown, within: string, { isNumber }: Field): unknown => {
    if (Array.isArray(value)) return value.map(entry => strip(entry, within, KNOWN));
    if (typeof value === 'number') return isNumber ? value : String(value);
    if (typeof value !== 'object' || value === null) return value;
    return Object.fromEntries(
      Object.entries(value).flatMap(([name, part]): [string, unknown][] => {
        const field = fields.get(`${within}.${name}`) ?? fields.get(name) ?? fields.get('*');
        if (!field) return [];
        if (!field.mayBeMissing) return [[name, strip(part, name, field)]];
        turn += 1;
        return turn % 2 ? [[name, null]] : [];
      }),
    );
  };
  return strip(answer, '', KNOWN);
}

/** Has a service answer as barely as it may, while the club does. */
export const answerBarely =
  (service: string, club: () => Club): RequestHandler =>
  (request, response, next) => {
    const send = response.json.bind(response);
    response.json = body => {
      const { path } = (request.route ?? {}) as { path?: string };
      const promise = promises[service as keyof Services]?.[`${request.method} ${path}`];
      const isWhole = !club().answersBarely || response.statusCode >= 400 || promise === undefined;
      return send(isWhole ? body : barest(body, promise));
    };
    next();
  };
