import { translate } from '@/core/texts';
import { ConsentRow as SharedConsentRow } from '@/ui/fields/ConsentRow';

interface ConsentRowProps {
  isAccepted: boolean;
  onChange(isAccepted: boolean): void;
  openTerms(): void;
}

/** The consent without which nothing is booked; its words open the terms. */
export const ConsentRow = ({ isAccepted, onChange, openTerms }: ConsentRowProps) => (
  <SharedConsentRow
    text={translate('ACCEPT_TERMS_AND_CONDITIONS')}
    size={32}
    isAgreed={isAccepted}
    onChange={onChange}
    onOpen={openTerms}
  />
);
