export interface DateWheelProps {
  date: Date | undefined;
  /** Nothing stands for a typed day that is none or lies ahead. */
  onChange: (date: Date | undefined) => void;
}

export const EARLIEST = new Date(1700, 0, 1);
