import { Component, type ComponentType, type ReactNode } from 'react';

import { FirebaseCrashlytics } from '@/core/telemetry';

import { AccountControlWidget } from '../widgets/AccountControlWidget';
import type { Paddings, WidgetProps } from '../widgets/baseUIComponent';
import { CardReceivalWidget } from '../widgets/CardReceivalWidget';
import { ClubOccupancyWidget } from '../widgets/ClubOccupancyWidget';
import { DescriptionWidget } from '../widgets/DescriptionWidget';
import { GeneralWidget } from '../widgets/GeneralWidget';
import { HeaderInfoWidget } from '../widgets/HeaderInfoWidget';
import { HomePointsWidget } from '../widgets/HomePointsWidget';
import { HorizontalWidget } from '../widgets/HorizontalWidget';
import { IconWidget } from '../widgets/IconWidget';
import { ImageWidget } from '../widgets/ImageWidget';
import { NoPointsWidget } from '../widgets/NoPointsWidget';
import { PointsWidget } from '../widgets/PointsWidget';
import { SliderWidget } from '../widgets/SliderWidget';
import { TabWidget } from '../widgets/TabWidget';
import { ThmbnailWidget } from '../widgets/ThmbnailWidget';
import { TitleWidget } from '../widgets/TitleWidget';
import { VerticalWidget } from '../widgets/VerticalWidget';
import type { WidgetInstance, WidgetKey } from './customScreen';

const components: Record<WidgetKey, ComponentType<WidgetProps>> = {
  GENERAL_WIDGET: GeneralWidget,
  IMAGE_WIDGET: ImageWidget,
  THUMBNAIL_WIDGET: ThmbnailWidget,
  HORIZONTAL_WIDGET: HorizontalWidget,
  VERTICAL_WIDGET: VerticalWidget,
  CLUB_OCCUPANCY_WIDGET: ClubOccupancyWidget,
  SLIDER_WIDGET: SliderWidget,
  ICON_WIDGET: IconWidget,
  TAB_WIDGET: TabWidget,
  TITLE_WIDGET: TitleWidget,
  POINTS_WIDGET: PointsWidget,
  HEADER_INFO_WIDGET: HeaderInfoWidget,
  ACCOUNT_CONTROL_WIDGET: AccountControlWidget,
  DESCRIPTION_WIDGET: DescriptionWidget,
  NO_POINTS_WIDGET: NoPointsWidget,
  HOME_POINTS_WIDGET: HomePointsWidget,
  CARD_RECEIVAL_WIDGET: CardReceivalWidget,
};

interface Props {
  widget: Pick<WidgetInstance, 'widgetKey' | 'params'>;
  defaultPaddings: Paddings;
}

/** The component of a widget's kind; a kind that the app doesn't know draws nothing. */
export function Widget({ widget, defaultPaddings }: Props) {
  const { widgetKey, params } = widget;
  if (!Object.hasOwn(components, widgetKey)) return null;
  const Known = components[widgetKey as WidgetKey];
  return (
    <WidgetBoundary widget={widget}>
      <Known widgetParams={params ?? {}} defaultPaddings={defaultPaddings} />
    </WidgetBoundary>
  );
}

interface BoundaryProps {
  widget: Props['widget'];
  children: ReactNode;
}

/** Keeps a widget that the server sent broken from taking the screen with it, until it sends another. */
class WidgetBoundary extends Component<BoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    FirebaseCrashlytics.recordError(error);
  }

  componentDidUpdate(before: BoundaryProps, { hasFailed }: { hasFailed: boolean }) {
    if (hasFailed && before.widget !== this.props.widget) this.setState({ hasFailed: false });
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
