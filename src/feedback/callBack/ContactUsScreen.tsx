import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View, type TextInput } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { PhoneNumberField } from '@/account/phoneNumber/PhoneNumberField';
import { callingCodeOf } from '@/account/phoneNumber/phoneNumbers';
import { showError, showSuccess } from '@/core/banner';
import { Countries } from '@/core/enums';
import { Unanswered } from '@/core/failure';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Spinner } from '@/core/theme';
import { branchStore } from '@/facilities/branches/BranchStore';
import CountrySpecific from '@/ui/CountrySpecific';
import { CountryPicker } from '@/ui/fields/CountryPicker';
import { SelectField } from '@/ui/fields/SelectField';
import { TextField } from '@/ui/fields/TextField';
import { FormScreen } from '@/ui/pages/FormScreen';

import { callingBranch, numberToCall, phoneExists } from './callBack';
import { RequestButton } from './RequestButton';

/** Asks the club for a call. */
const ContactUsScreen = observer(function ContactUsScreen() {
  const styles = useStyles();
  const { country = Countries.EGYPT } = useCountry();
  const [name, setName] = useState('');
  const [phone, setPhone] = useState('');
  const [flag, setFlag] = useState<{ cca2: string; callingCode: string }>(() => ({
    cca2: country,
    callingCode: callingCodeOf(country),
  }));
  const [branch, setBranch] = useState<number>();
  const [isNameMissing, setIsNameMissing] = useState(false);
  const [isPhoneWrong, setIsPhoneWrong] = useState(false);
  const [isChoosingCountry, setIsChoosingCountry] = useState(false);
  const phoneField = useRef<TextInput>(null);
  const { allBranchesList } = branchStore;
  const isSending = memberStore.callBacks.isLoadingCustomerServiceRequest;

  useEffect(() => {
    void branchStore.getAllBranches();
  }, []);

  const submit = async () => {
    if (isSending) return;
    const isStillHere = navigationStore.rememberPlace();
    try {
      await memberStore.callBacks.sendCustomerServiceRequest({
        name,
        tvkBranchId: callingBranch(country, allBranchesList, branch),
        phoneNumber: numberToCall(flag.callingCode, phone),
      });
    } catch (failure) {
      const isUnknown = failure instanceof Unanswered;
      showError(translate(isUnknown ? 'CALL_MAY_COME' : 'CUSTOMER_SERVICE_FORM_ERROR_MESSAGE'));
      return;
    }
    showSuccess(translate('CUSTOMER_SERVICE_FORM_SUCESS_MESSAGE'));
    if (isStillHere()) navigationStore.back();
  };

  return (
    <FormScreen
      title={translate('CUSTOMER_SERVICE_FORM_TITLE')}
      overlay={
        <CountryPicker
          visible={isChoosingCountry}
          countryCode={flag.cca2}
          withCallingCode
          onSelect={({ cca2, callingCode }) => setFlag({ cca2, callingCode: `+${callingCode}` })}
          onClose={() => setIsChoosingCountry(false)}
        />
      }
    >
      {branchStore.isLoading ? (
        <Spinner />
      ) : (
        <>
          <View style={styles.fields}>
            <TextField
              autoFocus
              selectTextOnFocus
              label={translate('CUSTOMER_SERVICE_FORM_NAME_PLACEHOLDER')}
              kind="name"
              autoComplete="name"
              value={name}
              error={isNameMissing ? translate('CUSTOMER_SERVICE_FORM_NAME_ERROR') : undefined}
              onChangeText={text => {
                setName(text);
                setIsNameMissing(text === '');
              }}
              onSubmitEditing={() => phoneField.current?.focus()}
            />
            <PhoneNumberField
              ref={phoneField}
              selectTextOnFocus
              label={translate('CUSTOMER_SERVICE_FORM_NUMBER_PLACEHOLDER')}
              country={flag.cca2}
              callingCode={flag.callingCode}
              value={phone}
              error={isPhoneWrong ? translate('CUSTOMER_SERVICE_FORM_PHONE_ERROR') : undefined}
              onChangeText={text => {
                setPhone(text);
                const exists = phoneExists(flag.callingCode, text);
                if (exists !== undefined) setIsPhoneWrong(!exists);
              }}
              onCountryPress={() => setIsChoosingCountry(true)}
              onSubmitEditing={submit}
            />
            <CountrySpecific availableCountry={[Countries.EGYPT, Countries.MAURITIUS]}>
              <SelectField
                label={translate('CUSTOMER_SERVICE_FORM_BRANCH_PLACEHOLDER')}
                options={allBranchesList.map(({ title, tvkBranchId }) => ({
                  label: title,
                  value: tvkBranchId,
                }))}
                value={branch}
                onChange={setBranch}
              />
            </CountrySpecific>
          </View>
          <RequestButton
            btnText={translate('CUSTOMER_SERVICE_FORM_BUTTON_LABEL')}
            isDisabled={!!name && !!phone && (country === Countries.KENYA || branch !== undefined)}
            isLoading={isSending}
            onPress={submit}
          />
        </>
      )}
    </FormScreen>
  );
});

export default ContactUsScreen;

const useStyles = createStyles(({ spacing }) => ({
  fields: { flexGrow: 1, gap: spacing(2), paddingBottom: spacing(3) },
}));
