import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { TextInput } from 'react-native';

import { nationalIdKeypad } from '@/account/phoneNumber/phoneNumbers';
import { authStore } from '@/account/signIn/AuthStore';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants } from '@/core/theme';
import { INPUT_START } from '@/platform/direction';
import { parseArabic } from '@/ui/fields/parseArabic';

import { DocumentRoadScreen } from './DocumentRoadScreen';
import { FixedToolTip } from './FixedToolTip';

const NATIONAL_ID = 'NationalID';

/** Registration by the identity document that the club has on file. */
export default observer(function DocumentIdScreen() {
  const styles = useStyles();
  const { country } = useCountry();
  const [documentNumber, setDocumentNumber] = useState('');
  const [toolTipVisible, setToolTipVisible] = useState(true);
  const [documentIdFocused, setDocumentIdFocused] = useState(true);
  const { secondAuthMethod, documentIdVerificationLoading: isLoading } = authStore.registration;
  const isNationalId = secondAuthMethod === NATIONAL_ID;
  const label = translate(isNationalId ? 'NATIONAL_ID' : 'PASSPORT_NUMBER');
  const canSubmit = documentNumber !== '' && !isLoading;

  const verifyDocumentId = () => {
    if (!canSubmit) return;
    const { membershipId, sequenceNumber } = authStore.registration;
    authStore.registration
      .verifyDocumentId({ membershipId, sequenceNumber, documentId: documentNumber })
      .catch(() => {});
  };

  return (
    <DocumentRoadScreen isDisabled={!canSubmit} isLoading={isLoading} onSubmit={verifyDocumentId}>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={label}
        value={documentNumber}
        // A passport number has letters too.
        keyboardType={isNationalId ? nationalIdKeypad(country) : 'default'}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={14}
        selectTextOnFocus
        placeholder={toolTipVisible ? '' : label}
        placeholderTextColor={StyleConstants.textGreyColor}
        style={[styles.field, documentIdFocused && styles.focused]}
        onChangeText={text => setDocumentNumber(parseArabic(text))}
        onFocus={() => setDocumentIdFocused(true)}
        onBlur={() => setDocumentIdFocused(false)}
        inputAccessoryViewButtonLabel={translate('DONE')}
        onSubmitEditing={verifyDocumentId}
      />
      {toolTipVisible && (
        <FixedToolTip text={hintOf(secondAuthMethod)} onClose={() => setToolTipVisible(false)} />
      )}
    </DocumentRoadScreen>
  );
});

function hintOf(secondAuthMethod: string | undefined): string | undefined {
  if (!secondAuthMethod) return undefined;
  return secondAuthMethod === NATIONAL_ID ? 'NATIONAL_ID_CHECK' : 'PASSPORT_NO_CHECK';
}

const useStyles = createStyles(({ spacing }) => ({
  field: {
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderColor: StyleConstants.lighterGrey,
    fontFamily: StyleConstants.opnSansFont,
    fontSize: 18,
    textAlign: INPUT_START,
    color: StyleConstants.white,
    outlineWidth: 0,
  },
  focused: { borderColor: StyleConstants.white },
}));
