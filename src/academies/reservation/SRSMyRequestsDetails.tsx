/** Draws nothing, and no route leads here. */
export default function SRSMyRequestsDetails() {
  return null;
}
