import type { Ref } from 'react';

export interface DatePickerHandle {
  open(): void;
}

export interface DatePickerProps {
  ref: Ref<DatePickerHandle>;
  /** Where the picker opens; today without it. */
  value?: Date;
  mode?: 'date' | 'time';
  minDate?: Date;
  maxDate?: Date;
  confirmBtnText?: string;
  cancelBtnText?: string;
  onDateChange(date: Date): void;
}
