import { StyleSheet, View } from 'react-native';

import type { DiscussionComment } from '@/api/records/forum';
import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { radius, space, textSize, useStyles, useTheme } from '@/common/theme';
import { useText } from '@/localisation';
import { useAppDispatch } from '@/store';
import { setCommentDelete, setMainCommentLikeDislike } from '@/store/forumActions';

import { Text } from '../../basics';
import { metAt } from './dates';
import { ForumEntry } from './ForumEntry';
import { ForumSubComment } from './ForumSubComment';
import { useForumQuestion } from './useForumQuestion';

/** A post, with its replies. */
export function ForumDesign({ items: post }: { items: DiscussionComment }) {
  const styles = useStyles(myStyles);
  const dispatch = useAppDispatch();
  const { question_type } = useForumQuestion();
  const { id, comment_type } = post;
  const exam = comment_type === 0 ? metAt(post.exam_date, post.exam_venue_name) : '';

  return (
    <View style={styles.post}>
      <ForumEntry
        entry={post}
        post={id}
        aside={<Category of={comment_type} />}
        onLike={(type) => dispatch(setMainCommentLikeDislike({ id, question_type, type }))}
        onDelete={() => dispatch(setCommentDelete({ item: post, question_type }))}
      >
        {exam !== '' && (
          <Text numberOfLines={1} style={styles.exam}>
            {exam}
          </Text>
        )}
      </ForumEntry>
      <ForumSubComment items={post} />
    </View>
  );
}

function Category({ of }: { of: number }) {
  const styles = useStyles(myStyles);
  const { colors } = useTheme();
  const t = useText();
  const labels: Record<number, [label: string, color: string]> = {
    0: [t('VEXA_389'), colors.themeGreenDM1],
    1: ['New Question', colors.darkBlue],
    2: [t('VEXA_413'), colors.errorRed],
  };
  const [label, backgroundColor] = labels[of] ?? [];
  if (!label) return null;
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text style={styles.badgeText}>{label}</Text>
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    post: {
      borderColor: colors.lightGrayColorDM1,
      borderRadius: radius.m,
      borderWidth: 1,
      padding: space.m,
      paddingBottom: space.xs,
    },
    exam: { color: colors.grayShade63, fontFamily: Fonts.medium, fontSize: textSize.label },
    badge: {
      alignSelf: 'flex-start',
      borderRadius: radius.s,
      paddingHorizontal: space.s,
      paddingVertical: 2,
    },
    badgeText: { color: colors.white, fontFamily: Fonts.bold, fontSize: textSize.small },
  });
