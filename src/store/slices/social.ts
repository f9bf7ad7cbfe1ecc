/*
 * Builds the social slice from the feed, the groups and the messages on their way out, which share
 * one flat state. The areas add their cases first; the matchers that react to several actions
 * follow.
 */
import { type ActionReducerMapBuilder, createReducer } from '@reduxjs/toolkit';
import { addGroupFeedCases } from '../groups/feed/reducer';
import { addGroupCases } from '../groups/group/reducer';
import { addGroupListsCases } from '../groups/lists/reducer';
import { addGroupMembersCases } from '../groups/members/reducer';
import { initialGroupsState } from '../groups/state';
import { addOutgoingCases, initialOutgoingState } from '../inbox/outgoing';
import { isReset, resetKeeping } from '../resets';
import { addDeletedElsewhere } from '../social/comments/deletedElsewhere';
import { addCommentCases } from '../social/comments/reducer';
import { addFeedCases } from '../social/feed/reducer';
import { addFriendsCases } from '../social/friends/reducer';
import { initialFeedState } from '../social/state';

const initialState = { ...initialFeedState, ...initialGroupsState, ...initialOutgoingState };

export type SocialState = typeof initialState;
export type SocialCases = ActionReducerMapBuilder<SocialState>;

export const socialReducer = createReducer(initialState, (builder) => {
  addCommentCases(builder);
  addFeedCases(builder);
  addFriendsCases(builder);
  addGroupCases(builder);
  addGroupFeedCases(builder);
  addGroupListsCases(builder);
  addGroupMembersCases(builder);
  addOutgoingCases(builder);
  // Adds a matcher, so it has to stay below all the cases. It runs after the case for the same
  // action has done its work.
  addDeletedElsewhere(builder);
  // What the member wrote and has not got sent outlives a reset. Comments already sent are not
  // named, so they go.
  builder.addMatcher(isReset, resetKeeping(initialState, 'outgoing', 'outgoingIds', 'begunMessages', 'unsentComments'));
});
