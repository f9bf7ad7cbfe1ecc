/*
 * Puts the comments screen together: header, list of comments and a bar that opens the input.
 * `useCommentedItem` supplies the item and its comments, `useThread` adds what was sent or removed
 * since and does the sending, and `useCommentInput` holds the text being written. The hooks are
 * called in that order because each needs the result of the one before.
 */
import { useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import type { CommentRecord } from '@/api/diary/records';
import { brand } from '@/config/style';
import { PushedPage } from '@/features/common/components/PushedPage';
import { strings } from '@/i18n/strings';
import type { ScreenProps } from '@/navigation/types';
import { Touchable } from '@/ui/buttons/Touchable';
import { List } from '@/ui/lists/List';
import { useReducedMotion } from '@/ui/motion/useReducedMotion';
import { Text } from '@/ui/text/Text';
import { infoOf, targetOf } from '../commentedItem';
import { CommentBar, commentBox } from '../components/CommentBar';
import { CommentRow } from '../components/comments/CommentRow';
import { CommentsHeader } from '../components/comments/CommentsHeader';
import { useCommentedItem } from '../components/comments/useCommentedItem';
import { useThread } from '../components/comments/useThread';
import { KeyboardWrapper } from '../components/KeyboardWrapper';
import { useCommentInput } from '../components/useCommentInput';

export function CommentsScene({ route: { params } }: ScreenProps<'comments'>) {
  const { item, comments, owner, loading, failed, gone, retry } = useCommentedItem(params);
  // The route's target goes before the one derived from the item. While both are undefined, a text
  // can still be sent, because the thread then looks up the target itself.
  const thread = useThread(comments, params.target ?? (item && targetOf(item)), params);
  // The input is open from the start. `thread.unsent` only counts on the first render, as the
  // initial text, and later changes to it do not reach the field.
  const { keyboard, unsent, open } = useCommentInput(thread.send, true, thread.unsent);
  const list = useRef<FlatList<CommentRecord>>(null);
  const reducedMotion = useReducedMotion();

  // The header waits for both item and owner, while the list does not. Whenever the content's
  // height changes, the list scrolls to that height and so to the newest rows at its end, without
  // animation if the member prefers reduced motion.
  return (
    <PushedPage title={strings('comments')}>
      <KeyboardWrapper {...keyboard}>
        {item && owner ? <CommentsHeader {...params} info={infoOf(item)} owner={owner} /> : null}
        <List
          ref={list}
          data={thread.comments}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: comment }) => <CommentRow comment={comment} onRemove={thread.remove} />}
          loading={loading || thread.waiting}
          failed={failed}
          gone={gone}
          onRetry={retry}
          empty={{ icon: 'comments', title: strings('feed.no_comments') }}
          onContentSizeChange={(_width, offset) => list.current?.scrollToOffset({ offset, animated: !reducedMotion })}
          contentContainerStyle={styles.list}
        />
        <CommentBar>
          <Touchable label={unsent || strings('boost_placeholder')} onPress={open} style={[commentBox, styles.entry]}>
            <Text numberOfLines={1} color={unsent ? undefined : brand.colors.light_text}>
              {unsent || strings('boost_placeholder')}
            </Text>
          </Touchable>
        </CommentBar>
      </KeyboardWrapper>
    </PushedPage>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 16 }, entry: { paddingRight: 14 } });
