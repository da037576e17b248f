import { useEffect, useState, type ReactElement } from 'react';

import { Vector, type DrawingProps, type Root } from './Vector';

export type Drawing = (props: DrawingProps) => ReactElement;

/**
 * Makes the drawings of one module. Its shapes load when the first of them is shown, so that the
 * start of the app doesn't carry them; until then a drawing is an empty box of its size.
 */
export function drawings<Name extends string>(
  load: () => Promise<{ default: Record<Name, string> }>,
  root: Root,
) {
  let loaded: Record<Name, string> | undefined;

  return (name: Name): Drawing =>
    function LoadedDrawing(props) {
      const [shapes, setShapes] = useState(loaded);
      useEffect(() => {
        if (shapes) return;
        let isShown = true;
        load().then(
          module => {
            loaded = module.default;
            if (isShown) setShapes(loaded);
          },
          () => undefined, // without a connection the box stays empty
        );
        return () => {
          isShown = false;
        };
      }, [shapes]);
      return (
        <Vector
          {...root}
          {...props}
          color={props.color ?? props.fill ?? root.color}
          shapes={shapes?.[name] ?? ''}
        />
      );
    };
}
