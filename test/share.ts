/** Jest keeps a file on one core, so a test of everything is spread over a few files, each with its share of the rows. */
export const shareOf = <Row>(rows: readonly Row[], share: number, shares: number): Row[] =>
  rows.slice(Math.round((rows.length * (share - 1)) / shares), Math.round((rows.length * share) / shares));
