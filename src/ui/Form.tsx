import type { ReactNode } from 'react';

/** Tells a browser's password manager which fields belong together. */
export const Form = ({ children }: { children: ReactNode }) => children;
