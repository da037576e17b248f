import { segment } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** The leads server: whoever spins the wheel before becoming a member. */
export const leadEndpoints = {
  sendCode: '/send-otp',
  verifyCode: '/verifiy-otp',
  me: '/me',
  wheel: (eventId: Id) => `/lead-wheels/${segment(eventId)}`,
  prizes: (eventId: Id) => `/lead-wheel-prizes/${segment(eventId)}`,
  spin: (eventId: Id) => `/lead-wheel-prize/${segment(eventId)}`,
};
