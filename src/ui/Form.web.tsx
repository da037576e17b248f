import type { ReactNode } from 'react';

/** Tells a browser's password manager which fields belong together. */
export const Form = ({ children }: { children: ReactNode }) => (
  // The fields submit themselves; the browser would load the page anew.
  <form style={{ display: 'contents' }} onSubmit={event => event.preventDefault()}>
    {children}
  </form>
);
