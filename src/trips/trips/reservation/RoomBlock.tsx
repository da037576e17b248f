import { observer } from 'mobx-react-lite';
import { Keyboard, View } from 'react-native';

import { isSameId } from '@/core/ids';
import { inLanguage, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { alert } from '@/platform/alert';

import { tripReserve } from '../../TripReserve';
import { FeatureRow } from './FeatureRow';
import { payerOf, roomOffer } from './prices';
import type { Room } from './Room';
import type { Traveller } from './Traveller';
import { TravellerForm } from './TravellerForm';

/** A room with its places, and what is chosen for all of it. */
export const RoomBlock = observer(function RoomBlock({ room }: { room: Room }) {
  const styles = useStyles();
  const { opened, catalogue, form } = tripReserve;
  const { title, titleArabic, maxTravellerCount } = room.layout;
  const shared = opened.groupedFeatures.filter(
    ({ perTraveller, featureTypeId, features }) =>
      !perTraveller && !isSameId(featureTypeId, catalogue.roomFeatureType) && !!features?.length,
  );

  return (
    <View style={styles.room}>
      <View>
        <Typography accessibilityRole="header" color="primaryInk" style={styles.title}>
          {inLanguage(title, titleArabic)}
        </Typography>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {`(${translate('MAX_ROOM_CAPACITY_IS')} ${maxTravellerCount})`}
        </Typography>
      </View>
      {room.places.map(({ given, traveller }, index) => (
        <TravellerForm
          key={index}
          traveller={traveller}
          title={inLanguage(given.ageBracketName, given.ageBracketNameArabic)}
          isRequired={given.required}
          offerTo={roomOffer}
          mayFill={() => mayFill(room, traveller)}
        />
      ))}
      {shared.length > 0 && (
        <>
          <Typography style={styles.title}>{translate('CHOOSE_YOUR_ROOM_FEATURE')}</Typography>
          {shared.map(group => (
            <FeatureRow
              key={group.featureTypeId}
              group={group}
              chosen={room.features}
              payers={room.taken.map(({ traveller }) => payerOf(traveller, form.terms))}
              onChange={features => (room.features = features)}
            />
          ))}
        </>
      )}
    </View>
  );
});

/** Nobody comes into a room that the others have filled. */
function mayFill(room: Room, traveller: Traveller): boolean {
  if (room.hasPlaceFor(traveller)) return true;
  // A field that kept the focus would ask again as soon as the alert has gone.
  Keyboard.dismiss();
  const text = `${translate('REACHED_TO_MAX_TRAVELLER_COUNT')} ${room.layout.maxTravellerCount}`;
  alert('', text, [{ text: translate('OK'), onPress: () => traveller.clear() }]);
  return false;
}

const useStyles = createStyles(({ palette, spacing }) => ({
  room: {
    gap: spacing(2),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(2),
  },
  title: { fontWeight: '700' },
}));
