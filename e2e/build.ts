import { build } from '../scripts/build';

/** Runs before the tests, so that they never see an old build. */
export default function buildFirst(): void {
  if (!build()) throw new Error('There is no build to test');
}
