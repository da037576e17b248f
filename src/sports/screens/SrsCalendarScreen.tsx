export default function SrsCalendarScreen() {
  return null;
}
