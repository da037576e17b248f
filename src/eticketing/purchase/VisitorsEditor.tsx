import { observer } from 'mobx-react-lite';
import { useLayoutEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { EnterVisitorModal } from '../EnterVisitorModal';
import { eTicketingStore } from '../ETicketingStore';
import { PhoneBookButton } from '../PhoneBookButton';
import type { VisitorContact } from '../types';
import { HeaderNote } from './HeaderNote';

const { checkout, requests, opened } = eTicketingStore;

interface VisitorsEditorProps {
  /** How many visitors there have to be. */
  numberOfTicket: number;
  /** Those known so far. */
  visitorList?: VisitorContact[];
  /** Visitors of a request can be changed or leave, but nobody can join them. */
  fromEdit?: boolean;
  /** Goes on with the visitors that the store now holds. */
  onContinue(): unknown;
}

/** Names the visitor of each ticket. */
export const VisitorsEditor = observer(function VisitorsEditor({
  numberOfTicket,
  visitorList = [],
  fromEdit = false,
  onContinue,
}: VisitorsEditorProps) {
  const styles = useStyles();
  const { visitorsList, setVisitorsList } = checkout;
  /** Open for the visitor in this row, or for another one. */
  const [form, setForm] = useState<{ row?: number }>();
  const isComplete = visitorsList.length === numberOfTicket;
  const willBeThere = visitorsList.length + (form?.row === undefined ? 1 : 0);

  // Only the visitors with whom it opens count.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  useLayoutEffect(() => setVisitorsList(visitorList), []);

  const pick = (visitor: VisitorContact) => {
    const isThere = visitorsList.some(
      ({ visitorMobileNumber }) => visitorMobileNumber === visitor.visitorMobileNumber,
    );
    if (!isThere) setVisitorsList([...visitorsList, visitor]);
  };

  const save = (visitor: VisitorContact, isLast: boolean) => {
    const { row } = form ?? {};
    setVisitorsList(
      row === undefined
        ? [...visitorsList, visitor]
        : visitorsList.map((each, index) => (index === row ? visitor : each)),
    );
    setForm(isLast ? undefined : {});
  };

  const emptyText = fromEdit
    ? 'ET_PRESS_CONTINUE_TO_SAVE_CHANGES_THIS_WILL_CANCEL_THE_RESERVATION_REQUEST'
    : 'ET_ADD_ENGOUGH_VISITOR';

  return (
    <>
      {visitorsList.length > 0 && !fromEdit && (
        <HeaderNote addedContactsNumber={visitorsList.length} allContactsNumber={numberOfTicket} />
      )}
      {visitorsList.map((visitor, row) => (
        <VisitorRow
          key={row}
          visitor={visitor}
          onEdit={() => setForm({ row })}
          onRemove={() => setVisitorsList(visitorsList.filter((_, index) => index !== row))}
        />
      ))}
      {visitorsList.length === 0 && (
        <View style={styles.nobody}>
          <Image source={eticketingImages.eticketing.addContact} style={styles.picture} />
          <Typography textAlign="center">{translate(emptyText)}</Typography>
        </View>
      )}
      {!isComplete && !fromEdit && (
        <>
          <PhoneBookButton onPick={pick} />
          <Button variant="outlined" size="block" onPress={() => setForm({})}>
            {translate('ET_ENTER_VISITOR_DATA')}
          </Button>
        </>
      )}
      <Button
        size="block"
        disabled={!isComplete && !fromEdit}
        isLoading={requests.isEditTicketsLoading || opened.isLoadingAssignVisitors}
        onPress={onContinue}
      >
        {translate('ET_CONTINUE_RESERVING')}
      </Button>
      <EnterVisitorModal
        visible={!!form}
        selectedVisitor={form?.row === undefined ? undefined : visitorsList[form.row]}
        hideAddAnotherButton={fromEdit || willBeThere >= numberOfTicket}
        onSaveHandler={save}
        closeEnterVistorModal={() => setForm(undefined)}
      />
    </>
  );
});

interface VisitorRowProps {
  visitor: VisitorContact;
  onEdit(): void;
  onRemove(): void;
}

function VisitorRow({ visitor, onEdit, onRemove }: VisitorRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { visitorName, visitorMobileNumber } = visitor;
  const icon = { color: palette.others.primaryInk, width: 24, height: 24 };
  return (
    <View style={styles.row}>
      <View style={styles.badge}>
        <Typography style={styles.letter}>{visitorName.charAt(0)}</Typography>
      </View>
      <View style={styles.words}>
        <Typography color={visitorName ? 'onSurface' : 'onSurfaceMediumEmphasis'}>
          {visitorName || translate('ET_NOT_ASSIGNED')}
        </Typography>
        {!!visitorMobileNumber && (
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {visitorMobileNumber}
          </Typography>
        )}
      </View>
      <ExtendedSVG
        {...icon}
        svgFile={images.sideMenu.updateDataSVG}
        accessibilityLabel={`${translate('ET_EDIT_VISITOR')} ${visitorName}`}
        onPress={onEdit}
      />
      <ExtendedSVG
        {...icon}
        svgFile={images.checkout.deleteItem}
        accessibilityLabel={`${translate('ET_REMOVE_VISITOR')} ${visitorName}`}
        onPress={onRemove}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  nobody: { alignItems: 'center', gap: spacing(2), paddingVertical: spacing(3) },
  picture: { width: 96, height: 96, resizeMode: 'contain' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(1.5),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: palette.primary.value,
  },
  letter: { fontWeight: '700', color: palette.primary.contrast },
  words: { flex: 1 },
}));
