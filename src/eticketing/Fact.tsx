import { Typography } from '@/core/theme';

interface FactProps {
  label: string;
  value: string | number;
  isBold?: boolean;
}

/** A line such as "Date : Friday". */
export const Fact = ({ label, value, isBold = false }: FactProps) => (
  <Typography>
    <Typography color="onSurfaceMediumEmphasis">{`${label} : `}</Typography>
    <Typography style={isBold ? { fontWeight: '700' } : undefined}>{value}</Typography>
  </Typography>
);
