/** How long others wait for one answer before they go on without it, in milliseconds. */
export const patience = { answer: 10_000 };

export class NotInTime extends Error {}

/** Rejects when the work takes longer. The work itself goes on, and still does what follows from it. */
export async function inTime<T>(work: Promise<T>, limit = patience.answer): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new NotInTime(`No answer within ${limit} ms`)), limit);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
