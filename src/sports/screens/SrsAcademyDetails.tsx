export default function SrsAcademyDetails() {
  return null;
}
