import { showSuccess } from '@/core/banner';
import { showFailure } from '@/core/failure';

/** Whoever has gone on is told how it went, and stays: their page no longer waits for the answer. */
export async function tellWhoLeft<R>(
  isStillHere: () => boolean,
  answer: Promise<R>,
  success: string,
): Promise<R> {
  try {
    const result = await answer;
    if (!isStillHere()) showSuccess(success);
    return result;
  } catch (failure) {
    if (!isStillHere()) showFailure(failure);
    throw failure;
  }
}
