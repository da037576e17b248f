import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, View } from 'react-native';

import { isValidPhoneNumber } from '@/account/phoneNumber/phoneValidity';
import { paymentsImages } from '@/assets/payments';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import { TextField } from '@/ui/fields/TextField';
import { FormScreen } from '@/ui/pages/FormScreen';

import { oldPaymentStore } from '../OldPaymentStore';
import { orderRenewalOnce } from '../orders/placeOrder';
import { PhoneChoice } from './PhoneChoice';

const CALLING_CODE = '254';
const OTHER_PHONE = 1;

/** Kenyans write their numbers with a zero that the calling code replaces. */
const withoutZero = (number: string) => number.replace(/^0/, '');

const isKenyanNumber = (number: string): boolean =>
  /^\d+$/.test(number) && isValidPhoneNumber(`+${CALLING_CODE}${number}`, Countries.KENYA);

/** Asks which phone is to confirm the payment. */
export default observer(function MPesaPaymentScreen() {
  const styles = useStyles();
  const [option, setOption] = useState(0);
  const [number, setNumber] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const isOther = option === OTHER_PHONE;

  const change = (text: string) => {
    setNumber(text);
    if (text) setIsWrong(!isKenyanNumber(withoutZero(text)));
  };

  const pay = async () => {
    const isDue = await orderRenewalOnce();
    if (isDue) {
      await oldPaymentStore.methods.payWithMPesa(CALLING_CODE + withoutZero(number), isOther);
    } else {
      // Where renewals begin stands why there is nothing to pay.
      navigationStore.leaveTo('renewalScreen');
    }
  };

  return (
    <FormScreen title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}>
      <View style={styles.form}>
        <Image
          source={paymentsImages.headerMenu.kenyaHeaderLogo}
          resizeMode="contain"
          style={styles.logo}
        />
        <Typography variant="caption" style={{ fontSize: 12 }}>
          {translate('MPESA_PAYMENT_TITLE')}
        </Typography>
        <PhoneChoice
          options={[
            translate('MPESA_PAYMENT_FIRST_OPTION'),
            translate('MPESA_PAYMENT_SECOND_OPTION'),
          ]}
          selected={option}
          onSelect={setOption}
        />
        {isOther && (
          <View style={styles.number}>
            <View style={styles.country}>
              <CountryFlagComponent country={Countries.KENYA} />
              <Typography>{`+${CALLING_CODE}`}</Typography>
            </View>
            <TextField
              label={translate('MPESA_PAYMENT_NUMBER_TITLE')}
              placeholder={translate('MPESA_PAYMENT_NUMBER_PLACEHOLDER')}
              kind="phone"
              selectTextOnFocus
              value={number}
              onChangeText={change}
              error={isWrong ? translate('MPESA_PAYMENT_PHONE_ERROR_MESSAGE') : undefined}
              style={styles.field}
            />
          </View>
        )}
        <Button
          size="block"
          disabled={isOther && (isWrong || !number)}
          isLoading={oldPaymentStore.methods.isLoadingPayWithMPesa}
          onPress={pay}
        >
          {translate('PAY_NOW')}
        </Button>
      </View>
    </FormScreen>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  form: { gap: spacing(2) },
  logo: { width: '60%', height: spacing(10), alignSelf: 'center' },
  number: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1) },
  country: {
    minWidth: '25%',
    height: 62,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: palette.others.outline,
  },
  field: { flex: 1 },
}));
