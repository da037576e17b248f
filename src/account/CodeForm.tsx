import { notificationBannerStore } from '@/core/banner';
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
  onSubmit(): unknown;
}

/** Asks for the four digits that the club has sent. */
export function CodeForm({ title, code, isLoading, onChange, onSubmit }: CodeFormProps) {
  const submit = () => {
    // That a code is on its way must not hide what comes of it.
    notificationBannerStore.dropNews();
    return onSubmit();
  };
  return (
    <LogoCard title={title}>
      <CodeBoxes length={LENGTH} value={code} onChangeText={onChange} />
      <Button size="block" disabled={code.length < LENGTH} isLoading={isLoading} onPress={submit}>
        {translate('VALIDATE')}
      </Button>
    </LogoCard>
  );
}
