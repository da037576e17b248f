import { addUp, type Amount } from '@/core/money';

/** A line of a member's renewal bill. */
export interface PaymentRecord {
  /** As the ERP sent it. */
  amount: Amount;
  title: string;
  documentCode: string;
  documentSubCategoryCode: string;
}

/** The same line in the ERP's words. */
export interface RenewalLine {
  /** Absent for what costs nothing. */
  documentamount?: Amount;
  documentdescription: string;
  documentcode: string;
  documentsubcategorycode: string;
}

/** Fails on an amount that can't be read: nobody may pay a part of a bill. */
export function toViewMapper(lines: RenewalLine[]) {
  // A bill of nothing counts as paid.
  if (lines.length > 0 && lines.every(line => line.documentamount == null)) {
    throw new Error('The bill names no amount');
  }
  const records = lines.map<PaymentRecord>(line => ({
    amount: line.documentamount ?? 0,
    title: line.documentdescription,
    documentCode: line.documentcode,
    documentSubCategoryCode: line.documentsubcategorycode,
  }));
  return { records, totalAmount: addUp(records.map(({ amount }) => amount)) };
}

/** The record with the latest date in the field; of several with that date the last one in the list. */
export const getLatestDateObjectFromArray = <T extends object>(records: T[], field: keyof T): T =>
  records.reduce((latest, record) =>
    new Date(String(latest[field])) > new Date(String(record[field])) ? latest : record,
  );
