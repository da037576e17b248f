import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Spinner, useTheme } from '@/core/theme';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';
import { useScreenReturn } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { LoadedPart } from '../LoadedPart';
import { academyReservationStore } from './AcademyReservationStore';
import { GroupsList } from './GroupsList';
import type { BookingInfo } from './types';

const { choices } = academyReservationStore;

/** Start date, payment option and duration, and the groups that there are for them. */
export const GroupForm = observer(function GroupForm(info: BookingInfo) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { academyId } = info.academy;
  const { memberId, branchId, registrationId } = info.memberRegistration;
  const { fromDate, currentLevelId, academyReservationDateId, leadTypeId } = info.reservation;

  const [chosenStart, setChosenStart] = useState<string>();
  const [priceOption, setPriceOption] = useState('');
  const [duration, setDuration] = useState('');
  const startDate = chosenStart ?? String(choices.startDatesList[0]?.value ?? '');

  const loadChoices = () =>
    Promise.all([
      choices.getStartDates(academyId, fromDate),
      choices.getPaymentOptions(academyId, currentLevelId, branchId),
    ]);
  const loadPeriods = () =>
    choices.getReservationPeriods(academyId, fromDate, currentLevelId, priceOption, branchId);
  const loadGroups = () =>
    choices.getAvailableGroupList(memberId, academyId, startDate, priceOption);

  useEffect(() => {
    void loadChoices();
    // The form stays with the player and the academy for which it was opened.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  useEffect(() => {
    if (priceOption && startDate) void loadPeriods();
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [priceOption, startDate]);
  // The last place may have gone while the member read the terms.
  useScreenReturn(() => duration && loadGroups());

  const select = async (groupId: Id) => {
    const isStillHere = navigationStore.rememberPlace();
    await academyReservationStore.selectGroup(academyId, memberId, groupId, {
      priceId: duration,
      startMonth: startDate,
      academyReservationDateId,
      leadTypeId,
      branchId,
    });
    const { newIsLoadingAddButton, confirmedReservationData: data } = academyReservationStore;
    if (!isStillHere()) return;
    if (newIsLoadingAddButton !== LoadingState.SUCCESS || !data) {
      // Somebody else may have taken the last place; a lost connection would take the list as well.
      if (academyReservationStore.errorMessage) void loadGroups();
      return;
    }
    navigationStore.navigateTo('academyReservationDetailsScreen', {
      data,
      academyId,
      memberId,
      groupID: groupId,
      selectedDuration: duration,
      selectedStartDate: startDate,
      academyReservationDateId,
      leadTypeId,
      branchId,
    });
  };

  const askToWait = (groupId: Id) =>
    navigationStore.navigateTo('validationScreen', {
      screenProps: {
        image: academiesImages.sports.whiteBoardSrs,
        title: translate('SRS_FULL_GROUP_DESC'),
        description: translate('SRS_ADD_WAITING_CONFIRM'),
        addButtonTitle: translate('SRS_ADD_WAITING_SUBMIT'),
        backButtonTitle: translate('GO_BACK'),
        addButtonPress: () =>
          academyReservationStore.addToWaitingList(memberId, academyId, groupId, {
            priceId: duration,
            startMonth: startDate,
            registrationId,
            priceOption,
          }),
      },
    });

  if (choices.isLoadingDropDownsData) {
    return <Spinner size="large" color={palette.primary.value} />;
  }
  if (choices.haveDropDownsFailed) return <LoadFailed onRetry={loadChoices} />;
  const periods = choices.isLoadingPricesList;
  return (
    <>
      <View style={styles.fields}>
        <CustomPickerComponent
          title={translate('CHOOSE_START_DATE')}
          data={choices.startDatesList}
          selectFirstValue
          onValueChange={value => setChosenStart(String(value))}
        />
        <CustomPickerComponent
          title={translate('RESERVATION_OPTIONS')}
          data={choices.priceOptionsList}
          onValueChange={value => {
            setPriceOption(String(Number(value)));
            setDuration('');
          }}
        />
        {!!priceOption && !!startDate && (
          <>
            <LoadedPart state={periods} retry={loadPeriods} />
            {/* It stays while the periods load, since it knows what was chosen. */}
            <View style={periods !== LoadingState.SUCCESS && styles.hidden}>
              <CustomPickerComponent
                title={translate('DURATION')}
                data={choices.pricesList}
                resetValue={!duration}
                onValueChange={value => {
                  setDuration(String(value));
                  void loadGroups();
                }}
              />
            </View>
          </>
        )}
      </View>
      <LoadedPart state={choices.isLoadingGroups} retry={loadGroups}>
        <GroupsList disabled={!duration} selectHandler={select} addToWaitHandler={askToWait} />
      </LoadedPart>
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  // Pickers keep a small margin of their own.
  fields: { marginHorizontal: -spacing(1) },
  hidden: { display: 'none' },
}));
