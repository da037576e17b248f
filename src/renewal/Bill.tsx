import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { writeAmount, type Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { ValueRow } from '@/ui/ValueRow';

/** A part of a checkout under its title. */
export function Section({ title, children }: { title?: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.section}>
      {!!title && (
        <Typography accessibilityRole="header" style={styles.title}>
          {title}
        </Typography>
      )}
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/** Whose membership is renewed. */
export const MemberLines = observer(function MemberLines() {
  const { user, localLanguage = '' } = memberStore;
  return (
    <>
      <ValueRow label={`${translate('MEMBERSHIP_ID')} :`} value={user?.membershipId} />
      <ValueRow
        label={`${translate('NAME')} :`}
        value={user && memberStore.getCurrentUserName(localLanguage)}
      />
    </>
  );
});

interface BillLinesProps {
  records: { title: string; amount?: Amount }[];
  currency: string;
}

export const BillLines = observer(function BillLines({ records, currency }: BillLinesProps) {
  return records.map(({ title, amount }, index) => (
    <ValueRow key={index} label={title} value={`${writeAmount(amount || 0)} ${currency}`} />
  ));
});

const useStyles = createStyles(({ palette, spacing }) => ({
  section: { gap: spacing(1) },
  title: { fontWeight: '700' },
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
}));
