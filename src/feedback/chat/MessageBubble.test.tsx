import { render } from '@testing-library/react';

import { MessageBubble } from './MessageBubble';

test.each([undefined, 'yesterday'])('a message of the time %p shows without one', sentAt => {
  const { container } = render(
    <MessageBubble id={1} isMine text="Hello" sentAt={sentAt as number | undefined} />,
  );
  expect(container.textContent).toBe('Hello');
});
