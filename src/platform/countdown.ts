import { AppState } from 'react-native';

/**
 * Tells each time that another `interval` has passed, until there were `most`, and returns how to stop.
 * It goes by the clock, since the timers of a locked phone stand still.
 */
export function countIntervals(
  most: number,
  interval: number,
  tell: (passed: number) => void,
): () => void {
  const start = Date.now();
  const look = () => {
    const passed = Math.min(most, Math.round((Date.now() - start) / interval));
    if (passed === most) stop();
    tell(passed);
  };
  const timer = setInterval(look, interval);
  const waking = AppState.addEventListener('change', look);
  const stop = () => {
    clearInterval(timer);
    waking.remove();
  };
  return stop;
}
