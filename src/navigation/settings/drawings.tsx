import { Vector } from '@/assets/Vector';

const drawing = (path: string) =>
  function SettingsDrawing({ color, size = 24 }: { color: string; size?: number }) {
    return (
      <Vector
        width={size}
        height={size}
        viewBox="0 0 24 24"
        fill="none"
        color={color}
        shapes={`<path d="${path}" stroke="currentColor" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round"/>`}
      />
    );
  };

const GLOBE = 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z';

export const LanguageSVG = drawing(
  `${GLOBE}M3 12h18M12 3c2.4 2.5 3.6 5.5 3.6 9s-1.2 6.5-3.6 9c-2.4-2.5-3.6-5.5-3.6-9S9.6 5.5 12 3z`,
);
export const CountrySVG = drawing('M5.5 21V4M5.5 4.5c4-2 7 2 13 0v9c-6 2-9-2-13 0');
export const TermsSVG = drawing(
  'M7 3h7.5L19 7.5V18.5A2.5 2.5 0 0 1 16.5 21h-9A2.5 2.5 0 0 1 5 18.5V5a2 2 0 0 1 2-2zM14 3.5V8h4.5M8.5 12.5h7M8.5 16.5h4.5',
);
export const UpdateSVG = drawing(
  'M12 3.5l1.9 5.1 5.1 1.9-5.1 1.9L12 17.5l-1.9-5.1L5 10.5l5.1-1.9zM18.5 16v4M16.5 18h4',
);
export const PasswordSVG = drawing(
  'M7.5 10.5h9A2.5 2.5 0 0 1 19 13v5.5a2.5 2.5 0 0 1-2.5 2.5h-9A2.5 2.5 0 0 1 5 18.5V13a2.5 2.5 0 0 1 2.5-2.5zM8 10.5V7.5a4 4 0 0 1 8 0v3M12 14.5v2.5',
);
export const DeleteSVGComponent = drawing(
  'M4.5 6.5h15M9 6.5V5a2 2 0 0 1 2-2h2a2 2 0 0 1 2 2v1.5M6.5 6.5l.8 12a2.5 2.5 0 0 0 2.5 2.5h4.4a2.5 2.5 0 0 0 2.5-2.5l.8-12M10 10.5v6M14 10.5v6',
);
