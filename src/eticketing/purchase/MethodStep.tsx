import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { isSameId } from '@/core/ids';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { allowedMethods } from '@/payments/pay';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';

import { eTicketingStore } from '../ETicketingStore';
import { Loaded } from '../Loaded';
import { UNITS } from './Checkout';
import { Step, type DailyPurchase } from './DailyPurchase';

/** The third step: units, or money and the branch that gets it. */
export const MethodStep = observer(function MethodStep({ purchase }: { purchase: DailyPurchase }) {
  const styles = useStyles();
  const { paymentMethod, needsBranch, clubBranchId } = purchase;
  const { branches = [], branchesState, getBranches } = eTicketingStore.catalogue;
  useEffect(() => void settingsStore.getTavrosaSettings(), []);
  return (
    <>
      <MethodRow
        title={translate('ET_POINTS')}
        isChosen={paymentMethod === UNITS}
        disabled={purchase.totalUnits === undefined}
        onPress={purchase.chooseUnits}
      />
      {allowedMethods('ETicketing', purchase.choosePaymentMethod).map(
        ({ methodId, methodName, handler }) => (
          <MethodRow
            key={methodId}
            title={`${translate('PAY_WITH')} ${translate(methodName)}`}
            note={translate('ET_FAWRY_TIP')}
            isChosen={isSameId(paymentMethod, methodId)}
            disabled={!purchase.takesMoney()}
            onPress={() => handler(methodId)}
          />
        ),
      )}
      {needsBranch && (
        <Loaded
          state={branchesState}
          isEmpty={branches.length === 0}
          load={getBranches}
          empty={null}
        >
          <View style={styles.picker}>
            <CustomPickerComponent
              placeholder={translate('ET_BRANCH')}
              data={branches.slice()}
              defaultValue={clubBranchId}
              onValueChange={purchase.chooseBranch}
            />
          </View>
        </Loaded>
      )}
      <Button
        size="block"
        disabled={purchase.total === undefined || (needsBranch && clubBranchId === undefined)}
        onPress={() => purchase.goTo(Step.SUMMARY)}
      >
        {translate('ET_PAYMENT_PROCEED')}
      </Button>
    </>
  );
});

interface MethodRowProps {
  title: string;
  note?: string;
  isChosen: boolean;
  disabled?: boolean;
  onPress(): unknown;
}

function MethodRow({ title, note, isChosen, disabled = false, onPress }: MethodRowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      accessibilityLabel={title}
      aria-checked={isChosen}
      disabled={disabled}
      style={[styles.row, isChosen && styles.chosen, disabled && styles.disabled]}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={isChosen ? images.shared.selectedItem : images.shared.unselectedIcon}
        color={palette.others.primaryInk}
        width={24}
        height={24}
      />
      <View style={styles.words}>
        <Typography style={styles.title}>{title}</Typography>
        {!!note && (
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {note}
          </Typography>
        )}
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(8),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  chosen: { borderColor: palette.primary.value },
  disabled: { opacity: 0.4 },
  words: { flex: 1, gap: spacing(0.5) },
  // It keeps a small margin of its own.
  picker: { marginHorizontal: -spacing(1) },
  title: { fontWeight: '700' },
}));
