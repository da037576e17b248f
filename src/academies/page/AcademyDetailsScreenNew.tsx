import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { academyStore, pageOfSportGroup, type MasterDataAcademy } from '../AcademyStore';
import { AcademyTabs } from './AcademyTabs';
import { closeAcademyPage, openAcademyPage, recordOf } from './openedAcademy';

const TITLES = {
  about: 'SRS_ACADEMY_ABOUT_CLUBS',
  clubs: 'SRS_ACADEMY_DETAILS_CLUBS',
  news: 'SRS_ACADEMY_NEWS_CLUBS',
  gallery: 'SRS_ACADEMY_GALLERY_CLUBS',
};

/** The page of an academy from the list, which brings all but the gallery, the news and the way there. */
const AcademyDetailsScreenNew = observer(function AcademyDetailsScreenNew() {
  const styles = useStyles();
  const { selectedAcademy: academy } = useRouteParams('academyDetailsNew');
  const { sportGroupId, name, imageFile } = academy;
  const page = pageOfSportGroup(sportGroupId);
  const record = recordOf(page);

  useFocusEffect(
    useCallback(() => {
      if (recordOf(page)) return;
      void openAcademyPage(() => academyStore.getAcademyBySportGroupId(sportGroupId));
    }, [page, sportGroupId]),
  );
  useEffect(
    () => () => {
      closeAcademyPage(page);
      academyStore.resetSelectedSubscribedAcademy();
    },
    [page],
  );

  const positionOf = ({ id, name: title }: Club) => {
    const branch =
      record?.branches?.find(({ branchId }) => String(branchId) === String(id)) ??
      record?.branches?.find(place => place.title === title);
    return { latitude: branch?.latitude, longitude: branch?.longitude };
  };

  return (
    <View style={styles.screen}>
      <Header title={name} />
      <AcademyTabs
        key={page}
        headerImage={imageFile}
        titles={TITLES}
        about={<About {...academy} />}
        clubs={(academy.listOfBranches ?? []).map(club => ({
          branchId: club.id,
          label: club.name,
          ...positionOf(club),
        }))}
        gallery={record?.academyGallery}
        isLoading={academyStore.isLoadingAcademyDetails}
      />
    </View>
  );
});

export default AcademyDetailsScreenNew;

type Club = NonNullable<MasterDataAcademy['listOfBranches']>[number];

const About = ({ description, ageFrom }: MasterDataAcademy) => (
  <>
    <Typography>{description}</Typography>
    {ageFrom !== undefined && ageFrom !== '' && (
      <Typography variant="subtitle1">
        {`${translate('SRS_ACADEMY_AGE_ALLOWS')} ${ageFrom} ${translate('SRS_ACADEMY_AGE_YEARS')}`}
      </Typography>
    )}
  </>
);

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
