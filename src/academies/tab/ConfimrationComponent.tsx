import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

interface ConfimrationProps {
  title: string;
  confimPressed(): void;
  cancelPressed(): void;
}

/** The question of a sheet, with its two answers. */
export function ConfimrationComponent({ title, confimPressed, cancelPressed }: ConfimrationProps) {
  const styles = useStyles();
  return (
    <View style={styles.area}>
      <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.answers}>
        <Button variant="outlined" style={styles.answer} onPress={confimPressed}>
          {translate('CONFIRMATION_SUBMIT')}
        </Button>
        <Button variant="text" style={styles.answer} onPress={cancelPressed}>
          {translate('CONFIRMATION_DISCARD')}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  area: { width: '100%', gap: spacing(4), padding: spacing(3) },
  title: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  answers: { flexDirection: 'row', gap: spacing(2) },
  answer: { flex: 1, minWidth: 0 },
}));
