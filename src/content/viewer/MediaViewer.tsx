import { useEffect, useState, type ReactNode } from 'react';
import { Image, Platform, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { setImmersive } from '@/platform/immersive';
import { useIsShown } from '@/platform/useIsShown';
import { VideoSurface } from '@/platform/VideoSurface';
import { useBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';

import type { ViewedEntry } from './viewedPictures';
import { ZoomablePages } from './ZoomablePages';

interface MediaViewerProps {
  entries: ViewedEntry[];
  /** The entry shown first. */
  start: number;
  onClose(): void;
}

const immerse = (isImmersive: boolean) =>
  void setImmersive(isImmersive).catch(() => console.debug('The screen was not turned'));

/** Pictures over the whole screen, one after another, and the films behind some of them. */
export function MediaViewer({ entries, start, onClose }: MediaViewerProps) {
  const styles = useStyles();
  const [film, setFilm] = useState<string>();
  const [page, setPage] = useState(start);
  const [isFullScreen, setIsFullScreen] = useState(false);

  // A message may open another page above the film.
  const isShown = useIsShown();
  const isTurned = isShown && isFullScreen;
  useEffect(() => {
    if (!isTurned) return;
    immerse(true);
    return () => immerse(false);
  }, [isTurned]);

  const goBack = () => {
    if (isFullScreen) setIsFullScreen(false);
    else if (film) setFilm(undefined);
    else onClose();
    return true;
  };
  useBackButton(() => isShown && goBack());

  if (film) {
    return (
      <View style={styles.screen}>
        {!isFullScreen && <Header styles={styles.header} backColor="#fff" onPress={goBack} />}
        <View style={[styles.film, isFullScreen && styles.full]}>
          <VideoSurface
            source={film}
            isPaused
            isMuted
            hasControls
            fit="contain"
            onLoad={() => {}}
            onEnd={() => {}}
          />
          {Platform.OS === 'android' && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={translate(isFullScreen ? 'VIDEO_SMALLER' : 'VIDEO_LARGER')}
              style={styles.toggle}
              onPress={() => setIsFullScreen(!isFullScreen)}
            >
              <Image source={images.videoPlayer.fullscreen} style={styles.toggleIcon} />
            </TouchableOpacity>
          )}
        </View>
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <Header styles={styles.header} backColor="#fff" onPress={goBack} />
      {entries.length > 0 && (
        <ZoomablePages
          start={page}
          count={entries.length}
          onClose={onClose}
          renderPage={index => {
            const { url, videoURL } = entries[index];
            const picture = (
              <Image
                source={{ uri: url }}
                resizeMode="contain"
                accessibilityLabel={translate('GALLERY_PICTURE', { number: index + 1 })}
                style={styles.picture}
              />
            );
            if (!videoURL) return picture;
            return (
              <Cover url={url}>
                {picture}
                <View style={styles.veil}>
                  <TouchableOpacity
                    accessibilityRole="button"
                    accessibilityLabel={translate('PLAY')}
                    activeOpacity={0.8}
                    onPress={() => {
                      setPage(index);
                      setFilm(videoURL);
                    }}
                  >
                    <Image source={images.galleryComponent.playButton} style={styles.play} />
                  </TouchableOpacity>
                </View>
              </Cover>
            );
          }}
        />
      )}
      {entries.length === 0 && (
        <Typography textAlign="center" style={styles.nothing}>
          {translate('GALLERY_EMPTY')}
        </Typography>
      )}
    </View>
  );
}

/** As large as the picture shows, so that the veil ends where the picture does. */
function Cover({ url, children }: { url: string; children: ReactNode }) {
  const [aspectRatio, setAspectRatio] = useState(16 / 9);
  useEffect(() => {
    const keep = (width: number, height: number) => setAspectRatio(width / height);
    Image.getSize(url, keep, () => {});
  }, [url]);
  return <View style={{ width: '100%', maxHeight: '100%', aspectRatio }}>{children}</View>;
}

// Pictures are looked at on black in every theme.
const useStyles = createStyles(({ spacing }) => ({
  screen: { flex: 1, backgroundColor: '#000' },
  header: { backgroundColor: '#000' },
  picture: { width: '100%', height: '100%' },
  veil: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  play: { width: 96, height: 96 },
  film: { width: '100%', aspectRatio: 16 / 9 },
  full: { position: 'absolute', inset: 0, height: '100%', aspectRatio: undefined },
  toggle: { position: 'absolute', top: 0, end: 0, padding: spacing(2) },
  toggleIcon: { width: 16, height: 16 },
  nothing: { marginTop: spacing(10), color: '#fff' },
}));
