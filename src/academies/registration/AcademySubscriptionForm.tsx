import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { usePress } from '@/core/press';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';

import { LoadedPart } from '../LoadedPart';
import { srsStore } from '../SRSstore';
import { AddSportsComponent } from './AddSportsComponent';
import type { SportChoicesStore } from './SportChoicesStore';
import type { SportRegistrationStore } from './SportRegistrationStore';

const { SUCCESS } = LoadingState;

type Handlers = Pick<SportChoicesStore, 'branchSelect' | 'getFormAcadmies'> &
  Pick<SportRegistrationStore, 'validateSportsRegistration'>;

const loadLists = () =>
  Promise.all([
    srsStore.choices.getBranches(),
    srsStore.players.getSportsFamilyMembers(memberStore.user?.membershipId ?? ''),
  ]);

/** Four choices, each of which depends on those before it. */
export const AcademySubscriptionForm = observer(function AcademySubscriptionForm({
  branchSelect,
  getFormAcadmies,
  validateSportsRegistration,
}: Handlers) {
  const styles = useStyles();
  const [member, setMember] = useState<string>();
  const [branch, setBranch] = useState<number>();
  const [sport, setSport] = useState<Id>();
  const [academyType, setAcademyType] = useState<number>();
  const { players, choices, registration } = srsStore;

  useEffect(() => void loadLists(), []);

  const chooseMember = (memberId: Id) => {
    setMember(String(memberId));
    if (branch === undefined || sport === undefined) return;
    setAcademyType(undefined);
    void getFormAcadmies(branch, sport, String(memberId));
  };

  const chooseBranch = (id: Id) => {
    setBranch(Number(id));
    setSport(undefined);
    setAcademyType(undefined);
    void branchSelect(Number(id));
  };

  const chooseSport = (id: Id) => {
    if (branch === undefined) return;
    setSport(id);
    setAcademyType(undefined);
    void getFormAcadmies(branch, id, member);
  };

  const isComplete =
    member !== undefined &&
    branch !== undefined &&
    sport !== undefined &&
    academyType !== undefined;

  const { press: next, isBusy } = usePress(async () => {
    if (!isComplete) return;
    // Before the check, during which the member may sign out.
    registration.setSelectedAcademy(member, academyType);
    await validateSportsRegistration(member, branch, academyType, sport);
  });

  // Lists of an earlier visit do until the newer ones come.
  const states = [
    players.sportsFamilyMembers.length > 0 ? SUCCESS : players.isLoadingSportsFamilyMembers,
    choices.branchesList.length > 0 ? SUCCESS : choices.branchesState,
  ];

  return (
    <View style={styles.form}>
      <LoadedPart state={states.find(state => state !== SUCCESS) ?? SUCCESS} retry={loadLists}>
        <CustomPickerComponent
          title={translate('PICK_MEMBER')}
          data={players.sportsFamilyMembers.map(({ name, memberId }) => ({
            label: name,
            value: memberId,
          }))}
          onValueChange={chooseMember}
        />
        <CustomPickerComponent
          title={translate('PICK_BRANCH')}
          data={choices.branchesList.map(({ name, id }) => ({ label: name, value: id }))}
          onValueChange={chooseBranch}
        />
        {branch !== undefined && (
          <View style={styles.step}>
            <BackendResourceWrapper state={choices.isLoadingFormSports}>
              <AddSportsComponent
                title={translate('PICK_SPORT')}
                resetValue={sport === undefined}
                onIdChange={chooseSport}
              />
            </BackendResourceWrapper>
          </View>
        )}
        {sport !== undefined && (
          <View style={styles.step}>
            <BackendResourceWrapper state={choices.isLoadingFormAcadmies}>
              <CustomPickerComponent
                title={translate('SRS_ACADEMIES_TITLE')}
                data={choices.formAcadmies.map(
                  ({ academyId, name, registered, registeredBranch }) => ({
                    label: `${name} ${registered ? `(${registeredBranch})` : ''}`,
                    value: academyId,
                  }),
                )}
                resetValue={academyType === undefined}
                onValueChange={academyId => setAcademyType(Number(academyId))}
              />
            </BackendResourceWrapper>
          </View>
        )}
        <View style={styles.foot}>
          <AuthFooterComponent
            btnText={translate('NEXT')}
            isDisabled={!isComplete || isBusy}
            isLoading={registration.isValidating}
            onPress={next}
          />
        </View>
      </LoadedPart>
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  form: { flexGrow: 1, gap: spacing(1.5), paddingTop: spacing(2) },
  step: { minHeight: 94 },
  // As wide as the pickers.
  foot: { flex: 1, width: '96%', alignSelf: 'center' },
}));
