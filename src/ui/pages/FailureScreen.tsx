import { useRouteParams } from '@/core/hooks';

import { FailureComponent } from './FailureComponent';

/** The unhappy end of a road, which the opening screen fills. */
export default function FailureScreen() {
  const { confirmationDescription, ...failure } = useRouteParams('failureScreen');
  const description =
    typeof confirmationDescription === 'object'
      ? confirmationDescription.message
      : confirmationDescription;
  return <FailureComponent {...failure} confirmationDescription={description} />;
}
