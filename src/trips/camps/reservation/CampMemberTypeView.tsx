import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { CamperHealth } from './CamperHealth';
import { CamperIdentity, type CamperProps } from './CamperIdentity';
import { CampFeatureRow } from './CampFeatureRow';

/** Says who one camper is, what the camper takes, and what the club has to know of the child. */
export const CampMemberTypeView = observer(function CampMemberTypeView({
  camper,
  booking,
}: CamperProps) {
  const styles = useStyles();
  // Nobody waits for the answer of a form that has closed.
  useEffect(() => () => camper.stopAsking(), [camper]);

  return (
    <View style={styles.camper} accessibilityLabel={camper.title} role="group">
      <Typography accessibilityRole="header" style={styles.title}>
        {camper.title}
      </Typography>
      <CamperIdentity camper={camper} booking={booking} />
      {camper.groups.map((group, index) => (
        <CampFeatureRow key={index} camper={camper} group={group} isChecked={booking.isChecked} />
      ))}
      <CamperHealth camper={camper} booking={booking} />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  camper: {
    gap: spacing(1.5),
    paddingVertical: spacing(2),
    borderTopWidth: 1,
    borderColor: palette.others.outline,
  },
  title: { fontWeight: '700' },
}));
