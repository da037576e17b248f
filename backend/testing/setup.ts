import type { EventEmitter } from 'node:events';
import { setImmediate } from 'node:timers';
import { TextEncoder } from 'node:util';

import { configure } from '@testing-library/dom';

import '@/core/mobx';

// A busy machine may take its time.
configure({ asyncUtilTimeout: 10_000 });

// The backend runs in the same process, and its kit counts on this one.
globalThis.setImmediate ??= setImmediate;
globalThis.TextEncoder ??= TextEncoder;

// As wide as a phone: what is measured in screens divides by it. The build's tests have no page.
if (globalThis.document) {
  Object.defineProperty(document.documentElement, 'clientWidth', { value: 414 });
}

// jsdom reports each connection that a test breaks, which is what the test is about.
const { _virtualConsole: reports } = globalThis as { _virtualConsole?: EventEmitter };
const [report] = reports?.listeners('jsdomError') ?? [];
reports?.removeAllListeners('jsdomError').on('jsdomError', (error: { type?: string }) => {
  if (error.type !== 'XMLHttpRequest') report?.(error);
});

// What the page's kit expects of a browser and jsdom lacks.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
