import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { usePassed } from '@/ui/hooks';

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
  const [run, setRun] = useState({
    from: initialValue,
    status: autoStart ? CounterStatus.RUNNING : CounterStatus.STOPPED,
  });
  const isRunning = run.status === CounterStatus.RUNNING;
  // The end value shows for an interval too.
  const most = Math.ceil((endValue - run.from) / step) + 1;
  const passed = usePassed(isFocused && isRunning ? run : null, interval, most);
  const isOver = isRunning && passed === most;
  const counter = isOver ? initialValue : run.from + passed * step;

  const startCounter = useCallback(
    () => setRun({ from: initialValue, status: CounterStatus.RUNNING }),
    [initialValue],
  );

  useFocusEffect(
    useCallback(() => {
      if (autoStart) startCounter();
    }, [autoStart, startCounter]),
  );

  return {
    counter,
    status: isOver ? CounterStatus.COMPLETED : run.status,
    startCounter,
    stopCounter: (isCompleted = false) =>
      setRun({
        from: initialValue,
        status: isCompleted ? CounterStatus.COMPLETED : CounterStatus.STOPPED,
      }),
    pauseCounter: () => setRun({ from: counter, status: CounterStatus.PAUSED }),
    resumeCounter: () => setRun({ from: counter, status: CounterStatus.RUNNING }),
  };
}
