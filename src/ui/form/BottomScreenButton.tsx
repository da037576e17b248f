import { View } from 'react-native';

import { Button } from '@/core/theme';

interface BottomScreenButtonProps {
  text: string;
  onPress(): void;
  disabled?: boolean;
  isLoading?: boolean;
  upperMinHeight?: number;
  bottomMinHeight?: number;
  bottomMaxHeight?: number;
}

/** A button in the free space of a form; a small `bottomMaxHeight` keeps it near the foot. */
export const BottomScreenButton = ({
  text,
  upperMinHeight,
  bottomMinHeight,
  bottomMaxHeight,
  ...button
}: BottomScreenButtonProps) => (
  <View style={{ flexGrow: 1, alignSelf: 'stretch' }}>
    <View style={{ flex: 1, minHeight: upperMinHeight }} />
    <Button size="block" activeOpacity={0.75} {...button}>
      {text}
    </Button>
    <View style={{ flex: 1, minHeight: bottomMinHeight, maxHeight: bottomMaxHeight }} />
  </View>
);
