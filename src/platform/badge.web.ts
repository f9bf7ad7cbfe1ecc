import type * as Phone from './badge';

/** The tab's title stands in for the icon. */
export const setBadgeCount: typeof Phone.setBadgeCount = async (count) => {
  const title = document.title.replace(/^\(\d+\) /, '');
  document.title = count > 0 ? `(${count}) ${title}` : title;
};
