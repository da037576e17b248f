/** The record with the latest date in the field; of several with that date the last one in the list. */
export const getLatestDateObjectFromArray = <T extends object>(records: T[], field: keyof T): T =>
  records.reduce((latest, record) =>
    new Date(String(latest[field])) > new Date(String(record[field])) ? latest : record,
  );
