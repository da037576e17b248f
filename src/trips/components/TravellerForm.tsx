import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { chosenFrom } from '../reservation/request';
import { TravellerKind, type Traveller } from '../reservation/Traveller';
import type { FeatureGroup } from '../types';
import { FeatureRow } from './FeatureRow';
import { MemberFields } from './MemberFields';
import { VisitorFields } from './VisitorFields';

interface TravellerFormProps {
  traveller: Traveller;
  title: string;
  isRequired?: boolean;
  /** From what the traveller may choose. */
  offer: FeatureGroup[];
  /** Asked when a field gets the focus; it says itself why not. */
  mayFill?(): boolean;
}

/** Says who one traveller is: a member, of this membership or another, or a visitor. */
export const TravellerForm = observer(function TravellerForm({
  traveller,
  title,
  isRequired = false,
  offer,
  mayFill = () => true,
}: TravellerFormProps) {
  const styles = useStyles();
  useEffect(() => () => traveller.stopChecking(), [traveller]);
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
          <Kind
            key={kind}
            label={translate(kind)}
            isTicked={traveller.kind === kind}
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
              onChange={features => (traveller.features = features)}
            />
          ))}
        </>
      )}
    </View>
  );
});

interface KindProps {
  label: string;
  isTicked: boolean;
  onPress(): void;
}

function Kind({ label, isTicked, onPress }: KindProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { selectedRadio, unselectedRadio } = images.shared;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isTicked}
      style={styles.kind}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={isTicked ? selectedRadio : unselectedRadio}
        color={isTicked ? palette.others.primaryInk : palette.others.onSurfaceMediumEmphasis}
        width={22}
        height={22}
      />
      <Typography variant="body2">{label}</Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  form: {
    gap: spacing(1.5),
    paddingBottom: spacing(2),
    borderBottomWidth: 1,
    borderColor: palette.others.outline,
  },
  title: { fontWeight: '700' },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing(2) },
  kind: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75), minHeight: 44 },
}));
