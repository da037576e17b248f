import { Fragment } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { translate } from '@/core/texts';
import { Typography, useTheme } from '@/core/theme';

interface Look {
  stepIndicatorSize: number;
  currentStepIndicatorSize: number;
  /** Outline and fill of the current step. */
  stepStrokeCurrentColor: string;
  stepIndicatorCurrentColor: string;
  stepStrokeFinishedColor: string;
  stepIndicatorFinishedColor: string;
  stepIndicatorUnFinishedColor: string;
  /** The numbers in the circles. */
  stepIndicatorLabelFinishedColor: string;
  stepIndicatorLabelUnFinishedColor: string;
  separatorStrokeWidth: number;
  separatorFinishedColor: string;
  separatorUnFinishedColor: string;
}

interface StepIndicatorProps {
  /** Counted from 0. */
  currentPosition: number;
  stepCount?: number;
  /** Texts under the steps. */
  lables?: string[];
  /** Replaces the whole look. */
  customStyles?: Look;
  ContainerStyle?: StyleProp<ViewStyle>;
}

/** Labels reach over the lines beside their step. */
const LABEL_WIDTH = 80;

/** The numbered steps of a road, with the lines between them. */
export default function StepIndicator({
  currentPosition,
  stepCount = 3,
  lables = [],
  customStyles,
  ContainerStyle,
}: StepIndicatorProps) {
  const { palette, spacing } = useTheme();
  const { grey } = palette.common;
  const primary = palette.primary.value;
  const look: Look = customStyles ?? {
    stepIndicatorSize: 25,
    currentStepIndicatorSize: 25,
    stepStrokeCurrentColor: primary,
    stepIndicatorCurrentColor: primary,
    stepStrokeFinishedColor: grey,
    stepIndicatorFinishedColor: primary,
    stepIndicatorUnFinishedColor: grey,
    stepIndicatorLabelFinishedColor: '#000',
    stepIndicatorLabelUnFinishedColor: '#000',
    separatorStrokeWidth: 1,
    separatorFinishedColor: grey,
    separatorUnFinishedColor: grey,
  };

  const circleOf = (step: number): ViewStyle => {
    if (step === currentPosition) {
      return {
        borderColor: look.stepStrokeCurrentColor,
        backgroundColor: look.stepIndicatorCurrentColor,
      };
    }
    return step < currentPosition
      ? {
          borderColor: look.stepStrokeFinishedColor,
          backgroundColor: look.stepIndicatorFinishedColor,
        }
      : {
          borderColor: look.stepIndicatorUnFinishedColor,
          backgroundColor: look.stepIndicatorUnFinishedColor,
        };
  };

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate('STEP_OF', { number: currentPosition + 1, count: stepCount })}
      aria-valuemin={1}
      aria-valuemax={stepCount}
      aria-valuenow={currentPosition + 1}
      style={[{ marginVertical: spacing(2), paddingHorizontal: spacing(4) }, ContainerStyle]}
    >
      <View style={{ flexDirection: 'row' }}>
        {Array.from({ length: stepCount }, (_, step) => {
          const isCurrent = step === currentPosition;
          const size = isCurrent ? look.currentStepIndicatorSize : look.stepIndicatorSize;
          const isPassed = step <= currentPosition;
          return (
            <Fragment key={step}>
              {step > 0 && (
                <View
                  style={{
                    flex: 1,
                    height: look.separatorStrokeWidth,
                    marginTop: look.stepIndicatorSize / 2,
                    backgroundColor: isPassed
                      ? look.separatorFinishedColor
                      : look.separatorUnFinishedColor,
                  }}
                />
              )}
              <View style={{ width: size, alignItems: 'center' }}>
                <View
                  style={[
                    {
                      width: size,
                      height: size,
                      borderRadius: size / 2,
                      borderWidth: 2,
                      alignItems: 'center',
                      justifyContent: 'center',
                    },
                    circleOf(step),
                  ]}
                >
                  <Typography
                    variant="caption"
                    style={{
                      fontWeight: '700',
                      color: isPassed
                        ? look.stepIndicatorLabelFinishedColor
                        : look.stepIndicatorLabelUnFinishedColor,
                    }}
                  >
                    {step + 1}
                  </Typography>
                </View>
                {!!lables[step] && (
                  <Typography
                    variant="caption"
                    textAlign="center"
                    style={{ width: LABEL_WIDTH, marginTop: spacing(0.5) }}
                  >
                    {lables[step]}
                  </Typography>
                )}
              </View>
            </Fragment>
          );
        })}
      </View>
    </View>
  );
}
