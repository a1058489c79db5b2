import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { VocabularyType } from '@/api/records/study';
import { Const } from '@/common/constants';
import { space, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { FlatList, Text } from '@/components/basics';
import { DeleteComponent } from '@/components/dialogs/DeleteComponent';
import { SpeakingDescriptiveModal } from '@/components/practice/questionHeader/SpeakingDescriptiveModal';
import { VocabBank } from '@/components/skeletons/lists';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';

import { type Filter, useWords } from './useWords';
import { WordRow } from './WordRow';

const placeholders = Array.from({ length: 12 }, (_, place) => <VocabBank key={place} />);

/** The words of one tab: a tap tells what a word means, and there the student says whether it is known. */
export function WordList({ type, filter }: { type: VocabularyType; filter: Filter }) {
  useScreenEvent(Const.analytics.VocabBankScreen);
  const t = useText();
  const { colors, dark } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { words, pages, busy, opened, lookUp, mark, close } = useWords(type, filter);
  const [deleteWord, setDeleteWord] = useState<string>();

  const { failure, isMore, isLoadingMore, loadMore } = pages;
  const tryAgain = failure && <TryAgain failure={failure} onPress={pages.retry} />;
  if (pages.isLoadingFirst) return <View style={styles.placeholders}>{placeholders}</View>;
  if (!words.length)
    return <View style={styles.nothing}>{tryAgain ?? <Text>{t('VEXA_514')}</Text>}</View>;

  const openedWord = words.find(({ id }) => id === opened?.word);
  return (
    <>
      <FlatList
        data={words}
        keyExtractor={({ id }) => id}
        renderItem={({ item, index }) => (
          <WordRow
            item={item}
            number={index + 1}
            isBusy={busy.includes(item.id)}
            onPress={() => void lookUp(item.id)}
            onDelete={type === 'my_vocab' ? () => setDeleteWord(item.id) : undefined}
          />
        )}
        // After a failure the student decides: the end would be reached again at once.
        onEndReached={isMore && !isLoadingMore && !failure ? loadMore : undefined}
        onEndReachedThreshold={0.1}
        ListFooterComponent={
          isLoadingMore ? <ActivityIndicator size="small" color={colors.skyShade01DM2} /> : tryAgain
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom + space.l }]}
      />
      {opened && (
        <SpeakingDescriptiveModal
          word={opened.word} // the sheet may ask the institute for it
          wordDetails={opened.meaning}
          color={dark ? colors.darkBlueShade5A : colors.darkBlueShade}
          onRequestClose={close}
          backButtonOff
          addVocabButton={false}
          knownButton
          unknownButton
          selectedVocabWord={openedWord?.isKnown ? 1 : openedWord?.isUnKnown ? 2 : 0}
          onPressKnow={() => void mark(opened.word, 'known')}
          onPressUnKnow={() => void mark(opened.word, 'unknown')}
        />
      )}
      <DeleteComponent
        visible={deleteWord !== undefined}
        title={t('VEXA_271')}
        onClose={() => setDeleteWord(undefined)}
        onDelete={() => {
          setDeleteWord(undefined);
          if (deleteWord) void mark(deleteWord, 'remove');
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  placeholders: { flex: 1, overflow: 'hidden', padding: space.l },
  nothing: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: space.l },
  list: { gap: space.s, padding: space.l },
});
