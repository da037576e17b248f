import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useInterval } from '@/ui/hooks';

export enum CounterStatus {
  STOPPED,
  RUNNING,
  PAUSED,
  COMPLETED,
}

/**
 * Counts by `step` every `interval` milliseconds while the screen is in front. With `autoStart` the
 * count begins anew each time the screen comes to the front.
 */
export function useCounter(
  initialValue: number,
  step: number,
  interval: number,
  endValue: number,
  autoStart = false,
) {
  const isFocused = useIsFocused();
  const [counter, setCounter] = useState(initialValue);
  const [status, setStatus] = useState(autoStart ? CounterStatus.RUNNING : CounterStatus.STOPPED);

  const startCounter = useCallback(() => {
    setCounter(initialValue);
    setStatus(CounterStatus.RUNNING);
  }, [initialValue]);

  const stopCounter = (isCompleted = false) => {
    setCounter(initialValue);
    setStatus(isCompleted ? CounterStatus.COMPLETED : CounterStatus.STOPPED);
  };

  const tick = () => {
    const isOver = step > 0 ? counter >= endValue : counter <= endValue;
    if (isOver) stopCounter(true);
    else setCounter(counter + step);
  };
  useInterval(tick, isFocused && status === CounterStatus.RUNNING ? interval : null);

  useFocusEffect(
    useCallback(() => {
      if (autoStart) startCounter();
    }, [autoStart, startCounter]),
  );

  return {
    counter,
    status,
    startCounter,
    stopCounter,
    pauseCounter: () => setStatus(CounterStatus.PAUSED),
    resumeCounter: () => setStatus(CounterStatus.RUNNING),
  };
}
