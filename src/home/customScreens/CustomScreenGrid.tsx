import { useDeferredValue, type ReactElement } from 'react';
import { ScrollView, useWindowDimensions, View, type RefreshControlProps } from 'react-native';

import { createStyles, useTheme } from '@/core/theme';

import type { Paddings } from '../widgets/baseUIComponent';
import { COLUMNS, GridProvider, useMeasuredGrid } from '../widgets/grid';
import type { WidgetInstance } from './customScreen';
import { Widget } from './Widget';

interface CustomScreenGridProps {
  widgetInstances: WidgetInstance[];
  /** The control that the list is pulled down with. */
  onRefresh: ReactElement<RefreshControlProps>;
}

/** Draws each widget at its place, later ones over earlier ones. */
export function CustomScreenGrid({ widgetInstances, onRefresh }: CustomScreenGridProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { grid, onLayout } = useMeasuredGrid(Widget);
  const { unit } = grid;
  // One widget without a proper place would leave the whole screen without a height.
  const widgets = widgetInstances.filter(isPlaced);
  const bottom = Math.max(0, ...widgets.map(({ startY, height }) => startY + height));
  // The first screenful shows before the widgets below it are drawn.
  const windowHeight = useWindowDimensions().height;
  const isComplete = useDeferredValue(true, false);
  const isDrawn = ({ startY }: WidgetInstance) => isComplete || startY * unit < windowHeight;

  return (
    <ScrollView
      style={styles.list}
      contentContainerStyle={{
        // The round tab button rises over the foot of the list.
        height: bottom * unit + spacing(3),
        width: COLUMNS * unit,
        alignSelf: 'center',
      }}
      showsVerticalScrollIndicator={false}
      refreshControl={onRefresh}
      onLayout={onLayout}
    >
      <GridProvider value={grid}>
        {widgets.map(
          (widget, index) =>
            isDrawn(widget) && (
              <View
                key={index}
                style={{
                  position: 'absolute',
                  start: widget.startX * unit,
                  top: widget.startY * unit,
                  width: widget.width * unit,
                  height: widget.height * unit,
                }}
              >
                <Widget widget={widget} defaultPaddings={paddingsOf(widget, bottom, spacing)} />
              </View>
            ),
        )}
      </GridProvider>
    </ScrollView>
  );
}

const isPlaced = (widget: Partial<WidgetInstance> | null): boolean =>
  [widget?.startX, widget?.startY, widget?.width, widget?.height].every(Number.isFinite);

/** A full step towards the edges of the screen, half a step between neighbours. */
export function paddingsOf(
  { startX, startY, width, height }: Pick<WidgetInstance, 'startX' | 'startY' | 'width' | 'height'>,
  bottom: number,
  spacing: (steps: number) => number,
): Paddings {
  const step = (isAtEdge: boolean) => spacing(isAtEdge ? 1 : 0.5);
  return {
    marginStart: step(startX === 0),
    marginEnd: step(startX + width === COLUMNS),
    marginTop: step(startY === 0),
    marginBottom: step(startY + height === bottom),
  };
}

export function CustomScreenGridSkeleton() {
  return <View style={useStyles().list} />;
}

const useStyles = createStyles(({ palette }) => ({
  list: { flex: 1, backgroundColor: palette.others.background },
}));
