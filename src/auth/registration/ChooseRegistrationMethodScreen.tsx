import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { openKYCForm } from '@/account/limitedAccess/kycForm';
import { authStore } from '@/account/signIn/AuthStore';
import { images } from '@/assets/images';
import { Analytics, ProcessInitiatedEvent, Requests } from '@/core/analytics';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { RadioRow } from '../RadioRow';
import { codeMethods, type CodeMethod } from './registration';

const openNewNumber = () => navigationStore.openRoute('limitedChangeNumberScreen');

/** Which phone gets the registration code. */
export default observer(function ChooseRegistrationMethodScreen() {
  const { country } = useCountry();
  const styles = useStyles();
  const { palette } = useTheme();
  const isFocused = useIsFocused();
  const [chosen, setChosen] = useState<CodeMethod>();
  const {
    phoneNumbers,
    secondAuthMethod,
    phoneNumberSelectionLoading: isLoading,
  } = authStore.registration;
  const methods = codeMethods(authStore.registration);
  const method = chosen ?? methods[0];
  const hasPhone = phoneNumbers.some(Boolean);

  useEffect(() => {
    if (!isFocused) return;
    Analytics.LogEventProcessInitiated(new ProcessInitiatedEvent(Requests.MEMBERSHIP_VERIFICATION));
  }, [isFocused]);

  const chooseMethod = () => {
    if (method === 'other') {
      openNewNumber();
      return;
    }
    const { membershipId, sequenceNumber } = authStore.registration;
    authStore.registration
      .selectPhoneNumber({
        membershipId,
        sequenceNumber,
        phoneType: method,
        availableCountries: country ? [country] : [],
      })
      .catch(() => {});
  };

  return (
    <RoadScreen leaveTo="welcomeScreen">
      {hasPhone ? (
        <Heading textAlign="start" style={styles.title}>
          {translate('CHOOSE_CONFIRM_MEMBERSHIP_METHOD')}
        </Heading>
      ) : (
        <View style={styles.noPhone}>
          <ExtendedSVG
            svgFile={images.noPhoneSVG}
            color={palette.primary.value}
            width={120}
            height={120}
          />
          <Typography textAlign="center">{translate('UPDATE_PHONE_MESSAGE')}</Typography>
        </View>
      )}
      <View accessibilityRole="radiogroup" style={styles.methods}>
        {methods.map(each => (
          <RadioRow
            key={each}
            text={
              each === 'other'
                ? translate('LIMITED_USER_CHANGE_PHONE_NUMBER')
                : phoneNumbers[each === 'first' ? 0 : 1]
            }
            isNumeric={each !== 'other'}
            isSelected={each === method}
            onPress={() => setChosen(each)}
          />
        ))}
      </View>
      {method ? (
        <AuthFooterComponent
          btnText={translate(method === 'other' ? 'NEXT' : 'CONFIRM_MEMBERSHIP')}
          isDisabled={!isFocused || isLoading}
          isLoading={isLoading}
          onPress={chooseMethod}
        />
      ) : (
        <View style={styles.buttons}>
          <Button size="block" onPress={openKYCForm}>
            {translate('NO_PHONE_NUMBERS_UPDATE_DATA_TXT')}
          </Button>
          {!secondAuthMethod && (
            <Button size="block" variant="outlined" onPress={openNewNumber}>
              {translate('LIMITED_USER_CHANGE_PHONE_NUMBER')}
            </Button>
          )}
        </View>
      )}
      <CustomerServiceComponent />
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  title: { marginBottom: spacing(3) },
  noPhone: { alignItems: 'center', gap: spacing(2), paddingVertical: spacing(4) },
  methods: { gap: spacing(1.5) },
  buttons: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing(2), marginBottom: spacing(5) },
}));
