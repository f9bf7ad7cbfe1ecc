export const filters = {
  products: {
    where: 'Where',
    target: 'Goal',
    duration: 'Duration',
    equipment: 'Equipment',
    body_weight: 'Body weight',
  },
  result: {
    nbr_of_hits: 'Filter result: {{nbrOfHits}}',
    no_filter: 'No filter',
  },
};
