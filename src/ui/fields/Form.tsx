import type { ReactNode } from 'react';

export interface FormProps {
  /** Whose password the form sets, when no field of its own says so. */
  username?: string;
  children: ReactNode;
}

/** Tells a browser's password manager which fields belong together. */
export const Form = ({ children }: FormProps) => children;
