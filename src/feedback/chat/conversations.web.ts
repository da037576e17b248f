import { createElement } from 'react';
import { createRoot, type Root } from 'react-dom/client';

import type { ConversationOptions } from '@/platform/chatService';

import { ConversationPanel } from './ConversationPanel';

let panel: { place: HTMLElement; root: Root } | undefined;

/** Opens the conversations over the app, as the phones' chat service does: no screen knows of them. */
export function showConversations({ tags, filteredViewTitle }: ConversationOptions): void {
  closeConversations();
  const place = document.createElement('div');
  place.style.cssText = 'position: fixed; inset: 0; display: flex;';
  document.body.append(place);
  panel = { place, root: createRoot(place) };
  panel.root.render(
    createElement(ConversationPanel, {
      topic: tags[0],
      title: filteredViewTitle,
      onClose: closeConversations,
    }),
  );
  place.animate?.([{ transform: 'translateY(100%)' }, { transform: 'none' }], {
    duration: 250,
    easing: 'ease-out',
  });
}

export function closeConversations(): void {
  panel?.root.unmount();
  panel?.place.remove();
  panel = undefined;
}
