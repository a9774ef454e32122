import type { ImageRequireSource } from 'react-native';

/** Types the pictures of a table: `require` leaves them open. */
export const pictures = <Table extends Record<string, ImageRequireSource>>(
  table: Table,
): { [Key in keyof Table]: ImageRequireSource } => table;
