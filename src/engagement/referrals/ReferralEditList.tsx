import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { formulateName } from '@/account/member/contacts';
import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { alert } from '@/platform/alert';
import { CardRow } from '@/ui/CardRow';
import { TextField } from '@/ui/fields/TextField';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { canSave, formOf, MOST, withForm, type Entry, type EntryForm } from './referralEntries';

const EMPTY: EntryForm = { name: '', number: '' };

/** Those whom the member refers, to be corrected and sent. */
export default observer(function ReferralEditList() {
  const styles = useStyles();
  const { selectedContacts, isEditing } = useRouteParams('referralEdit');
  const [picked, setPicked] = useState<Entry[]>();
  const [entries, setEntries] = useState<Entry[]>([]);
  // A link may bring a text of this name.
  if (Array.isArray(selectedContacts) && selectedContacts !== picked) {
    setPicked(selectedContacts);
    setEntries(selectedContacts);
  }
  const [form, setForm] = useState<EntryForm | undefined>(isEditing ? EMPTY : undefined);
  /** The entry in the form; none while a new one is typed. */
  const [opened, setOpened] = useState<string>();

  const open = (entry?: Entry) => {
    setOpened(entry?.recordID);
    setForm(entry ? formOf(entry) : EMPTY);
  };
  const save = (typed: EntryForm): Entry[] => {
    const next = withForm(entries, typed, opened);
    setEntries(next);
    setForm(undefined);
    return next;
  };
  const ifRoom = (add: () => void) => () => {
    if (entries.length < MOST) add();
    else alert(translate('LIMIT_REACHED'), translate('LIMIT_REACHED_MSG'));
  };
  const send = async () => {
    // Whoever has typed a friend means to send that one too.
    const all = form && canSave(form) ? save(form) : entries;
    const reachable = all.filter(({ phoneNumbers }) => phoneNumbers.length > 0);
    if (reachable.length > 0) await memberStore.referrals.referFriends(reachable);
  };

  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.page}
      headerRender={<Header title={translate('REFERRALS')} />}
    >
      {form ? (
        <View style={styles.form}>
          <TextField
            label={translate('NAME')}
            kind="name"
            selectTextOnFocus
            value={form.name}
            onChangeText={name => setForm({ ...form, name })}
          />
          <TextField
            label={translate('NUMBER')}
            kind="phone"
            selectTextOnFocus
            value={form.number}
            onChangeText={number => setForm({ ...form, number })}
          />
          {opened !== undefined && (
            <Button
              variant="text"
              onPress={() => {
                setEntries(entries.filter(({ recordID }) => recordID !== opened));
                setForm(undefined);
              }}
            >
              {translate('REMOVE_ITEM')}
            </Button>
          )}
        </View>
      ) : (
        <View style={styles.form}>
          {entries.map(entry => (
            <Row key={entry.recordID} entry={entry} onPress={() => open(entry)} />
          ))}
          <AddButton
            icon={images.shared.addContactIcon}
            text="ADD_FROM_CONTACTS"
            onPress={ifRoom(() =>
              navigationStore.navigateTo('contactListScreen', { previousContacts: entries }),
            )}
          />
          <AddButton
            icon={images.shared.contactButtonIcon}
            text="ADD_MORE"
            onPress={ifRoom(() => open())}
          />
        </View>
      )}
      <View style={styles.foot}>
        {form && (
          <Button
            size="block"
            variant="outlined"
            disabled={!canSave(form)}
            onPress={() => void save(form)}
          >
            {translate('SAVE_CHANGES')}
          </Button>
        )}
        <Button
          size="block"
          disabled={entries.length === 0 && !(form && canSave(form))}
          isLoading={memberStore.referrals.referralLoading}
          onPress={send}
        >
          {translate('SEND_INFORMATION')}
        </Button>
      </View>
    </ScreenContainerWithHeader>
  );
});

function Row({ entry, onPress }: { entry: Entry; onPress(): void }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <CardRow onPress={onPress}>
      <View style={styles.words}>
        <Typography>{formulateName(entry).trimStart()}</Typography>
        <Typography variant="body2" color="onSurfaceMediumEmphasis" style={styles.number}>
          {entry.phoneNumbers[0]?.number ?? translate('REFERRAL_WITHOUT_NUMBER')}
        </Typography>
      </View>
      <ExtendedSVG svgFile={images.shared.editImage} color={palette.others.primaryInk} />
    </CardRow>
  );
}

interface AddButtonProps {
  icon: React.ComponentProps<typeof ExtendedSVG>['svgFile'];
  text: string;
  onPress(): void;
}

function AddButton({ icon, text, onPress }: AddButtonProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.add} onPress={onPress}>
      <ExtendedSVG svgFile={icon} color={palette.others.primaryInk} />
      <Typography color="primaryInk">{translate(text)}</Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing(2), paddingBottom: spacing(4) },
  form: { gap: spacing(2), paddingTop: spacing(2) },
  words: { flex: 1, alignItems: 'flex-start' },
  number: { writingDirection: 'ltr' },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    minHeight: 48,
    paddingHorizontal: spacing(1),
  },
  foot: { gap: spacing(1.5), marginTop: 'auto' },
}));
