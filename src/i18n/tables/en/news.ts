/**
 * Holds the English news title and, under type, a label for each kind of news.
 */
export const news = {
  title: 'News',
  type: {
    challenge: 'Challenge',
    group: 'Social group',
    product: 'Product',
    subscription: 'Subscription',
  },
};
