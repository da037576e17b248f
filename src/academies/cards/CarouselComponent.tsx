import type { ComponentProps } from 'react';
import type { EventParams } from '@/core/analytics';
import type { Id } from '@/core/ids';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/pictures/ImageSlider';

interface Picture {
  imageURL: string;
  title: string;
}

interface CarouselProps extends Pick<
  ComponentProps<typeof ImageSlider>,
  'styles' | 'withOutOverLay' | 'parentOnScrollBeginDrag'
> {
  ads?: Picture[];
  articles?: (Picture & { articleId: Id })[];
  eventTitle?: string;
  eventParams?: EventParams;
  onPress?(route: 'articleDetails', articleId: Id | undefined): void;
  hideTitle?: boolean;
}

/** Ads or articles, page by page. */
export function CarouselComponent({
  ads,
  articles = [],
  eventTitle = '',
  onPress,
  hideTitle = false,
  ...slider
}: CarouselProps) {
  const { ARTICLE, SPORTS_AD } = ImageSliderDataTypes;
  return (
    <ImageSlider
      {...slider}
      size={ads ? ImageSliderSizes.SMALL : ImageSliderSizes.LARGE}
      eventTitle={eventTitle}
      imageSliderItems={(ads ?? articles).map(({ imageURL, title }, index) => ({
        id: ads ? index : Number(articles[index].articleId),
        imageURL,
        title: hideTitle ? undefined : title,
        type: ads ? SPORTS_AD : ARTICLE,
      }))}
      onPress={({ id }) => onPress?.('articleDetails', ads ? undefined : id)}
    />
  );
}
