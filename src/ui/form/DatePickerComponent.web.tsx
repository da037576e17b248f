import { format } from 'date-fns/format';
import { useImperativeHandle, useRef, type CSSProperties } from 'react';

import { MODES, useTheme } from '@/core/theme';

import type { DatePickerProps } from './datePicker';

const FORMATS = { date: 'yyyy-MM-dd', time: 'HH:mm' };

// Hidden from the eye alone: the browser shows its picker under it.
const HIDDEN: CSSProperties = {
  position: 'absolute',
  bottom: 0,
  left: 0,
  width: '100%',
  height: 1,
  padding: 0,
  border: 0,
  opacity: 0,
  pointerEvents: 'none',
};

/** The browser's date picker; it shows once its `ref` is told to open. */
export function DatePickerComponent({
  ref,
  value,
  mode = 'date',
  minDate,
  maxDate,
  onDateChange,
}: DatePickerProps) {
  const { mode: theme } = useTheme();
  const input = useRef<HTMLInputElement>(null);
  const text = (date: Date | undefined) => date && format(date, FORMATS[mode]);

  useImperativeHandle(ref, () => ({ open: () => input.current?.showPicker() }), []);

  return (
    <input
      ref={input}
      type={mode}
      tabIndex={-1}
      aria-hidden
      // Without a date it is empty, or choosing today would change nothing and tell nobody.
      value={text(value) ?? ''}
      min={text(minDate)}
      max={text(maxDate)}
      style={{ ...HIDDEN, colorScheme: theme === MODES.LIGHT ? 'light' : 'dark' }}
      onChange={({ target }) => {
        if (!target.value) return;
        const before = value ?? new Date();
        const day = mode === 'date' ? target.value : format(before, FORMATS.date);
        const time = mode === 'time' ? target.value : format(before, FORMATS.time);
        onDateChange(new Date(`${day}T${time}`));
      }}
    />
  );
}
