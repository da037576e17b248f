import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { RecordPage } from '@/ui/pages/RecordPage';

import { academyStore, pageOfAcademy } from '../AcademyStore';
import { IDOrigin } from '../SRSstore';
import { academyScheduleStore } from './AcademyScheduleStore';
import { AcademyTabs } from './AcademyTabs';
import { closeAcademyPage, openAcademyPage, recordOf, useOpenedAcademy } from './openedAcademy';

const TITLES = { about: 'ABOUT_ACADEMY', clubs: 'CLUBS', news: 'NEWS', gallery: 'GALLERY' };

/** The page of the academy that was chosen with `setCurrentAcademy`. */
const AcademyDetailsScreen = observer(function AcademyDetailsScreen() {
  const { source } = useRouteParams('academyDetails');
  const { selection, subscription } = useOpenedAcademy();
  const [isPreparing, setIsPreparing] = useState(true);
  const { academyId, dataSource = IDOrigin.Local } = selection ?? {};
  const isChosen = academyId !== undefined;
  const page = isChosen ? pageOfAcademy(academyId, dataSource) : '';

  useEffect(() => {
    if (!isChosen) navigationStore.replace('academies');
  }, [isChosen]);
  useEffect(
    () => () => {
      closeAcademyPage(page);
      academyStore.resetSelectedSubscribedAcademy();
    },
    [page],
  );
  if (!isChosen) return null;

  const open = async () => {
    setIsPreparing(true);
    await openAcademyPage(() => academyStore.getAcademyById(academyId, dataSource));
    if (selection?.isSubscribedTo && subscription && recordOf(page)) {
      const { branchId, levelId, ageBracketId } = subscription;
      const now = new Date();
      await academyScheduleStore.getSchedule(
        academyId,
        Number(branchId),
        levelId,
        ageBracketId,
        now.getFullYear(),
        now.getMonth(),
      );
    }
    setIsPreparing(false);
  };

  return (
    <RecordPage
      id={page}
      record={recordOf(page)}
      idOf={academy => academy.page}
      load={open}
      header={
        <Header
          title={recordOf(page)?.title ?? ''}
          customRightButton={academyScheduleStore.shownMonth && <ScheduleButton />}
        />
      }
    >
      {({ description, detailsPageBackgroundImageURL, branches, academyGallery }) =>
        isPreparing || academyStore.isLoading ? (
          <BackendResourceWrapper state={LoadingState.LOADING} />
        ) : (
          <AcademyTabs
            headerImage={detailsPageBackgroundImageURL}
            titles={TITLES}
            about={<Typography>{description}</Typography>}
            clubs={(branches ?? []).map(({ title: label, ...club }) => ({ label, ...club }))}
            gallery={academyGallery}
            eventParams={source ? { source } : undefined}
          />
        )
      }
    </RecordPage>
  );
});

export default AcademyDetailsScreen;

function ScheduleButton() {
  const { palette, spacing } = useTheme();
  return (
    <View style={{ paddingEnd: spacing(2) }}>
      <ExtendedSVG
        svgFile={academiesImages.academeis.calendarSvg}
        color={palette.primary.value}
        accessibilityLabel={translate('ACADEMY_CALNDER')}
        onPress={() => navigationStore.navigateTo('AcademyScheduleScreen')}
      />
    </View>
  );
}
