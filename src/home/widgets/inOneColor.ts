const PAINTED = /\b(fill|stroke)(=["']|:\s*)(?!none|transparent)[^"';]+/gi;

/** The drawing with `currentColor` for every colour that it names, and where it names none. */
export const inOneColor = (drawing: string): string =>
  drawing.replace(PAINTED, '$1$2currentColor').replace(/<svg\b/i, '<svg fill="currentColor"');
