import { Vector } from '@/assets/Vector';
import { isRTL } from '@/platform/direction';

/** An arrow towards the start of the line. */
export default function BackIcon({ color = 'black' }: { color?: string }) {
  return (
    <Vector
      width={18}
      height={16}
      viewBox="0 0 18 16"
      fill="none"
      color={color}
      style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
      shapes='<path d="M1 8h15.5M10 1.25 16.75 8 10 14.75" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>'
    />
  );
}
