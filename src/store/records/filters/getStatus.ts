/** What a visit's code says about its medical summary report. */
export function getStatus(status: number | undefined) {
  switch (status) {
    case 1:
      return 'Pending';
    case 2:
      return 'Available to download';
    case 3:
    case 4:
    case 10:
      return 'Available to request';
    default:
      return 'failed';
  }
}
