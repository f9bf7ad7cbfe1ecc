/**
 * Holds the English filter questions and result texts; with 12 in place of {{nbrOfHits}} the
 * result reads 'Filter result: 12'.
 */
export const filters = {
  products: {
    where: 'Where do you want to work out',
    target: 'Main target',
    duration: 'Duration',
    equipment: 'Equipment to use',
    body_weight: 'Body weight',
  },
  result: {
    nbr_of_hits: 'Filter result: {{nbrOfHits}}',
    no_filter: 'No filter',
  },
};
