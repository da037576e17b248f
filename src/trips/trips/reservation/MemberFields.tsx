import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { alert } from '@/platform/alert';
import { TextField } from '@/ui/fields/TextField';

import { tripReserve } from '../../TripReserve';
import { TravellerKind, type Traveller } from './Traveller';

export interface FieldsProps {
  traveller: Traveller;
  mayFill(): boolean;
}

/** Membership and sequence, and the name that the club knows for them. */
export const MemberFields = observer(function MemberFields({ traveller, mayFill }: FieldsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const isOwn = traveller.kind === TravellerKind.SAME_MEMBERSHIP;

  const typeSequence = (sequence: string) => {
    if (traveller.membership) traveller.typeSequence(sequence, tripReserve.form.trip?.tripId);
    else alert('', translate('MISSING_TRAVELLERS_INFO'), [{ text: translate('OK') }]);
  };

  return (
    <>
      <View style={styles.row}>
        <TextField
          label={translate('MEMBERSHIP_NUM')}
          value={isOwn ? traveller.membership : traveller.customerNumber}
          editable={!isOwn}
          autoCapitalize="characters"
          style={styles.membership}
          onFocus={mayFill}
          onChangeText={text => traveller.typeMembership(text)}
        />
        <TextField
          label={translate('SEQUENCE')}
          kind="number"
          maxLength={2}
          value={traveller.sequence}
          style={styles.sequence}
          end={traveller.isChecking && <Spinner color={palette.primary.value} />}
          onFocus={mayFill}
          onChangeText={typeSequence}
        />
      </View>
      {!!traveller.visitorName && (
        <Typography variant="body2" color="primaryInk">
          {traveller.visitorName}
        </Typography>
      )}
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(1) },
  membership: { flex: 3 },
  sequence: { flex: 2 },
}));
