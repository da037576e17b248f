import type { Id } from '@/core/api/endpoints/encode';

/** The id, unless there is none: links and messages may come without, and then nothing can be asked. */
export function given(id: Id | undefined): Id {
  if (id === undefined || id === '' || Number.isNaN(id)) throw new Error('No id was given');
  return id;
}
