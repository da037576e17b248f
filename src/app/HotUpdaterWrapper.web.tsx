import type { ComponentType } from 'react';

/** A browser loads the newest scripts at every start. */
export const HotUpdaterWrapper = (App: ComponentType): ComponentType => App;
