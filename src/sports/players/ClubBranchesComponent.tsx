import { View } from 'react-native';

import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import CustomPickerComponent from '@/ui/fields/CustomPickerComponent';

import type { SrsBranch } from '../records';
import { nameOf } from '../words';

interface ClubBranchesComponentProps {
  branches: SrsBranch[];
  onBranchChange?(branch: SrsBranch): void;
  /** Where the player is registered already. */
  chosen?: SrsBranch;
  disbaled: boolean;
}

/** Chooses where to train. */
export function ClubBranchesComponent({
  branches,
  onBranchChange,
  chosen,
  disbaled,
}: ClubBranchesComponentProps) {
  const styles = useStyles();
  return (
    <View style={[styles.block, disbaled && styles.dimmed]}>
      <Typography variant="body2">{translate('NEW_SRS_BRANCH_NAME')}</Typography>
      <View style={styles.picker}>
        <CustomPickerComponent
          data={branches.map(branch => ({ label: nameOf(branch), value: branch.id }))}
          defaultValue={chosen?.id}
          placeholder={translate('NEW_SRS_SELECT_BRANCH')}
          disabled={disbaled}
          onValueChange={id => {
            const branch = branches.find(each => isSameId(each.id, id));
            if (branch) onBranchChange?.(branch);
          }}
        />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  block: { gap: spacing(1) },
  dimmed: { opacity: 0.5 },
  // It keeps a small margin of its own.
  picker: { marginHorizontal: -spacing(1) },
}));
