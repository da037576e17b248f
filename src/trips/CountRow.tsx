import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { Counter } from './Counter';

interface CountRowProps {
  name: string;
  count: number;
  add(): void;
  remove(): void;
}

/** How many of something a reservation is for. */
export function CountRow({ name, count, add, remove }: CountRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography style={styles.name}>{name}</Typography>
      <Counter label={name} counter={count} decreaseCounter={remove} increaseCounter={add} />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
  name: { flex: 1 },
}));
