import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { SelectField } from '@/ui/fields/SelectField';
import { TextField } from '@/ui/fields/TextField';

import { tripReserve } from '../../TripReserve';
import { nameOf } from '../../words';
import type { CamperProps } from './CamperIdentity';

/** The camper's grade at school, and what the coaches and the doctor have to know. */
export const CamperHealth = observer(function CamperHealth({ camper, booking }: CamperProps) {
  const { grades, medicalIssues } = tripReserve.camps;
  return (
    <>
      <SelectField
        label={translate('GRADE')}
        placeholder={translate('SELECT')}
        value={camper.gradeId || undefined}
        error={booking.errorFor(camper, 'GRADE')}
        options={grades.map(grade => ({ label: nameOf(grade), value: grade.id }))}
        onChange={id => (camper.gradeId = id)}
      />
      <SelectField
        label={translate('MEDICAL_ISSUE')}
        placeholder={translate('SELECT')}
        value={camper.medicalIssueId || undefined}
        error={booking.errorFor(camper, 'MEDICAL_ISSUE')}
        options={medicalIssues.map(issue => ({ label: nameOf(issue), value: issue.id }))}
        onChange={id => (camper.medicalIssueId = id)}
      />
      <TextField
        label={translate('MEDICAL_NOTES')}
        value={camper.medicalNotes}
        autoCapitalize="none"
        autoCorrect={false}
        error={camper.medicalIssueId ? booking.errorFor(camper, 'MEDICAL_NOTES') : undefined}
        onChangeText={text => (camper.medicalNotes = text)}
      />
    </>
  );
});
