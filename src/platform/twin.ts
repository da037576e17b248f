/**
 * What the browser's stand-ins for phone services were told, newest last, so that a developer can
 * read it in the console (`tavrosa.calls`) and a test can look at all that left the app.
 */
export interface TwinCall {
  service: string;
  call: string;
  args: unknown[];
}

const KEPT = 1000;
const calls: TwinCall[] = [];

export function record(service: string, call: string, ...args: unknown[]): void {
  calls.push({ service, call, args });
  if (calls.length > KEPT) calls.splice(0, calls.length - KEPT);
}

export const recordedCalls = (service?: string): TwinCall[] =>
  service ? calls.filter(call => call.service === service) : [...calls];

/** Lets a developer or a test reach a stand-in from the page: `tavrosa.push.deliver(…)`. */
export function expose(name: string, value: unknown): void {
  const page = globalThis as { tavrosa?: Record<string, unknown> };
  page.tavrosa = { ...page.tavrosa, [name]: value };
}

expose('calls', calls);
