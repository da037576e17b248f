import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { askForContacts, contactsAnswer, openPhoneSettings } from '@/platform/contacts';
import { useAppReturn } from '@/ui/hooks';

const { denyImage, denyPermissionLock, denyPermissionEmoji } = images.shared;

/** Says why the address book is needed, and asks for it once more. */
export function DenyPermission({ updateState }: { updateState(isDenied: false): void }) {
  const styles = useStyles();
  const { palette } = useTheme();

  useAppReturn(async () => {
    const answer = await contactsAnswer().catch(() => undefined);
    if (answer === 'granted') updateState(false);
  });
  const ask = async () => {
    const answer = await askForContacts().catch(() => 'denied' as const);
    if (answer === 'granted') updateState(false);
    if (answer === 'blocked') await openPhoneSettings();
  };
  return (
    <View style={styles.page}>
      <ExtendedSVG
        svgFile={denyImage}
        color={palette.primary.value}
        width={180}
        height={180}
        style={styles.picture}
      />
      <DenyPermissionInfoItem
        icon={denyPermissionLock}
        title="DENY_PERMISSION_TITLE"
        subTitle="DENY_PERMISSION_SUBTITLE"
      />
      <DenyPermissionInfoItem
        icon={denyPermissionEmoji}
        title="DENY_PERMISSION_INFO_TITLE"
        subTitle="DENY_PERMISSION_INFO_SUBTITLE"
      />
      <View style={styles.buttons}>
        <Button size="block" onPress={ask}>
          {translate('DENY_PERMISSION_ALLOW_BUTTON_TEXT')}
        </Button>
        <Button size="block" variant="outlined" onPress={navigationStore.back}>
          {translate('DENY_PERMISSION_NOT_ALLOW_BUTTON_TEXT')}
        </Button>
      </View>
    </View>
  );
}

interface InfoItemProps {
  icon: ComponentProps<typeof ExtendedSVG>['svgFile'];
  /** Keys. */
  title: string;
  subTitle: string;
}

function DenyPermissionInfoItem({ icon, title, subTitle }: InfoItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.item}>
      <View style={styles.badge}>
        <ExtendedSVG svgFile={icon} color={palette.primary.value} width={36} height={36} />
      </View>
      <View style={styles.words}>
        <Typography variant="subtitle2Bold">{translate(title)}</Typography>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {translate(subTitle)}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, gap: spacing(3), padding: spacing(3), paddingBottom: spacing(5) },
  picture: { alignSelf: 'center' },
  item: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  badge: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.surface,
  },
  words: { flex: 1, gap: spacing(0.5) },
  buttons: { gap: spacing(1.5), marginTop: 'auto' },
}));
