import { useCallback, useEffect, useState } from 'react';
import { SectionList, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { alert } from '@/platform/alert';
import { askForContacts, readContacts, type PhoneContact } from '@/platform/contacts';
import { SearchBar } from '@/ui/fields/SearchBar';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { DenyPermission } from './DenyPermission';
import { contactSections, MOST, withPicks, type Entry } from './referralEntries';

/** Picks those whom the member refers from the phone's address book. */
export default function ReferralContactsList() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { previousContacts } = useRouteParams('contactListScreen');
  const [state, setState] = useState<'loading' | 'denied' | 'there'>('loading');
  const [contacts, setContacts] = useState<PhoneContact[]>([]);
  const [selected, setSelected] = useState<string[]>([]);
  const [search, setSearch] = useState('');
  const room = MOST - (previousContacts?.length ?? 0);

  const getAllContacts = useCallback(async () => {
    setContacts((await readContacts().catch(() => undefined)) ?? []);
    setState('there');
  }, []);
  useEffect(() => {
    askForContacts().then(
      answer => (answer === 'granted' ? getAllContacts() : setState('denied')),
      () => setState('denied'),
    );
  }, [getAllContacts]);

  const toggle = (id: string) => {
    if (selected.includes(id)) setSelected(selected.filter(each => !isSameId(each, id)));
    else if (selected.length < room) setSelected([...selected, id]);
    else alert(translate('LIMIT_REACHED'), translate('LIMIT_REACHED_MSG'));
  };
  const handOn = () => {
    const all = contactSections(contacts).flatMap(({ data }) => data);
    const picks = selected.flatMap((id): Entry[] =>
      all.filter(({ recordID }) => isSameId(recordID, id)),
    );
    const list = { selectedContacts: withPicks(previousContacts ?? [], picks) };
    // The list that asked for them waits below.
    if (previousContacts) navigationStore.navigateTo('referralEdit', list);
    else navigationStore.replace('referralEdit', list);
  };

  if (state === 'denied') {
    return (
      <View style={styles.screen}>
        <DenyPermission updateState={() => void getAllContacts()} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <Header title={translate('REFERRAL_FOOTER_TEXT')} />
      {state === 'loading' ? (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      ) : (
        <>
          <SearchBar
            placeHolderText={translate('SEARCH')}
            value={search}
            onChangeText={setSearch}
            pressClearIcon={() => setSearch('')}
          />
          <SectionList
            sections={contactSections(contacts, search)}
            keyExtractor={({ recordID }) => recordID}
            keyboardShouldPersistTaps="handled"
            renderSectionHeader={({ section }) => (
              <Typography variant="subtitle2Bold" color="primaryInk" style={styles.initial}>
                {section.title}
              </Typography>
            )}
            renderItem={({ item: { recordID, displayName, thumbnailPath } }) => {
              const isSelected = selected.includes(recordID);
              return (
                <TouchableOpacity
                  accessibilityRole="checkbox"
                  accessibilityLabel={displayName}
                  aria-checked={isSelected}
                  style={[styles.row, isSelected && styles.selected]}
                  onPress={() => toggle(recordID)}
                >
                  <ExtendedSVG
                    svgFile={isSelected ? images.shared.checkBoxImage : images.shared.uncheckedBox}
                    color={palette.others.primaryInk}
                  />
                  <ImageWithFallBack
                    source={{ uri: thumbnailPath }}
                    fallBackUrl={images.contactsPlaceholder}
                    style={styles.face}
                  />
                  <Typography style={styles.name}>{displayName}</Typography>
                </TouchableOpacity>
              );
            }}
            ListEmptyComponent={
              <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.nobody}>
                {translate('NO_CONTACTS_FOUND')}
              </Typography>
            }
          />
          <View style={styles.foot}>
            <Button size="block" disabled={selected.length === 0} onPress={handOn}>
              {translate('SEND_INFORMATION')}
            </Button>
          </View>
        </>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  initial: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(0.5),
    backgroundColor: palette.others.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
  },
  selected: { backgroundColor: palette.others.surface },
  face: { width: 40, height: 40, borderRadius: 20 },
  name: { flex: 1 },
  nobody: { marginTop: spacing(6) },
  foot: { padding: spacing(2), paddingBottom: spacing(4) },
}));
