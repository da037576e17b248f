import { useState, type ReactNode } from 'react';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';

import type { MemberView } from './MemberDataStore';
import { MemberName } from './MemberName';
import { MemberNumberForm } from './MemberNumberForm';

interface MemberNumberSheetProps {
  member: MemberView;
  onCancel(): void;
  onSaved(): void;
}

/** What can be done about the number of a member: nothing, for one who has an account. */
export function MemberNumberSheet(props: MemberNumberSheetProps) {
  const styles = useStyles();
  return (
    <KeyboardAwareScroll
      extraHeight={8}
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      <Content {...props} />
    </KeyboardAwareScroll>
  );
}

function Content({ member, onCancel, onSaved }: MemberNumberSheetProps) {
  const styles = useStyles();
  const [areTermsConfirmed, setAreTermsConfirmed] = useState(false);

  if (member.isRegistered) {
    return (
      <Warning buttonText={translate('CANCEL')} onPress={onCancel}>
        {translate('MEMBER_DATA_UPDATE_WARNING_TEXT_1')}{' '}
        <Typography color="error" style={styles.name}>
          <MemberName member={member} />
        </Typography>{' '}
        {translate('MEMBER_DATA_UPDATE_WARNING_TEXT_2')}
      </Warning>
    );
  }
  if (!areTermsConfirmed) {
    return (
      <Warning buttonText={translate('CONFIRM')} onPress={() => setAreTermsConfirmed(true)}>
        {translate('MEMBER_DATA_UPDATE_TERMS_TEXT')}
      </Warning>
    );
  }
  return <MemberNumberForm member={member} onCancel={onCancel} onSaved={onSaved} />;
}

function Warning({
  children,
  buttonText,
  onPress,
}: {
  children: ReactNode;
  buttonText: string;
  onPress(): void;
}) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <>
      <ExtendedSVG
        svgFile={images.addPlayer.error}
        color={palette.primary.value}
        width={112}
        height={112}
      />
      <Typography textAlign="center">{children}</Typography>
      <Button size="block" style={styles.button} onPress={onPress}>
        {buttonText}
      </Button>
    </>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  scroll: { alignSelf: 'stretch', flexGrow: 0, height: 348 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(3),
    // The round tab button rises into the sheet.
    paddingBottom: spacing(5),
  },
  name: { fontWeight: '700' },
  button: { marginTop: 'auto' },
}));
