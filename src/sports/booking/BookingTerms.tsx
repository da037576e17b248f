import { observer } from 'mobx-react-lite';

import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { ConsentRow } from '@/ui/fields/ConsentRow';

import { documentAddress } from '../content';
import { SportRervationStore } from '../SportRervationStore';

interface BookingTermsProps {
  booking: { termsAgreed: boolean };
  textKey: string;
}

/** The terms of what is booked; a press on them shows the document, where there is one. */
export const BookingTerms = observer(function BookingTerms({
  booking,
  textKey,
}: BookingTermsProps) {
  const hasScreen = useHasScreen();
  const { policyFile } = SportRervationStore.catalogue.selectedAcademy ?? {};
  const title = translate(textKey);
  const canOpen = !!policyFile && hasScreen('webViewScreen');
  return (
    <ConsentRow
      text={title}
      isAgreed={booking.termsAgreed}
      onChange={isAgreed => (booking.termsAgreed = isAgreed)}
      onOpen={
        canOpen
          ? () =>
              navigationStore.openRoute('webViewScreen', {
                title,
                uri: documentAddress(policyFile),
              })
          : undefined
      }
    />
  );
});
