import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { CodeBoxes } from './CodeBoxes';
import { LogoCard } from './LogoCard';

const LENGTH = 4;

interface CodeFormProps {
  title: string;
  code: string;
  isLoading: boolean;
  onChange(code: string): void;
  onSubmit(): void;
}

/** Asks for the four digits that the club has sent. */
export const CodeForm = ({ title, code, isLoading, onChange, onSubmit }: CodeFormProps) => (
  <LogoCard title={title}>
    <CodeBoxes length={LENGTH} value={code} onChangeText={onChange} />
    <Button size="block" disabled={code.length < LENGTH} isLoading={isLoading} onPress={onSubmit}>
      {translate('VALIDATE')}
    </Button>
  </LogoCard>
);
