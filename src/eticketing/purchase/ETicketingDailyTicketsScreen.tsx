import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { useNewest } from '@/ui/hooks';
import StepIndicator from '@/ui/stepIndicator';

import { eTicketingStore } from '../ETicketingStore';
import { TicketPage } from '../TicketPage';
import { useMembersOnly } from '../useMembersOnly';
import { DailyPurchase, Step } from './DailyPurchase';
import { DayStep } from './DayStep';
import { MethodStep } from './MethodStep';
import { ModalConfirmation } from './ModalConfirmation';
import { SummaryStep } from './SummaryStep';
import { VisitorsEditor } from './VisitorsEditor';

const { catalogue, checkout, requests } = eTicketingStore;

export default function ETicketingDailyTicketsScreen() {
  return useMembersOnly() ? <DailyTickets /> : null;
}

/** Buys tickets for a day in four steps; also pays or changes a request that exists. */
const DailyTickets = observer(function DailyTickets() {
  const params = useRouteParams('ETicketingDailyTicketsScreen');
  const navigation = useNavigation();
  const [purchase] = useState(() => new DailyPurchase(params));
  const { currentPosition, edited } = purchase;

  useEffect(() => {
    void catalogue.getCalendarDays();
    void catalogue.getBranches();
  }, []);

  const arrive = useNewest(() => {
    purchase.arrive(params);
    if (!params.fromTermsAndConditions) return;
    // They lead here once, and have taken the place of what the screen was opened with.
    const { partialReservation } = purchase;
    navigation.setParams({ fromTermsAndConditions: undefined, partialReservation } as never);
  });
  useFocusEffect(
    useCallback(() => {
      arrive();
      return purchase.leave;
    }, [arrive, purchase]),
  );

  const showFirstStep = () => {
    navigationStore.navigateTo('ETicketingDailyTicketsScreen');
    purchase.startAnew();
  };

  return (
    <>
      <TicketPage
        selectedIndex={1}
        onPressBack={purchase.goBack}
        takesSwipes={currentPosition !== Step.DAY}
        onPressTabTwo={showFirstStep}
      >
        <StepIndicator
          stepCount={4}
          currentPosition={currentPosition}
          ContainerStyle={{ marginVertical: 0 }}
        />
        {currentPosition === Step.DAY && <DayStep purchase={purchase} />}
        {currentPosition === Step.VISITORS &&
          (edited ? (
            <VisitorsEditor
              fromEdit
              numberOfTicket={edited.visitors.length}
              visitorList={edited.visitors}
              onContinue={() =>
                requests.editTicketsPurchase(edited.request.id, checkout.visitorsList)
              }
            />
          ) : (
            <VisitorsEditor
              numberOfTicket={purchase.numberOfTicket}
              onContinue={() => purchase.goTo(Step.METHOD)}
            />
          ))}
        {currentPosition === Step.METHOD && <MethodStep purchase={purchase} />}
        {currentPosition === Step.SUMMARY && <SummaryStep purchase={purchase} />}
      </TicketPage>
      <Confirmation purchase={purchase} />
    </>
  );
});

const Confirmation = observer(function Confirmation({ purchase }: { purchase: DailyPurchase }) {
  const isFocused = useIsFocused();
  const { totalUnits = 0, isConfirming, numberOfTicket } = purchase;
  return (
    <ModalConfirmation
      modalVisible={isConfirming && isFocused}
      ticketsNumber={numberOfTicket}
      units={totalUnits}
      onClose={purchase.closeConfirmation}
      onPressConfirm={purchase.payWithUnits}
    />
  );
});
