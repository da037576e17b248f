import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Typography, useTheme } from '@/core/theme';
import { SearchBar } from '@/ui/fields/SearchBar';
import { ListNewsItems } from '@/ui/ListNewsItems';
import { MIN_CONTENT_HEIGHT, ParallaxHeaderWithTabs } from '@/ui/pages/ParallaxHeaderWithTabs';
import { TabTooltipComponent } from '@/ui/pages/TabTooltipComponent';
import { TabViewComponent } from '@/ui/pages/TabViewComponent';
import { GalleryComponent } from '@/ui/pictures/GalleryComponent';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/pictures/ImageSlider';
import { LoadingBarSvgComponent } from '@/ui/pictures/LoadingBarSvgComponent';
import { VideoPlayerComponent } from '@/ui/pictures/VideoPlayerComponent';

import { pictures, recordFilm } from './pictures';

const ROUTES = ['About', 'Clubs', 'News', 'Gallery'].map(title => ({ key: title, title }));

export function ParallaxSample() {
  const [heights, setHeights] = useState(ROUTES.map(() => MIN_CONTENT_HEIGHT));
  return (
    <View style={{ flex: 1 }}>
      <ParallaxHeaderWithTabs
        headerImage={pictures[0]}
        logo={pictures[1]}
        restaurantName="Terrace"
        routes={ROUTES}
        tabsContentHeights={heights}
        renderScene={({ route }) => (
          <View
            style={{ padding: 16, gap: 16 }}
            onLayout={({ nativeEvent }) => {
              const index = ROUTES.indexOf(route);
              const height = Math.max(nativeEvent.layout.height, MIN_CONTENT_HEIGHT);
              setHeights(before => before.map((old, at) => (at === index ? height : old)));
            }}
          >
            {Array.from({ length: 30 }, (_, line) => (
              <Typography key={line}>
                {route.title} {line + 1}
              </Typography>
            ))}
          </View>
        )}
      />
      <TabTooltipComponent isWithParallaxHeader />
    </View>
  );
}

export const TabsSample = () => (
  <TabViewComponent
    routes={ROUTES.slice(0, 2)}
    renderScene={({ route }) => <Typography style={{ padding: 16 }}>{route.title}</Typography>}
  />
);

export function PicturesSample() {
  const [pressed, setPressed] = useState('');
  const items = pictures.map((imageURL, id) => ({
    id,
    imageURL,
    title: `Picture ${id + 1}`,
    type: ImageSliderDataTypes.SPORTS_AD,
  }));
  const gallery = pictures.map(imageURL => ({ imageURL, onPress: () => setPressed(imageURL) }));
  return (
    <ScrollView contentContainerStyle={{ gap: 16 }}>
      <ImageSlider
        imageSliderItems={items}
        size={ImageSliderSizes.SMALL}
        eventTitle="sports_ad"
        onPress={item => setPressed(item.title)}
      />
      <Typography testID="pressed">{pressed}</Typography>
      <GalleryComponent imagesURI={gallery.slice(0, 3)} />
      <GalleryComponent imagesURI={[{ ...gallery[1], videoURL: 'film' }, gallery[0]]} />
      <GalleryComponent imagesURI={[pictures[2]]} />
      <ListNewsItems
        item={{
          articleId: 1,
          title: 'The pool opens again on Friday',
          preview:
            'After two weeks of work the large pool has new tiles, new lights and warmer water.',
          imageURL: pictures[0],
          startDate: '2026-12-30',
          articleCategory: { title: 'Clubs' },
        }}
      />
      <ListNewsItems item={{ articleId: 2, title: 'An article without a picture or a category' }} />
    </ScrollView>
  );
}

export function MediaSample() {
  const { palette } = useTheme();
  const [wanted, setWanted] = useState('padel');
  const [film, setFilm] = useState<string>();
  useEffect(() => void recordFilm().then(setFilm), []);
  return (
    <View style={{ flex: 1, gap: 16 }}>
      <SearchBar placeHolderText="Search" onChangeText={() => undefined} />
      <SearchBar
        placeHolderText="Search"
        value={wanted}
        onChangeText={setWanted}
        pressClearIcon={() => setWanted('')}
      />
      <View style={{ alignItems: 'center' }}>
        <LoadingBarSvgComponent fill={palette.primary.value} border={palette.others.onSurface} />
      </View>
      {film && <VideoPlayerComponent videoURL={film} thumbnailVideo={pictures[0]} />}
      <VideoPlayerComponent videoURL="/missing.mp4" thumbnailVideo={pictures[1]} />
    </View>
  );
}
