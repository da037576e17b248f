import { Fragment, useEffect, useEffectEvent, useState, type ComponentProps } from 'react';
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { PickerField } from './PickerField';
import PickerItem from './PickerItem';

export interface PickerOption<V> {
  label: string;
  value: V;
  iconPath?: ComponentProps<typeof PickerItem>['iconPath'];
}

interface CustomPickerProps<V> {
  data?: PickerOption<V>[];
  onValueChange(value: V): void;
  /** Stands above the field, and in it until something is chosen. */
  title?: string;
  /** In the field while there is neither a title nor a choice. */
  placeholder?: string;
  disabled?: boolean;
  defaultValue?: V;
  selectFirstValue?: boolean;
  /** Turning it on takes the choice back, without a report. */
  resetValue?: boolean;
  /** The open list floats over what follows instead of pushing it down. */
  absoluteList?: boolean;
  pickerStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  speratorStyle?: StyleProp<ViewStyle>;
}

/** A field that opens a list of choices in its place. */
export default function CustomPickerComponent<V>({
  data = [],
  onValueChange,
  title,
  placeholder,
  disabled = false,
  defaultValue,
  selectFirstValue = false,
  resetValue = false,
  absoluteList = false,
  pickerStyle,
  listStyle,
  speratorStyle,
}: CustomPickerProps<V>) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const findDefault = () => data.find(({ value }) => value === defaultValue);
  const [choice, setChoice] = useState(() =>
    resetValue ? undefined : (selectFirstValue && data[0]) || findDefault(),
  );
  const [seen, setSeen] = useState({ defaultValue, resetValue });

  if (seen.defaultValue !== defaultValue || seen.resetValue !== resetValue) {
    setSeen({ defaultValue, resetValue });
    if (seen.defaultValue !== defaultValue) setChoice(findDefault() ?? choice);
    if (resetValue && !seen.resetValue) {
      setChoice(undefined);
      setIsOpen(false);
    }
  }

  const report = useEffectEvent((option: PickerOption<V> | undefined) => {
    if (option) onValueChange(option.value);
  });
  const reportDefault = useEffectEvent(() => report(findDefault()));
  const reportFirst = useEffectEvent(() => {
    if (selectFirstValue) report(data[0]);
  });
  useEffect(() => reportDefault(), [defaultValue]);
  useEffect(() => reportFirst(), []);

  return (
    <View style={[styles.container, isOpen && absoluteList && styles.above]}>
      {!!title && (
        <Typography variant="subtitle1" color="primaryInk" numberOfLines={1} style={styles.title}>
          {title}
        </Typography>
      )}
      <View>
        <PickerField
          title={title}
          choice={choice?.label}
          placeholder={placeholder}
          isOpen={isOpen}
          disabled={disabled}
          style={[styles.field, pickerStyle]}
          onPress={() => setIsOpen(!isOpen)}
        />
        {isOpen && (
          <ScrollView
            nestedScrollEnabled
            keyboardShouldPersistTaps="always"
            accessibilityRole="menu"
            style={[styles.list, absoluteList && styles.floating, listStyle]}
          >
            {data.map((option, index) => (
              <Fragment key={index}>
                {index > 0 && <View style={speratorStyle} />}
                <PickerItem
                  label={option.label}
                  iconPath={option.iconPath}
                  isSelected={option.value === choice?.value}
                  onPress={() => {
                    setIsOpen(false);
                    setChoice(option);
                    onValueChange(option.value);
                  }}
                />
              </Fragment>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  container: { width: '96%', alignSelf: 'center' },
  above: { zIndex: 10 },
  title: { marginBottom: spacing(1) },
  field: { marginBottom: spacing(1.5) },
  list: {
    width: '100%',
    flexGrow: 0,
    marginVertical: spacing(1),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  floating: {
    position: 'absolute',
    top: 55,
    maxHeight: 300,
    elevation: 8,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.3)',
  },
}));
