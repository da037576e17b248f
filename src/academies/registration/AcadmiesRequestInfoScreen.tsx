import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { useLanguage, useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { FormScreen } from '@/ui/pages/FormScreen';

import { srsStore } from '../SRSstore';
import type { ResponsibleContact } from './SportRegistrationStore';
import { SportReservationMemberContacts } from './SportReservationMemberContacts';

const MOST_CONTACTS = 3;

/** The second step of a registration: whom the club calls about the player. */
const AcadmiesRequestInfoScreen = observer(function AcadmiesRequestInfoScreen() {
  const styles = useStyles();
  const { language } = useLanguage();
  const { memberName, branchName, sportsName, email, phoneNumber } =
    useRouteParams('acadmiesRequestInfo');
  const { choices, registration } = srsStore;
  const { user } = memberStore;

  const lastKey = useRef(0);
  const emptyContact = (): ResponsibleContact & { key: number } => ({
    key: lastKey.current++,
    mobile: '',
    name: '',
    relationId: choices.relationShipList[0]?.id ?? '',
  });
  const [contacts, setContacts] = useState(() => [emptyContact()]);
  const areAllFilled = contacts.every(
    ({ mobile, name, relationId }) => mobile && name && relationId !== '',
  );

  // Before anything shows: without them the cards say that they could not be loaded.
  useLayoutEffect(() => {
    void choices.getRelationships();
  }, [choices]);
  // Nothing to send: the check hasn't passed, or the registration is done.
  useFocusEffect(
    useCallback(() => {
      if (!registration.addSportBody) navigationStore.leaveTo('AddSportScreen');
    }, [registration]),
  );

  return (
    <FormScreen title={translate('SPORT_DETAILS')}>
      <View style={styles.content}>
        <Heading>{translate('SRS_ADD_SPORT_DETAILS_TITLE')}</Heading>
        <View style={styles.information}>
          <Facts
            title={translate('SRS_BASIC_INFO')}
            facts={[
              ['SRS_MEMBER_NAME', user && memberStore.getCurrentUserName(language)],
              ['SRS_MEMBER_ID', user?.membershipId],
            ]}
          />
          <Facts
            title={`${translate('SRS_SPORT_INFO')}: `}
            facts={[
              ['MEMBER_NAME', memberName],
              ['SRS_CLUB_BRANCH', branchName],
              ['SPORT', sportsName],
            ]}
          />
          <Facts
            title={`${translate('SRS_RESERVATION_INFO')}: `}
            facts={[
              ['EMAIL', email],
              ['MOBILE_NUMBER', phoneNumber],
            ]}
          />
        </View>
        {contacts.map(({ key, ...contact }) => (
          <SportReservationMemberContacts
            key={key}
            contact={contact}
            relationShipsList={choices.relationShipList.map(({ id, name }) => ({
              label: name,
              value: id,
            }))}
            isLoading={choices.isLoadingRelationshipsList}
            retry={choices.getRelationships}
            onChange={change =>
              setContacts(before =>
                before.map(other => (other.key === key ? { ...other, ...change } : other)),
              )
            }
            deleteAvailable={contacts.length > 1}
            deletePress={() => setContacts(before => before.filter(other => other.key !== key))}
          />
        ))}
        <Button
          variant="outlined"
          size="block"
          disabled={contacts.length >= MOST_CONTACTS}
          onPress={() => setContacts([...contacts, emptyContact()])}
        >
          {translate('SRS_ADD_RESPONSIBLE_BTN')}
        </Button>
        <Button
          size="block"
          disabled={!areAllFilled}
          onPress={() =>
            registration.submitSportsRegistration(
              contacts.map(({ mobile, name, relationId }) => ({ mobile, name, relationId })),
            )
          }
        >
          {translate('ADD_SPORT')}
        </Button>
      </View>
    </FormScreen>
  );
});

export default AcadmiesRequestInfoScreen;

interface FactsProps {
  title: string;
  /** Each by the key of its label. */
  facts: [label: string, value: string | undefined][];
}

function Facts({ title, facts }: FactsProps) {
  const styles = useStyles();
  return (
    <View style={styles.facts}>
      <Typography variant="subtitle2Bold" color="primaryInk">
        {title}
      </Typography>
      {facts.map(([label, value]) => (
        // Numbers and addresses read from left to right in Arabic too.
        <Typography key={label} variant="body2">
          {`${translate(label)}: \u2068${value ?? ''}\u2069`}
        </Typography>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { gap: spacing(2) },
  information: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  facts: { gap: spacing(0.5) },
}));
