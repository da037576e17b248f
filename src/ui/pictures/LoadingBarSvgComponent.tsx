import { Vector } from '@/assets/Vector';

interface LoadingBarProps {
  /** The bar's colour. */
  fill: string;
  /** The outline's colour. */
  border: string;
}

/** A partly filled bar, for what isn't open yet. It shows no real progress. */
export const LoadingBarSvgComponent = ({ fill, border }: LoadingBarProps) => (
  <Vector
    width={279}
    height={25}
    viewBox="0 0 279 25"
    fill="none"
    shapes={`<rect x=".5" y=".5" width="278" height="24" rx="12" stroke="${border}"/><path d="M222 9H17.5a3.5 3.5 0 0 0 0 7H222z" fill="${fill}"/>`}
  />
);
