import { observer } from 'mobx-react-lite';
import type { ComponentType, FunctionComponent } from 'react';

import type { Languages } from '@/core/enums';
import { useLanguage } from '@/core/hooks';

import type { WidgetParams } from '../customScreens/customScreen';

/** The distances between a widget and the edges of its place on the grid. */
export interface Paddings {
  marginStart: number;
  marginEnd: number;
  marginTop: number;
  marginBottom: number;
}

export interface WidgetProps {
  widgetParams: WidgetParams;
  defaultPaddings?: Paddings;
}

export interface DrawnWidgetProps extends WidgetProps {
  language: Languages;
}

/**
 * Draws the skeleton while `isLoading`, and the component otherwise. The component is drawn anew when
 * a store field that it reads changes, or the language.
 */
export function baseUIComponent(
  Component: FunctionComponent<DrawnWidgetProps>,
  Skeleton: ComponentType,
) {
  const Content = observer(Component);
  return function BaseUIComponent({
    isLoading = false,
    widgetParams = {},
    defaultPaddings,
  }: Partial<WidgetProps> & { isLoading?: boolean }) {
    const { language } = useLanguage();
    if (isLoading) return <Skeleton />;
    return (
      <Content widgetParams={widgetParams} defaultPaddings={defaultPaddings} language={language} />
    );
  };
}
