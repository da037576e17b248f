import type { FormProps } from './Form';

/** Tells a browser's password manager which fields belong together. */
export const Form = ({ username, children }: FormProps) => (
  // The fields submit themselves; the browser would load the page anew.
  <form style={{ display: 'contents' }} onSubmit={event => event.preventDefault()}>
    {username && <input hidden readOnly autoComplete="username" value={username} />}
    {children}
  </form>
);
