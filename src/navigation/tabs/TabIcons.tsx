import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import { Text, View } from 'react-native';

import { images } from '@/assets/images';
import { loyalty } from '@/core/services';
import {
  createStyles,
  ExtendedSVG,
  MODES,
  TextStyles,
  useTheme,
  type DrawingProps,
} from '@/core/theme';

import {
  BranchSvgComponent,
  EticketSvgComponent,
  PointsSvgComponent,
  RenewalsSvgComponent,
  VelkoraSVG,
} from './drawings';

export interface TabIconProps {
  focused: boolean;
  label: string;
}

interface CellProps {
  label: string;
  color: string;
  oneLine?: boolean;
  children: ReactNode;
}

function Cell({ label, color, oneLine, children }: CellProps) {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      {children}
      <Text
        allowFontScaling={false}
        numberOfLines={oneLine ? 1 : undefined}
        style={[TextStyles.secondarySubTitleStyle, styles.label, { color }]}
      >
        {label}
      </Text>
    </View>
  );
}

function useColors(focused: boolean) {
  const { palette } = useTheme();
  const { onSurface, onSurfaceMediumEmphasis, primaryInk, surface } = palette.others;
  return {
    text: focused ? primaryInk : onSurfaceMediumEmphasis,
    outline: focused ? primaryInk : onSurface,
    inside: surface,
    background: palette.background.value,
  };
}

const filled = (svgFile: ComponentType<DrawingProps>) =>
  function FilledTabIcon({ focused, label }: TabIconProps) {
    const { text } = useColors(focused);
    return (
      <Cell label={label} color={text}>
        <ExtendedSVG svgFile={svgFile} color={text} />
      </Cell>
    );
  };

const outlined = (Drawing: ComponentType<{ color: string; inside: string }>) =>
  function OutlinedTabIcon({ focused, label }: TabIconProps) {
    const { text, outline, inside } = useColors(focused);
    return (
      <Cell label={label} color={text}>
        <Drawing color={outline} inside={inside} />
      </Cell>
    );
  };

export const SportTabBarIcon = filled(images.sportsSVG);
export const SideMenuItem = filled(images.menuSVG);
export const EticketTab = outlined(EticketSvgComponent);
export const RenewalsTab = outlined(RenewalsSvgComponent);
export const BranchTab = outlined(BranchSvgComponent);
export const PointsTab = outlined(PointsSvgComponent);

/** The loyalty tab, with the number of family members who ask to join the wallet. */
export const TabBarIcon = observer(function TabBarIcon({ focused, label }: TabIconProps) {
  const styles = useStyles();
  const { text, background } = useColors(focused);
  const requests = loyalty.current?.familyMembersWithRequests.length ?? 0;
  return (
    <Cell label={label} color={text} oneLine>
      <VelkoraSVG color={text} inside={background} />
      {requests > 0 && (
        <View style={styles.badge}>
          <Text allowFontScaling={false} style={[TextStyles.numericSmallStyle, styles.badgeText]}>
            {requests}
          </Text>
        </View>
      )}
    </Cell>
  );
});

/** The button that rises above the middle of the bar. */
export const HomeTab = ({ label }: TabIconProps) => {
  const styles = useStyles();
  const { mode, palette } = useTheme();
  const isLight = mode === MODES.LIGHT;
  const color = palette.common.black;
  return (
    <View style={styles.cell}>
      <View style={styles.disc}>
        <ExtendedSVG svgFile={isLight ? images.homeLightSVG : images.homeDarkSVG} color={color} />
        <Text allowFontScaling={false} style={[TextStyles.secondarySubTitleStyle, { color }]}>
          {label}
        </Text>
      </View>
    </View>
  );
};

const DISC = 60;

const useStyles = createStyles(({ mode, palette, spacing }) => ({
  cell: {
    flex: 1,
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: mode === MODES.LIGHT ? palette.others.surface : palette.others.background,
  },
  label: { marginTop: 3, textAlign: 'center', paddingHorizontal: 2 },
  disc: {
    position: 'absolute',
    top: -spacing(3),
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary.value,
  },
  badge: {
    position: 'absolute',
    top: 8,
    start: '50%',
    marginStart: 4,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.error.value,
  },
  badgeText: { lineHeight: 13, color: palette.others.onSurface },
}));
