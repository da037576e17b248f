import {
  KeyboardAvoidingView,
  TextInput,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, getTypographyVariant, useTheme } from '@/core/theme';
import { INPUT_START } from '@/platform/direction';

import ExitIcon from '../pages/ExitIcon';
import { isIOS } from '../platformConstants';

interface SearchBarProps {
  placeHolderText: string;
  onChangeText(text: string): void;
  /** Without it the field keeps what is typed, and shows no clear icon. */
  value?: string;
  pressClearIcon?(): void;
  /** Replaces the style of the row. */
  inputContainerStyle?: StyleProp<ViewStyle>;
  /** Replaces the style of the icon's box. */
  searchIconContainerStyle?: StyleProp<ViewStyle>;
}

/** A search field; the searching is the caller's. */
export function SearchBar({
  placeHolderText,
  onChangeText,
  value,
  pressClearIcon,
  inputContainerStyle,
  searchIconContainerStyle,
}: SearchBarProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <KeyboardAvoidingView
      behavior={isIOS ? 'padding' : 'height'}
      style={inputContainerStyle ?? styles.row}
    >
      <View style={searchIconContainerStyle ?? styles.iconBox}>
        <ExtendedSVG
          svgFile={images.shared.searchImage}
          color={palette.others.disabled}
          width={24}
          height={24}
          style={styles.icon}
        />
      </View>
      <TextInput
        allowFontScaling={false}
        accessibilityLabel={placeHolderText}
        inputMode="search"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        selectTextOnFocus
        placeholder={placeHolderText}
        placeholderTextColor={palette.others.textGreyColor}
        value={value}
        style={styles.input}
        onChangeText={onChangeText}
      />
      {!!value && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CLEAR')}
          hitSlop={12}
          style={styles.clear}
          onPress={pressClearIcon}
        >
          <ExitIcon color={palette.others.white} />
        </TouchableOpacity>
      )}
    </KeyboardAvoidingView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    margin: spacing(2),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.lightBorder,
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  iconBox: { flex: 0.2, marginHorizontal: spacing(2) },
  icon: { start: spacing(0.3) },
  input: {
    width: '100%',
    minWidth: 0,
    flexShrink: 1,
    height: 50,
    paddingHorizontal: spacing(2),
    fontFamily: getTypographyVariant('body1').fontFamily,
    fontSize: 16,
    textAlign: INPUT_START,
    color: palette.others.onSurfaceMediumEmphasis,
    outlineWidth: 0,
  },
  clear: {
    position: 'absolute',
    end: spacing(1.5),
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
