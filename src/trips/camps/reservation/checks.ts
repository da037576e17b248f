import { inOrder, translate } from '@/core/texts';
import { isAndroid } from '@/ui/platformConstants';

import { isSameId } from '@/core/ids';

import type { Complaint } from '../../trips/reservation/checks';
import { featureLabel } from '../words';
import type { Camper } from './Camper';
import { hasNoChoice, missingFrom } from './features';

/** What a camper's form can lack, by the keys of its names. */
export type Gap =
  'CAMPER_SEQUENCE_NUMBER' | 'SELECTED_TEAM' | 'GRADE' | 'MEDICAL_ISSUE' | 'MEDICAL_NOTES';

/** The issue that means none, and so needs no notes. */
const HEALTHY = 1;

/** Each round of questions is asked when those before are answered. */
const ROUNDS: Gap[][] = [
  ['CAMPER_SEQUENCE_NUMBER', 'SELECTED_TEAM'],
  ['GRADE'],
  ['MEDICAL_ISSUE'],
  ['MEDICAL_NOTES'],
];

export function gapsOf(camper: Camper): Gap[] {
  const gaps: [gap: Gap, isThere: boolean][] = [
    ['CAMPER_SEQUENCE_NUMBER', !camper.camperFileNumber],
    ['SELECTED_TEAM', !camper.team],
    ['GRADE', !camper.gradeId],
    ['MEDICAL_ISSUE', !camper.medicalIssueId],
    ['MEDICAL_NOTES', !isSameId(camper.medicalIssueId, HEALTHY) && !camper.medicalNotes.trim()],
  ];
  return gaps.filter(([, isThere]) => isThere).map(([gap]) => gap);
}

/** Somebody further up is the same person. */
export const isTwice = (camper: Camper, campers: readonly Camper[]): boolean =>
  !!camper.camperFileNumber &&
  campers.find(({ camperFileNumber }) => camperFileNumber === camper.camperFileNumber) !== camper;

/** Android's dialog is too small for a list of long messages. */
const listed = (messages: string[]): string => (isAndroid ? messages[0] : messages.join('\n'));

const twiceMessage = ({ camperFileNumber }: Camper): string =>
  [
    translate('DUPLICATE_SEQUENCE_NUMBER'),
    `"${inOrder(camperFileNumber ?? '')}"`,
    translate('USE_UNIQUE_SEQUENCE_NUMBERS'),
  ].join(' ');

/** The first thing that is missing from what the campers' forms ask. */
export function fieldComplaint(campers: readonly Camper[]): Complaint | undefined {
  const title = translate('PLEASE_FILL_THE_MISSING_DATA');
  for (const [index, round] of ROUNDS.entries()) {
    const messages = campers.flatMap(camper => {
      const gaps = gapsOf(camper).filter(gap => round.includes(gap));
      return gaps.length ? [[`- ${camper.title} `, ...gaps.map(gap => ` ${translate(gap)}`)]] : [];
    });
    const lines = messages.map(message => message.join('\n'));
    if (index === 0) {
      const all = [...campers.filter(each => isTwice(each, campers)).map(twiceMessage), ...lines];
      if (all.length) return { title, message: listed(all) };
    } else if (lines.length) {
      return { title, message: lines.join('\n') };
    }
  }
  return undefined;
}

/** The mandatory features that campers haven't chosen yet. */
export function featureComplaint(campers: readonly Camper[]): Complaint | undefined {
  const messages = campers.flatMap(featureMessages);
  return messages.length ? { message: listed(messages) } : undefined;
}

function featureMessages({ title, groups, camperSelectedPrices: chosen }: Camper): string[] {
  const who = `${translate('CAMPER')} ${title}`;
  return groups.flatMap((group, index) => {
    if (hasNoChoice(group)) return [];
    const missing = missingFrom(group, chosen);
    const hasNothing = chosen.length === 0 && !groups.slice(0, index).some(hasNoChoice);
    if (missing.length && hasNothing && group.features[0].isOptional === false) {
      const all = translate('IS_MISSING_ALL_FEATURES_FROM_A_REQUIRED_GROUP');
      return `${who} ${all} ${translate('AT_LEAST_SELECT_THIS_ONE')}: ${featureLabel(missing[0])}`;
    }
    return missing.map(
      feature => `${who} ${translate('IS_MISSING_MANDATORY_FEATURE')}: ${featureLabel(feature)}`,
    );
  });
}

export const isEmail = (text: string | null): boolean =>
  /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text ?? '');
