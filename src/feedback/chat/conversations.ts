/** The phones' chat service draws its conversations itself. */
export { closeConversations, showConversations } from '@/platform/chatService';
