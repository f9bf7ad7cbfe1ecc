/**
 * English texts for the shop, and the model for its translations. product_type is a nested group,
 * so its text is found under product_type.task, not at the top level.
 */
export const shop = {
  product_type: {
    task: 'Tasks',
  },
  add_favourite: 'Add to favorites',
  remove_favourite: 'Remove from favorites',
  no_favourites: 'Here you will find the products that you have marked as favorites',
  choose_plan: 'Choose plan',
  training_of: '{{name}} training',
  training_selection: 'Training selection',
  type: 'Type',
  payment_unchecked: 'Your payment could not be checked yet.',
  pay_again:
    "Your last payment may still be on its way. Please only pay again if you are sure that it didn't go through.",
};
