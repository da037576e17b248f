import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button, Typography } from '@/core/theme';
import type { PickedCountry } from '@/ui/fields/CountryList';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { BackHeader } from '@/ui/form/BackHeader';
import { BottomScreenButton } from '@/ui/form/BottomScreenButton';
import { ClickableText } from '@/ui/form/ClickableText';
import { FormCountryPickerComponent } from '@/ui/form/FormCountryPickerComponent';
import { FormDatePickerComponent } from '@/ui/form/FormDatePickerComponent';
import { FormRow, FormRowItem } from '@/ui/form/FormRow';
import { PickerComponent } from '@/ui/form/PickerComponent';
import { ScreenContainer } from '@/ui/form/ScreenContainer';
import { TextInputWithErrors } from '@/ui/form/TextInputWithErrors';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';
import StepIndicator from '@/ui/stepIndicator';

const BRANCHES = ['Nasr City', 'Heliopolis', 'October'].map((label, value) => ({ label, value }));

export function PickersSample() {
  const [inAMonth] = useState(() => new Date(Date.now() + 30 * 86_400_000));
  const [chosen, setChosen] = useState<number>();
  const [isReset, setIsReset] = useState(false);
  const [day, setDay] = useState(new Date());
  return (
    <View style={{ gap: 8, padding: 12 }}>
      <CustomPickerComponent
        title="Branch"
        data={BRANCHES}
        resetValue={isReset}
        onValueChange={setChosen}
      />
      <CustomPickerComponent
        absoluteList
        title="Floating list"
        data={BRANCHES}
        onValueChange={setChosen}
      />
      <CustomPickerComponent selectFirstValue data={BRANCHES} onValueChange={setChosen} />
      <CustomPickerComponent
        selectFirstValue
        placeholder="Nothing there"
        onValueChange={setChosen}
      />
      <CustomPickerComponent disabled placeholder="Disabled" onValueChange={setChosen} />
      <Typography testID="chosen">{chosen}</Typography>
      <Button size="small" onPress={() => setIsReset(!isReset)}>
        Reset
      </Button>
      <MonthCalendar
        selectedDate={day}
        onSelectedDateChanged={setDay}
        firstDay={new Date()}
        lastDay={inAMonth}
        isMarked={each => each.getDay() === 5}
      />
    </View>
  );
}

export function SheetsSample() {
  const [sheet, setSheet] = useState<Sheet | null>(null);
  const [closings, setClosings] = useState(0);
  const fixed = useRef<Sheet>(null);
  return (
    <BottomSheetWrapper
      setRef={setSheet}
      onClose={() => setClosings(closings + 1)}
      content={<Typography>Drag me down</Typography>}
    >
      <View style={{ gap: 12, padding: 12 }}>
        <Button onPress={() => sheet?.snapTo(0)}>Open</Button>
        <Button onPress={() => fixed.current?.snapTo(0)}>Open the fixed one</Button>
        <Typography testID="closings">{closings}</Typography>
        <StepIndicator currentPosition={0} />
        <StepIndicator
          currentPosition={2}
          stepCount={4}
          lables={['Day', 'Tickets', 'Pay', 'Done']}
        />
      </View>
      <BottomSheetWrapper
        setRef={fixed}
        disableGesture
        disableCloseOnContainerClick
        hideLine
        snapPoints={[250, 0]}
        content={<Button onPress={() => fixed.current?.snapTo(1)}>Close</Button>}
      />
    </BottomSheetWrapper>
  );
}

export function FormKitSample() {
  const [focusedIndex, setFocusedIndex] = useState(-1);
  const [name, setName] = useState('');
  const [date, setDate] = useState<Date | string>('Birth Date');
  const [branch, setBranch] = useState<number>();
  const [country, setCountry] = useState<Pick<PickedCountry, 'cca2' | 'callingCode'>>({
    cca2: 'EG',
    callingCode: '20',
  });
  return (
    <ScreenContainer
      headerRender={
        <BackHeader
          height={56}
          center={() => <Typography style={{ color: '#fff' }}>Form</Typography>}
        />
      }
      contentContainerStyle={{ padding: 12 }}
    >
      <FormRow>
        <FormRowItem>
          <TextInputWithErrors
            index={0}
            focusedIndex={focusedIndex}
            placeholder="First name"
            value={name}
            handleChange={setName}
            touched
            error={name ? undefined : 'Please enter a name.'}
            focusOnNext={() => setFocusedIndex(1)}
          />
        </FormRowItem>
        <FormRowItem isLast>
          <TextInputWithErrors
            index={1}
            focusedIndex={focusedIndex}
            placeholder="Last name"
            handleChange={() => undefined}
          />
        </FormRowItem>
      </FormRow>
      <FormDatePickerComponent
        hasLabel
        label="Born"
        value={date}
        maxDate={new Date()}
        handleChange={({ target }) => setDate(target.value)}
      />
      <FormCountryPickerComponent
        hasLabel
        label="Country"
        withCallingCode
        value={country}
        handleChange={({ target }) => setCountry(target.value)}
      />
      <PickerComponent
        hasLabel
        label="Branch"
        placeholder="Choose one"
        pickerItems={BRANCHES}
        value={branch}
        handleChange={({ target }) => setBranch(target.value)}
      />
      <ClickableText text="A link" onPress={() => setFocusedIndex(0)} />
      <BottomScreenButton text="Send" bottomMaxHeight={40} onPress={() => setFocusedIndex(1)} />
    </ScreenContainer>
  );
}
