import type { ReactNode } from 'react';
import { View } from 'react-native';

import { inLanguage, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import type { SrsLevelGroup } from '../records';
import { writeHours } from '../words';

/** When, where and with whom a group trains. */
export function GroupItem({ group }: { group: SrsLevelGroup }) {
  const styles = useStyles();
  const { days = [], courtName, courtNameArabic, coachName, coachNameArabic } = group;
  return (
    <View style={styles.group}>
      <Row title="NEW_SRS_DAYS">
        {days.map((day, index) => (
          <Typography key={index} variant="caption">
            {`${inLanguage(day.dayName, day.dayNameArabic)}: ${writeHours(day).join(' - ')}`}
          </Typography>
        ))}
      </Row>
      {!!(courtName || courtNameArabic) && (
        <Row title="NEW_SRS_Location">
          {(isRTL ? courtNameArabic : courtName) || translate('NA')}
        </Row>
      )}
      {!!(coachName || coachNameArabic) && (
        <Row title="NEW_SRS_COACH">{(isRTL ? coachNameArabic : coachName) || translate('NA')}</Row>
      )}
      {group.isWaitingList && (
        <Typography variant="caption" color="primaryInk">
          {translate('NEW_SRS_FULL')}
        </Typography>
      )}
    </View>
  );
}

function Row({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View>
      <Typography variant="caption" color="primaryInk">
        {`${translate(title)}:`}
      </Typography>
      {typeof children === 'string' ? (
        <Typography variant="caption">{children}</Typography>
      ) : (
        children
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  group: { flex: 1, alignSelf: 'stretch', gap: spacing(0.75), minWidth: 190 },
}));
