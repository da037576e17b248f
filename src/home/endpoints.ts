import { segment } from '@/core/api/endpoints/encode';

/** The screens that the server lays out. */
export const customScreenEndpoints = {
  getCustomScreen: (name: string) => `/custom-screens/${segment(name)}`,
};
