import { useState, type ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';

import Header from '../pages/Header';
import { ScreenContainerWithHeader } from '../pages/ScreenContainerWithHeader';

export interface DropdownOptionsParams {
  /** Records of any kind; a `description` shows under the label. */
  options: object[];
  /** The field that tells one option from another. */
  selectProp: string;
  /** The field that is shown. */
  labelProp: string;
  /** What `selectProp` holds in the option chosen before. */
  selectedValue?: unknown;
  onSelect(option: object): void;
  title: string;
  subtitle?: string;
  renderRightLabel?(option: object): ReactNode;
}

/** A choice among options, on a screen of its own. */
export default function DropdownOptions() {
  const { options, selectProp, labelProp, selectedValue, onSelect, title, ...params } =
    useRouteParams('dropdownOptions');
  const styles = useStyles();
  const [selected, setSelected] = useState(selectedValue);

  return (
    <ScreenContainerWithHeader noPadding shouldBlockContent headerRender={<Header title={title} />}>
      {!!params.subtitle && (
        <Typography variant="h5" accessibilityRole="header" style={styles.subtitle}>
          {params.subtitle}
        </Typography>
      )}
      <View accessibilityRole="radiogroup">
        {(options as Record<string, unknown>[]).map((option, index) => {
          const isSelected = option[selectProp] === selected;
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="radio"
              aria-checked={isSelected}
              style={styles.row}
              onPress={() => {
                setSelected(option[selectProp]);
                onSelect(option);
                navigationStore.back();
              }}
            >
              <View style={[styles.circle, isSelected && styles.chosen]}>
                {isSelected && <View style={styles.dot} />}
              </View>
              <View style={styles.label}>
                <Typography>{String(option[labelProp])}</Typography>
                {!!option.description && (
                  <Typography variant="body2" color="onSurfaceMediumEmphasis" numberOfLines={2}>
                    {String(option.description)}
                  </Typography>
                )}
              </View>
              {params.renderRightLabel && (
                <View style={styles.right}>{params.renderRightLabel(option)}</View>
              )}
            </TouchableOpacity>
          );
        })}
      </View>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  subtitle: { margin: spacing(2), fontWeight: '700' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    minHeight: spacing(7),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1.5),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  circle: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: palette.common.grey,
  },
  chosen: { borderColor: palette.primary.value },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.primary.value },
  label: { flex: 1, gap: spacing(0.5) },
  right: { width: '25%', alignItems: 'flex-end' },
}));
