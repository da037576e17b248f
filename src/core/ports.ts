/**
 * How a lower floor of the app uses a higher one without knowing it: it declares what it needs as a
 * port, or what happened as an event, and the higher floor fills in or listens when the app starts.
 */
export interface Port<T extends object> {
  fill(provider: T): void;
  /** The provider, or nothing while no area of the app fills the port. */
  readonly current: T | undefined;
}

export function createPort<T extends object>(): Port<T> {
  let provider: T | undefined;
  return {
    fill(value) {
      provider = value;
    },
    get current() {
      return provider;
    },
  };
}

type Listener<A extends unknown[]> = (...args: A) => unknown;

export interface AppEvent<A extends unknown[]> {
  /** Returns how to stop listening. */
  listen(listener: Listener<A>): () => void;
  /** Starts all listeners at once; one that fails or takes long doesn't keep the others from running. */
  emit(...args: A): Promise<void>;
}

export function createEvent<A extends unknown[] = []>(): AppEvent<A> {
  const listeners = new Set<Listener<A>>();
  return {
    listen(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    async emit(...args) {
      const run = async (listener: Listener<A>) => {
        try {
          await listener(...args);
        } catch (error) {
          console.warn('A listener failed', error instanceof Error ? error.message : error);
        }
      };
      await Promise.all([...listeners].map(run));
    },
  };
}
