import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { RadioOption } from '@/ui/fields/marks';

import { tripReserve } from '../../TripReserve';
import type { FeatureGroup } from '../../types';
import { FeatureRow } from './FeatureRow';
import { MemberFields } from './MemberFields';
import { chosenFrom, payerOf, type Terms } from './prices';
import { TravellerKind, type Traveller } from './Traveller';
import { VisitorFields } from './VisitorFields';

interface TravellerFormProps {
  traveller: Traveller;
  title: string;
  isRequired?: boolean;
  /** From what a traveller may choose. */
  offerTo(traveller: Traveller, terms: Terms): FeatureGroup[];
  /** Asked when a field gets the focus; it says itself why not. */
  mayFill?(): boolean;
}

/** Says who one traveller is: a member, of this membership or another, or a visitor. */
export const TravellerForm = observer(function TravellerForm({
  traveller,
  title,
  isRequired = false,
  offerTo,
  mayFill = () => true,
}: TravellerFormProps) {
  const styles = useStyles();
  useEffect(() => {
    // A step back may have cut off the question who it is.
    const { sequence, visitorName } = traveller;
    if (sequence && !visitorName) traveller.typeSequence(sequence, tripReserve.form.trip?.tripId);
    return () => traveller.stopChecking();
  }, [traveller]);
  const { terms } = tripReserve.form;
  const offer = offerTo(traveller, terms);
  const Fields = traveller.isVisitor ? VisitorFields : MemberFields;

  return (
    <View style={styles.form}>
      <Typography style={styles.title}>
        {title}
        {isRequired && (
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {` ${translate('REQUIRED')}`}
          </Typography>
        )}
      </Typography>
      <View style={styles.kinds} accessibilityRole="radiogroup" accessibilityLabel={title}>
        {Object.values(TravellerKind).map(kind => (
          <RadioOption
            key={kind}
            label={translate(kind)}
            isChosen={traveller.kind === kind}
            onPress={() => traveller.tick(kind)}
          />
        ))}
      </View>
      {traveller.kind && (
        <>
          <Fields traveller={traveller} mayFill={mayFill} />
          {offer.map(group => (
            <FeatureRow
              key={group.featureTypeId}
              group={group}
              chosen={chosenFrom(offer, traveller)}
              payers={[payerOf(traveller, terms)]}
              onChange={features => (traveller.features = features)}
            />
          ))}
        </>
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  form: {
    gap: spacing(1.5),
    paddingBottom: spacing(2),
    borderBottomWidth: 1,
    borderColor: palette.others.outline,
  },
  title: { fontWeight: '700' },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
}));
