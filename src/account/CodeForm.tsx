import { useState } from 'react';

import { notificationBannerStore } from '@/core/banner';
import { isRefusal } from '@/core/failure';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { CodeBoxes } from './CodeBoxes';
import { LogoCard } from './LogoCard';

const LENGTH = 4;

interface CodeFormProps {
  title: string;
  isLoading: boolean;
  /** Tells its failure itself. */
  onSubmit(code: string): Promise<void>;
}

/** Asks for the four digits that the club has sent. */
export function CodeForm({ title, isLoading, onSubmit }: CodeFormProps) {
  const [code, setCode] = useState('');
  const submit = async () => {
    // That a code is on its way must not hide what comes of it.
    notificationBannerStore.dropNews();
    try {
      await onSubmit(code);
    } catch (failure) {
      // A code that is refused gives way to the next, which may be there already.
      if (isRefusal(failure)) setCode(typed => (typed === code ? '' : typed));
    }
  };
  return (
    <LogoCard title={title}>
      <CodeBoxes length={LENGTH} value={code} onChangeText={setCode} />
      <Button size="block" disabled={code.length < LENGTH} isLoading={isLoading} onPress={submit}>
        {translate('VALIDATE')}
      </Button>
    </LogoCard>
  );
}
