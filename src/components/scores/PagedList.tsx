import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fonts } from '@/common/fonts';
import type { Colors } from '@/common/palette';
import { space, useStyles } from '@/common/theme';
import { useText } from '@/localisation';

import { AppButton } from '../AppButton';
import { Text } from '../basics';
import { useSectionColor } from '../taskType';
import { TryAgain } from '../TryAgain';
import { copies } from '../skeletons/pieces';
import type { usePages } from './usePages';

type Props = {
  pages: ReturnType<typeof usePages>;
  placeholder: ComponentType;
  /** Shown in place of no entries. */
  emptyText: string;
  /** One child an entry. */
  children: ReactNode[];
};

/** The entries under a question. They scroll with it, so only those asked for are drawn. */
export function PagedList({ pages, placeholder, emptyText, children }: Props) {
  const styles = useStyles(myStyles);
  const t = useText();
  const color = useSectionColor();
  const Placeholder = placeholder;

  if (pages.isLoadingFirst)
    return (
      <View>
        {copies(20, () => (
          <Placeholder />
        ))}
      </View>
    );
  const notice = pages.failure && <TryAgain failure={pages.failure} onPress={pages.retry} />;
  if (!children.length) return notice ?? <Text style={[styles.empty, { color }]}>{emptyText}</Text>;
  return (
    <View style={styles.list}>
      {children}
      {notice}
      {pages.isMore && !pages.isLoadingMore && !notice && (
        <AppButton
          label={t('VEXA_200')}
          onPress={pages.loadMore}
          containerStyle={[styles.more, { backgroundColor: color }]}
          labelStyle={styles.moreLabel}
        />
      )}
      {pages.isLoadingMore && (
        <View>
          {copies(2, () => (
            <Placeholder />
          ))}
        </View>
      )}
    </View>
  );
}

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    list: { gap: space.l },
    empty: { fontFamily: Fonts.semi_bold, paddingVertical: space.xxl, textAlign: 'center' },
    more: { alignSelf: 'center', paddingHorizontal: space.xl },
    moreLabel: { color: colors.white },
  });
