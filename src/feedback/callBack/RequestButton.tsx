import { Button, useTheme } from '@/core/theme';

interface RequestButtonProps {
  btnText: string;
  onPress(): void;
  /** Whether the form is complete. It gives the colour only: the server judges what is sent. */
  isDisabled: boolean;
  isLoading: boolean;
}

export function RequestButton({ btnText, onPress, isDisabled, isLoading }: RequestButtonProps) {
  const { palette } = useTheme();
  const backgroundColor = isDisabled ? palette.primary.value : palette.others.surfaceDisabled;
  return (
    <Button size="block" isLoading={isLoading} style={{ backgroundColor }} onPress={onPress}>
      {btnText}
    </Button>
  );
}
