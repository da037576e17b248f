import { setImmediate } from 'node:timers';
import { TextEncoder } from 'node:util';

import { configure } from '@testing-library/dom';

import '@/core/mobx';

// A busy machine may take its time.
configure({ asyncUtilTimeout: 10_000 });

// The backend runs in the same process, and its kit counts on this one.
globalThis.setImmediate ??= setImmediate;
globalThis.TextEncoder ??= TextEncoder;

// What the page's kit expects of a browser and jsdom lacks.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
