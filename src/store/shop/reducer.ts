/*
 * Builds the shop reducer from four groups of cases that share one state.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';
import { addChannelCases } from './channels/reducer';
import { addCoinShopCases } from './coins/reducer';
import { addProductCases } from './products/reducer';
import { initialState } from './state';
import { addStorefrontCases } from './storefront/reducer';

export const shopReducer = createReducer(initialState, (builder) => {
  addChannelCases(builder);
  addProductCases(builder);
  addStorefrontCases(builder);
  addCoinShopCases(builder);
  // Redux Toolkit wants matchers after all cases, so new groups of cases go above this line.
  builder.addMatcher(isReset, () => initialState);
});
