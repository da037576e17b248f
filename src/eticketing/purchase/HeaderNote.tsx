import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';

interface HeaderNoteProps {
  addedContactsNumber: number;
  allContactsNumber: number;
}

/** What the member has to do here, and how far that is. */
export function HeaderNote({ addedContactsNumber, allContactsNumber }: HeaderNoteProps) {
  const progress = [
    translate('ET_YOU_ADDED'),
    addedContactsNumber,
    translate('ET_VISITOR_OUT_OF'),
    allContactsNumber,
  ].join(' ');
  return [translate('ET_VISITOR_NOTE'), progress].map(note => (
    <Typography key={note} variant="body2">
      <Typography variant="body2" color="errorText">
        {'* '}
      </Typography>
      {note}
    </Typography>
  ));
}
