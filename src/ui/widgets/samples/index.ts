import type { ComponentType } from 'react';

import { CodeSample } from './code';
import { MediaSample, ParallaxSample, PicturesSample, TabsSample } from './details';
import { FieldsSample } from './fields';
import { FlowSample, SheetSample } from './flow';
import { FormKitSample, PickersSample, SheetsSample } from './forms';
import { FrameSample, HeadersSample, LoadingSample } from './frame';
import { RegistrySample } from './registry';
import {
  DropdownSample,
  FailureSample,
  PickerSample,
  RequestSample,
  SuccessSample,
} from './screens';

/** By the name that the page's address takes. */
export const samples: Record<string, ComponentType> = {
  code: CodeSample,
  headers: HeadersSample,
  frame: FrameSample,
  loading: LoadingSample,
  flow: FlowSample,
  sheet: SheetSample,
  fields: FieldsSample,
  formKit: FormKitSample,
  pickers: PickersSample,
  sheets: SheetsSample,
  parallax: ParallaxSample,
  tabs: TabsSample,
  pictures: PicturesSample,
  media: MediaSample,
  dropdownOptions: DropdownSample,
  pickerScreen: PickerSample,
  requestSubmitted: RequestSample,
  successedScreen: SuccessSample,
  failureScreen: FailureSample,
  images: RegistrySample,
};
