/*
 * Joins the case groups of the social parts into one reducer over a single shared state, which a
 * reset puts back to its initial value.
 */
import { createReducer } from '@reduxjs/toolkit';
import { isReset } from '../resets';
import { addCommentCases } from './comments/reducer';
import { addFeedCases } from './feed/reducer';
import { addFriendsCases } from './friends/reducer';
import { addGroupCases } from './group/reducer';
import { addGroupFeedCases } from './groupFeed/reducer';
import { addGroupListsCases } from './groupLists/reducer';
import { addGroupMembersCases } from './groupMembers/reducer';
import { addInboxCases } from './inbox/reducer';
import { initialState } from './state';

export const socialReducer = createReducer(initialState, (builder) => {
  addCommentCases(builder);
  addFeedCases(builder);
  addFriendsCases(builder);
  addGroupCases(builder);
  addGroupFeedCases(builder);
  addGroupListsCases(builder);
  addGroupMembersCases(builder);
  addInboxCases(builder);
  // Redux Toolkit wants the addCase calls before the first addMatcher, so a further group of cases
  // goes above this line.
  builder.addMatcher(isReset, () => initialState);
});
