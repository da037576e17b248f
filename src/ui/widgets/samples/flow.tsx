import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button, Typography } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { ButtonWithSpinner } from '@/ui/ButtonWithSpinner';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import { BackBottomSheet } from '@/ui/sheets/BackBottomSheet';
import CancelModal from '@/ui/sheets/CancelModal';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

export function FlowSample() {
  const [isAsking, setIsAsking] = useState(false);
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <View style={{ flex: 1, gap: 12, padding: 12 }}>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        {['EG', 'KE', 'MU', 'FR'].map(country => (
          <CountryFlagComponent key={country} country={country} />
        ))}
      </View>
      <CustomerServiceComponent />
      <ButtonWithSpinner onPress={press}>
        <Typography>ButtonWithSpinner, pressed {presses} times</Typography>
      </ButtonWithSpinner>
      <ButtonWithSpinner isLoading onPress={press} />
      <Button onPress={() => setIsAsking(true)}>CancelModal</Button>
      <CancelModal modalVisible={isAsking} onClose={() => setIsAsking(false)} onConfirm={press} />
      <AuthFooterComponent isTrips btnText="Continue" onPress={press}>
        <Typography>Under the button</Typography>
      </AuthFooterComponent>
      <AuthFooterComponent isTrips isDisabled btnText="Disabled" onPress={press} />
      <AuthFooterComponent isTrips isLoading btnText="Loading" onPress={press} />
    </View>
  );
}

export function SheetSample() {
  const sheet = useRef<Sheet>(null);
  return (
    <View style={{ flex: 1, padding: 12 }}>
      <Button onPress={() => sheet.current?.snapTo(0)}>BackBottomSheet</Button>
      <BackBottomSheet ref={sheet} goBack />
    </View>
  );
}
