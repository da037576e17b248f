import type { Id } from '@/core/ids';
import { recordOf } from '@/core/keptAnswers';

/** The id, unless there is none: links and messages may come without, and then nothing can be asked. */
export function given(id: Id | undefined): Id {
  if (id === undefined || id === '' || Number.isNaN(id)) throw new Error('No id was given');
  return id;
}

/** The record that was asked for: one without its name is something else. */
export function named<T extends { title?: string; name?: string }>(record: T | undefined): T {
  const { title, name } = recordOf(record);
  if (!title && !name) throw new Error('Something else came in place of the record');
  return record!;
}
