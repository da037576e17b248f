import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { openLink } from '@/platform/openLink';
import { ConsentRow } from '@/ui/fields/ConsentRow';

import { contentAddress } from '../content';
import { CancledSvgComponent, PendingSvgComponent } from '../drawings';
import { RegisterStatusValue } from '../vocabulary';
import { PlayerLevel } from './PlayerLevelSelectionComponent';

const TERMS = `uploadedimages/SRS/T&C/${isRTL ? 'AR' : 'EN'}.html`;

/** What the player who isn't approved yet waits for. */
const STATUSES: Partial<Record<RegisterStatusValue, { text: string; isPending: boolean }>> = {
  [RegisterStatusValue.ReEvaluation]: { text: 'NEW_SRS_STATUS_RE_EVOULATION', isPending: true },
  [RegisterStatusValue.RegistrationSubmitted]: {
    text: 'NEW_SRS_STATUS_NOT_APPROVED',
    isPending: false,
  },
  [RegisterStatusValue.RegistrationCanceled]: {
    text: 'NEW_SRS_STATUS_CANCELED',
    isPending: false,
  },
  [RegisterStatusValue.WaitingList]: { text: 'NEW_SRS_STATUS_WAITING', isPending: true },
};

interface LevelSelectionViewProps {
  level: PlayerLevel | undefined;
  statusId: RegisterStatusValue | undefined;
  confirmClicked(): unknown;
  disabled?: boolean;
}

/** What the chosen level means, and the button that registers; or how a registration stands. */
export function LevelSelectionView({
  level,
  statusId,
  confirmClicked,
  disabled = false,
}: LevelSelectionViewProps) {
  const styles = useStyles();
  const [isAgreed, setIsAgreed] = useState(false);
  if (!level) return null;

  const confirm = (isEnabled: boolean) => (
    <Button
      size="small"
      disabled={disabled || !isEnabled}
      style={styles.confirm}
      onPress={confirmClicked}
    >
      {translate('CONFIRM')}
    </Button>
  );
  const content = (): ReactNode => {
    if (level === PlayerLevel.BEGINNER) {
      return (
        <>
          <Typography variant="body2">{translate('NEW_SRS_BEGINNER_TEXT')}</Typography>
          <ConsentRow
            text={translate('TERMS_CONDITIONS')}
            isAgreed={isAgreed}
            onChange={setIsAgreed}
            onOpen={() => void openLink(contentAddress(TERMS)).catch(() => {})}
          />
          {confirm(isAgreed)}
        </>
      );
    }
    const status = statusId && STATUSES[statusId];
    if (status) return <Status {...status} />;
    return (
      <>
        <Typography variant="body2">{translate('NEW_SRS_ADVANCED_TEXT')}</Typography>
        {confirm(true)}
      </>
    );
  };
  return (
    <View style={[styles.box, disabled && styles.dimmed]}>
      <View style={[styles.pointer, level === PlayerLevel.BEGINNER ? styles.start : styles.end]} />
      {content()}
    </View>
  );
}

function Status({ text, isPending }: { text: string; isPending: boolean }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { onSurface } = palette.others;
  return (
    <View style={styles.status}>
      {isPending ? (
        <PendingSvgComponent stroke1={onSurface} stroke2={palette.primary.value} />
      ) : (
        <CancledSvgComponent fillColor={onSurface} />
      )}
      <Typography textAlign="center">{translate(text)}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: {
    gap: spacing(1.5),
    marginTop: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderRadius: spacing(0.5),
    borderColor: palette.others.lightBorder,
  },
  dimmed: { opacity: 0.5 },
  // A square on its corner, of which the border shows the upper half.
  pointer: {
    position: 'absolute',
    top: -7,
    width: 12,
    height: 12,
    borderTopWidth: 1,
    borderLeftWidth: 1,
    borderColor: palette.others.lightBorder,
    backgroundColor: palette.others.background,
    transform: [{ rotate: '45deg' }],
  },
  start: { start: '22%' },
  end: { end: '22%' },
  confirm: { alignSelf: 'flex-end', minWidth: spacing(14) },
  status: { alignItems: 'center', gap: spacing(2), paddingVertical: spacing(2) },
}));
