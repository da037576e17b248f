import { useState } from 'react';
import { View } from 'react-native';

import { Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { VerificationStatus } from '@/ui/fields/VerificationStatus';

const RIGHT_CODE = '123456';
const CHECK_TAKES = 1000;

export function CodeSample() {
  const [checks, setChecks] = useState<string[]>([]);
  const [isVerifying, setIsVerifying] = useState(false);
  const [status, setStatus] = useState(VerificationStatus.NONE);

  const verify = (code: string) => {
    setChecks([...checks, code]);
    setIsVerifying(true);
    setTimeout(() => {
      setIsVerifying(false);
      setStatus(code === RIGHT_CODE ? VerificationStatus.SUCCESS : VerificationStatus.FAILURE);
    }, CHECK_TAKES);
  };

  return (
    <View style={{ flex: 1, padding: 12 }}>
      <CodeConfirmationField
        verificationHandler={verify}
        resendHandler={() => setChecks([...checks, 'resend'])}
        isVerifying={isVerifying}
        verificationStatus={status}
        phoneNumber="+201001234567"
      >
        <Typography testID="checks">{checks.join(' ')}</Typography>
      </CodeConfirmationField>
    </View>
  );
}
