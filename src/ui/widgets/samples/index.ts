import type { ComponentType } from 'react';

import { CodeSample } from './code';
import { FlowSample, SheetSample } from './flow';
import { FrameSample, HeadersSample, LoadingSample } from './frame';
import { FieldsSample } from './fields';

/** By the name that the page's address takes. */
export const samples: Record<string, ComponentType> = {
  headers: HeadersSample,
  frame: FrameSample,
  loading: LoadingSample,
  flow: FlowSample,
  sheet: SheetSample,
  fields: FieldsSample,
  code: CodeSample,
};
