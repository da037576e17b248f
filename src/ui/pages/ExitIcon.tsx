import { Vector } from '@/assets/Vector';

export default function ExitIcon({ color = 'black' }: { color?: string }) {
  return (
    <Vector
      width={14}
      height={14}
      viewBox="0 0 14 14"
      fill="none"
      color={color}
      shapes='<path d="m1.5 1.5 11 11m0-11-11 11" stroke="currentColor" stroke-width="2" stroke-linecap="round"/>'
    />
  );
}
