import type { AttributionLink, AttributionSettings } from './attribution';
import { expose, record } from './twin';

/**
 * Plays the attribution service: `tavrosa.attribution.deliver({ data: { deep_link_value: 'Offers' } })`
 * does what one of its links does on a phone.
 */
export async function startAttribution(
  { domains }: AttributionSettings,
  onLink: (link: AttributionLink | undefined) => void,
): Promise<void> {
  record('attribution', 'start', domains);
  expose('attribution', { deliver: onLink });
}
