import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { images } from '@/assets/images';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { branchStore } from '@/facilities/branches/BranchStore';
import { homeStore, type GalleryItem } from '@/home/HomeStore';
import { fetchInternetReachable, useInternetReachable } from '@/platform/network';
import { RefreshControl } from '@/platform/RefreshControl';
import { useReconnected } from '@/ui/hooks';
import { IconButtonComponent } from '@/ui/IconButtonComponent';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';
import { GalleryComponent } from '@/ui/pictures/GalleryComponent';

import { GalleryFilter, type Choices } from './GalleryFilter';

/** The academy is the narrower choice. */
const asked = ({ branchId, academyId, category }: Choices) => ({
  ...(academyId === undefined ? { branchId } : { academyId }),
  ...(category !== undefined && { [config.GALLERY_CATEGORY_KEY]: category }),
});

function openPicture(selectedIndex: number): void {
  navigationStore.navigateTo('imageView', { img: homeStore.gallery, selectedIndex });
}

/** The rows as they are, each picture with the way to the viewer. */
const pressable = (rows: GalleryItem[][]) =>
  rows.map((row, at) =>
    row.map((item, place) => ({ ...item, onPress: () => openPicture(at * 3 + place) })),
  );

/** Only the filter needs them, so that without internet nobody is told of a failure. */
async function loadBranches(): Promise<void> {
  const isMissing = branchStore.allBranchesList.length === 0;
  if (isMissing && (await fetchInternetReachable())) await branchStore.getAllBranches();
}

/** The club's pictures and films, all of them or those of a branch or an academy. */
export default observer(function GalleryScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const isFocused = useIsFocused();
  const [choices, setChoices] = useState<Choices>({});
  const [isApplied, setIsApplied] = useState(false);
  const [isModalShown, setIsModalShown] = useState(false);
  const isOnline = useInternetReachable();
  const { askedGallery, galleryLoading, galleryFailed } = homeStore;
  const hasChoice = Object.values(choices).some(choice => choice !== undefined);

  useEffect(() => {
    void homeStore.getAllGalleries();
    void loadBranches();
  }, []);

  const pressFilter = () => {
    if (isApplied) {
      setIsApplied(false);
      setChoices({});
      void homeStore.getAllGalleries();
    } else {
      setIsModalShown(true);
    }
  };
  const showChosen = () => {
    setIsApplied(hasChoice);
    return homeStore.getAllGalleries(asked(choices));
  };
  const apply = () => {
    setIsModalShown(false);
    return showChosen();
  };

  useReconnected(() => {
    void loadBranches();
    if (galleryFailed) void showChosen();
  });

  const placeholder = () => {
    if (galleryFailed) {
      return isOnline ? <LoadFailed onRetry={showChosen} /> : <NoInternetPlaceHolder />;
    }
    if (!askedGallery) return <BackendResourceWrapper state={LoadingState.LOADING} />;
    return (
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.empty}>
        {translate('GALLERY_EMPTY')}
      </Typography>
    );
  };

  return (
    <View style={styles.screen}>
      <Header
        title={translate('GALLERY')}
        onPress={() => navigationStore.resetToTab(TABS.MENU)}
        customRightButton={
          <IconButtonComponent
            headerIcon={images.shared.filterImage}
            label={translate(isApplied ? 'CANCEL_FILTER' : 'GALLERY_FILTER')}
            isModalOpen={hasChoice}
            onPress={pressFilter}
          />
        }
      />
      <FlatList
        data={pressable(askedGallery ?? [])}
        keyExtractor={(_row, index) => String(index)}
        renderItem={({ item }) => <GalleryComponent imagesURI={item} />}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.rows}
        ListEmptyComponent={placeholder()}
        refreshControl={
          <RefreshControl
            refreshing={galleryLoading && !!askedGallery}
            onRefresh={() => void showChosen()}
            tintColor={palette.primary.value}
            colors={[palette.primary.value]}
          />
        }
      />
      <GalleryFilter
        // The list of choices opens as a screen, below which the filter waits.
        visible={isModalShown && isFocused}
        choices={choices}
        onChange={setChoices}
        onApply={apply}
        onBack={() => setIsModalShown(false)}
        onClose={() => {
          setIsModalShown(false);
          if (!isApplied) setChoices({});
        }}
      />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  rows: { flexGrow: 1 },
  empty: { marginTop: spacing(8) },
}));
