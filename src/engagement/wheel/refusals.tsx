import { engagementImages } from '@/assets/engagement';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { Notice } from '@/ui/pages/Notice';

const DRAWING = { width: 200, height: 200 };

/** For those whom the event doesn't invite. */
export function NotAllowedToPlayComponent() {
  const { wheelNotAllowed, wheelNotAllowedEng } = engagementImages;
  return (
    <Notice>
      <ExtendedSVG svgFile={isRTL ? wheelNotAllowed : wheelNotAllowedEng} {...DRAWING} />
      <Heading>{translate('WOF_NOT_ALLOWED_TITLE')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('WOF_NOT_ALLOWED_DESCRIPTION')}
      </Typography>
      <Button size="block" onPress={() => navigationStore.resetTo('main')}>
        {translate('WOF_NOT_ALLOWED_BUTTON_TITLE')}
      </Button>
    </Notice>
  );
}

/** For members who have to renew before they play. */
export function RenewalComponent() {
  const { palette } = useTheme();
  return (
    <Notice>
      <ExtendedSVG svgFile={engagementImages.renewal} color={palette.primary.value} {...DRAWING} />
      <Heading>{translate('WHEEL_RENEW_AND_WIN')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('WHEEL_RENEW_DESCRIPTION')}
      </Typography>
      <Button
        size="block"
        onPress={() => navigationStore.openRoute(settingsStore.renewalScreenName)}
      >
        {translate('WHEEL_RENEW_NOW')}
      </Button>
    </Notice>
  );
}
