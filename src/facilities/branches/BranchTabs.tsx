import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { LoadingState } from '@/core/enums';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { academies } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, Spinner } from '@/core/theme';
import { MIN_CONTENT_HEIGHT, ParallaxHeaderWithTabs } from '@/ui/pages/ParallaxHeaderWithTabs';
import { TabTooltipComponent } from '@/ui/pages/TabTooltipComponent';
import { useTabLayout } from '@/ui/pages/useTabLayout';
import { GalleryTab } from '@/ui/pictures/GalleryTab';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import { usePictureViewer } from '@/ui/pictures/usePictureViewer';

import { AcademyComponent } from './AcademyComponent';
import { BranchGates } from './BranchGates';
import { branchStore, type BranchAcademy, type BranchProfile } from './BranchStore';
import { FacilitiesComponent } from './FacilitiesComponent';
import { restructureFacilities } from './facilityGroups';
import { MapComponent } from './MapComponent';
import { RestaurantlocationCard } from './RestaurantlocationCard';

const KEYS = [
  'academies',
  'facilities',
  'gallery',
  'masterPlan',
  'location',
  'gates',
  'restaurants',
] as const;
type Tab = (typeof KEYS)[number];

interface TabProps {
  branch: BranchProfile;
}

interface TabDetails {
  title: string;
  /** Its name in the analytics. */
  subPage: string;
  Content: ComponentType<TabProps>;
}

const TABS: Record<Tab, TabDetails> = {
  academies: { title: 'ACADEMIES', subPage: 'academies', Content: observer(AcademiesTab) },
  facilities: { title: 'FACILITIES', subPage: 'facilities', Content: observer(FacilitiesTab) },
  gallery: {
    title: 'GALLERY',
    subPage: 'gallery',
    Content: ({ branch }) => <GalleryTab gallery={branch.branchGallery} />,
  },
  masterPlan: { title: 'MASTER_PLAN', subPage: 'map', Content: MasterPlanTab },
  location: {
    title: 'LOCATION',
    subPage: 'location',
    Content: ({ branch: { title, ...branch } }) => <MapComponent {...branch} label={title} />,
  },
  gates: {
    title: 'BRANCH_GATES',
    subPage: 'gates',
    Content: ({ branch }) => <BranchGates gates={branch.gates} />,
  },
  restaurants: {
    title: 'RESTAURANTS',
    subPage: 'restaurants',
    Content: observer(RestaurantsTab),
  },
};

/** What there is to know about a branch, under its picture. */
export function BranchTabs({ branch }: TabProps) {
  const styles = useStyles();
  const { measure, layout } = useTabLayout(KEYS, 3);
  return (
    <>
      <ParallaxHeaderWithTabs
        {...layout}
        headerImage={branch.branchImage}
        routes={KEYS.map(key => ({ key, title: translate(TABS[key].title) }))}
        renderScene={({ route }) => {
          const { Content } = TABS[route.key as Tab];
          return (
            <View style={styles.scene} onLayout={measure(route.key)}>
              <Content branch={branch} />
            </View>
          );
        }}
        onChangeTabIndex={index =>
          Analytics.LogEventScreenViewed(
            new ScreenViewedEvent(ScreenNames.Branch_Details_Screen, {
              source: ScreenNames.BRANCHES_LIST_SCREEN,
              sub_page: TABS[KEYS[index]].subPage,
            }),
          )
        }
      />
      <TabTooltipComponent isWithParallaxHeader />
    </>
  );
}

async function openAcademy({ academyId }: BranchAcademy): Promise<void> {
  await academies.current?.setCurrentAcademy({ academyId, isSubscribedTo: false });
  navigationStore.openRoute('academyDetails', {
    openSchedule: false,
    source: ScreenNames.Branch_Details_Screen,
  });
}

function AcademiesTab() {
  const hasScreen = useHasScreen();
  return branchStore.academies.map(academy => (
    <AcademyComponent
      key={academy.academyId}
      academy={academy}
      isLoggedIn={memberStore.isLoggedIn}
      sourceScreen="club_details_academy_card"
      onPress={hasScreen('academyDetails') ? () => openAcademy(academy) : undefined}
    />
  ));
}

function FacilitiesTab() {
  if (branchStore.isLoadingBranchFacilities) return <Spinner />;
  return restructureFacilities(branchStore.facilities).map(group => (
    <FacilitiesComponent key={group.facilityCategoryId} facilityList={group} />
  ));
}

function MasterPlanTab({ branch: { masterPlanImageURL = '' } }: TabProps) {
  const styles = useStyles();
  const open = usePictureViewer([[masterPlanImageURL]]);
  return (
    <TouchableOpacity
      accessibilityRole={open ? 'button' : 'image'}
      accessibilityLabel={translate('MASTER_PLAN')}
      disabled={!open}
      onPress={() => open?.(0)}
    >
      <ImageWithFallBack
        source={{ uri: masterPlanImageURL }}
        fallBackUrl={images.placeHolder}
        resizeMode="contain"
        style={styles.plan}
      />
    </TouchableOpacity>
  );
}

function RestaurantsTab({ branch }: TabProps) {
  if (branchStore.branchRestaurantsState === LoadingState.LOADING) return <Spinner />;
  return branchStore.branchRestaurants.map(({ restaurantId, title, restaurantImages }) => (
    <RestaurantlocationCard
      key={restaurantId}
      label={title}
      image={restaurantImages?.[0]?.imageURL}
      branchId={branch.branchId}
      latitude={branch.latitude}
      longitude={branch.longitude}
    />
  ));
}

const useStyles = createStyles(({ spacing }) => ({
  scene: { gap: spacing(2), padding: spacing(2) },
  plan: { width: '100%', height: MIN_CONTENT_HEIGHT / 2.5 },
}));
