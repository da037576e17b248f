import { createContext, useContext, useMemo, useState, type ComponentType } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

import { config } from '@/core/config';

import type { WidgetInstance } from '../customScreens/customScreen';
import type { Paddings } from './baseUIComponent';

export const COLUMNS = Number(config.GRID_COLUMN_COUNT);
/** Where the design's widths stop growing, as on tablets and in wide browser windows. */
const WIDEST = 576;

interface DrawnWidgetProps {
  widget: Pick<WidgetInstance, 'widgetKey' | 'params'>;
  defaultPaddings: Paddings;
}

interface Grid {
  /** The side of a cell. */
  unit: number;
  /** Draws a widget of any kind, for widgets that hold others. */
  Widget: ComponentType<DrawnWidgetProps>;
}

const GridContext = createContext<Grid>({ unit: 0, Widget: () => null });
export const GridProvider = GridContext.Provider;
export const useGrid = () => useContext(GridContext);

/** A grid whose full row spans the width that the screen has. */
export function useMeasuredGrid(Widget: Grid['Widget']) {
  const window = useWindowDimensions();
  const [measured, setMeasured] = useState<number>();
  const unit = Math.min(measured ?? window.width, WIDEST) / COLUMNS;
  const grid = useMemo(() => ({ unit, Widget }), [unit, Widget]);
  // A screen that is covered by another one has no width, and would lose its place with its height.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    layout.width > 0 && setMeasured(layout.width);
  return { grid, onLayout };
}
