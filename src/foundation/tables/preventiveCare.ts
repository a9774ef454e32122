/** What a colour of preventive care means in words. */
export const StatusText: Readonly<Partial<Record<string, string>>> = {
  green: 'Up to date',
  yellow: 'Due soon',
  gray: 'Nothing on file',
  orange: 'Overdue',
  red: 'Overdue',
};
