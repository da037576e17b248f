import { useState } from 'react';
import { TouchableOpacity, View, type LayoutChangeEvent } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface CollapsibleTextProps {
  children: string;
  lines: number;
}

const heightOf = ({ nativeEvent }: LayoutChangeEvent) => Math.round(nativeEvent.layout.height);

/** A text of which only the first lines show, with the way to the others if there are any. */
export function CollapsibleText({ children, lines }: CollapsibleTextProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const [wholeHeight, setWholeHeight] = useState(0);
  const [cutHeight, setCutHeight] = useState(Infinity);
  return (
    <View>
      <Typography
        variant="body2"
        color="onSurfaceMediumEmphasis"
        numberOfLines={isOpen ? undefined : lines}
        onLayout={event => {
          if (!isOpen) setCutHeight(heightOf(event));
        }}
      >
        {children}
      </Typography>
      <Typography
        aria-hidden
        variant="body2"
        style={styles.measure}
        onLayout={event => setWholeHeight(heightOf(event))}
      >
        {children}
      </Typography>
      {wholeHeight > cutHeight && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={styles.control}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Typography variant="textSemiBold" color="primaryInk">
            {translate(
              isOpen ? 'VELKORA_PARTNERS_SCREEN_SHOW_LESS' : 'VELKORA_PARTNERS_SCREEN_SHOW_MORE',
            )}
          </Typography>
        </TouchableOpacity>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  measure: { position: 'absolute', width: '100%', opacity: 0, pointerEvents: 'none' },
  control: { alignSelf: 'flex-start', paddingVertical: spacing(1) },
}));
