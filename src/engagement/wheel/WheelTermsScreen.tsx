import { translate } from '@/core/texts';
import { Heading, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

/** What holds for whoever spins the wheel after a renewal. */
export default function WheelTermsScreen() {
  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={{ gap: 16, padding: 16 }}
      headerRender={<Header title={translate('WHEEL_AGREEMENT_TERMS')} />}
    >
      <Heading textAlign="start">{translate('WHEEL_TERMS_HEADER')}</Heading>
      <Typography style={{ lineHeight: 25 }}>{translate('WHEEL_TERMS_CONTENT')}</Typography>
    </ScreenContainerWithHeader>
  );
}
