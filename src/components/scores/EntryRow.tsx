import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import { Images } from '@/common/images';
import { radius, space, textSize } from '@/common/theme';
import { useText } from '@/localisation';

import { AppLoadingImage } from '../AppLoadingImage';
import { Text } from '../basics';

type Props = {
  author: { student_name: string; student_image: string };
  /** Right under the name. */
  caption?: ReactNode;
  /** At the right end of the name. */
  aside?: ReactNode;
  /** Below, as wide as the entry. */
  children?: ReactNode;
  /** An entry that stands under another one. */
  isSmall?: boolean;
};

/** What a student has written or scored, with who it was. */
export function EntryRow({ author, caption, aside, children, isSmall = false }: Props) {
  const t = useText();
  return (
    <View style={styles.entry}>
      <AppLoadingImage
        url={author.student_image}
        placeholderImg={Images.defaultImage}
        resizeMode="cover"
        style={[styles.avatar, isSmall && styles.smallAvatar]}
      />
      <View style={styles.content}>
        <View style={styles.head}>
          <View style={styles.name}>
            <Text numberOfLines={1} style={styles.nameText}>
              {author.student_name.trim() || t('VEXA_USER')}
            </Text>
            {caption}
          </View>
          {aside}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: space.m },
  avatar: { borderRadius: radius.round, height: 40, width: 40 },
  smallAvatar: { height: 32, width: 32 },
  content: { flex: 1, gap: space.s },
  head: { flexDirection: 'row', gap: space.s },
  name: { flex: 1, gap: space.xs },
  nameText: { fontFamily: Fonts.bold, fontSize: textSize.label },
});
