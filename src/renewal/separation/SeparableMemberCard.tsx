import { differenceInYears } from 'date-fns/differenceInYears';
import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { TickMark } from '@/ui/fields/marks';
import { ValueRow } from '@/ui/ValueRow';

import { SeparationStatus, statusOf, type SeparableMember } from './AccessControlStore';

interface SeparableMemberCardProps {
  member: SeparableMember;
  isTicked: boolean;
  onToggle(): void;
}

/** Somebody who can leave the membership; where a fee is due, it can be ticked to be paid. */
export function SeparableMemberCard({ member, isTicked, onToggle }: SeparableMemberCardProps) {
  const styles = useStyles();
  const { fileNumber, dateofBirth, separationFee, personNameArabic, personNameEnglish } = member;
  const status = statusOf(member);
  const isDue = status === SeparationStatus.AMOUNT;
  const age = differenceInYears(new Date(), new Date(dateofBirth || NaN));
  const name = isRTL ? personNameArabic : personNameEnglish;
  const amount = {
    [SeparationStatus.OFFICE]: () => translate('SEPARATION_NEAR_OFFICE'),
    [SeparationStatus.PAID]: () => translate('SEPARATION_ALREADY_PAID'),
    [SeparationStatus.AMOUNT]: () => `${separationFee} ${translate('EGP')}`,
  }[status]();

  return (
    <View style={styles.member}>
      <TouchableOpacity
        accessibilityRole={isDue ? 'checkbox' : undefined}
        accessibilityLabel={name}
        aria-checked={isDue ? isTicked : undefined}
        disabled={!isDue}
        style={styles.line}
        onPress={onToggle}
      >
        {isDue && <TickMark isTicked={isTicked} />}
        <Typography style={styles.name}>{name}</Typography>
      </TouchableOpacity>
      <View style={styles.details}>
        <ValueRow label={translate('MEMBERSHIP_NUMBER')} value={fileNumber} />
        {age >= 0 && <ValueRow label={translate('AGE')} value={age} />}
        <ValueRow label={translate('AMOUNT')} value={amount} />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  member: { gap: spacing(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), minHeight: spacing(5) },
  name: { flex: 1, fontWeight: '700' },
  details: {
    gap: spacing(1),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
}));
