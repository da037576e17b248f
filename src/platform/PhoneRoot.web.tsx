import type { ReactNode } from 'react';

/** A browser brings gestures and keyboard handling itself. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => children;
