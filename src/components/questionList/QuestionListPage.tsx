import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { space, touchSize, useTheme } from '@/common/theme';
import { useText } from '@/localisation';

import { AppContainer } from '../AppContainer';
import { AppContinueButton } from '../AppContinueButton';
import { PaginationItemSkeleton } from '../skeletons/lists';
import { PaginationItems } from './PaginationItems';
import { PracticeFilter } from './PracticeFilter';
import { PredictionFilter } from './PredictionFilter';
import { QuestionRows, type RowsProps } from './QuestionRows';
import { SearchQuestion } from './SearchQuestion';
import { TotalQuestion } from './TotalQuestion';
import type { BlockProps } from './useQuestionList';
import type { useSavedList } from './useSavedList';

type Props = BlockProps &
  RowsProps & {
    header: ReactNode;
    subCategory?: string;
    /** Controls of the list's own beside those of its order. */
    controls?: ReactNode;
    /** Where it can be continued. */
    place: Pick<ReturnType<typeof useSavedList>, 'saved' | 'resume' | 'forget'>;
  };

/** A list of questions with all that filters, orders, searches and pages it. */
export function QuestionListPage({
  color,
  list,
  header,
  subCategory,
  controls,
  place: { saved, resume, forget },
  ...rows
}: Props) {
  const t = useText();
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { isLoading, isMp3 } = list;
  const divider = <View style={[styles.divider, { backgroundColor: colors.lightGrayColorDM1 }]} />;

  const head = (
    <>
      <PracticeFilter color={color} list={list} />
      <PredictionFilter color={color} list={list} />
      {saved && (
        <AppContinueButton
          color={color}
          title={`${saved.questionInfo.hash_id} : ${saved.questionInfo.hash_tags}`}
          description={t(isMp3 ? 'VEXA_640' : 'VEXA_639')}
          onPressContinueButton={() => void resume()}
          onPressCloseButton={forget}
          isDisabledMainTouch={isLoading}
          isDisabledCrossIcon={isLoading}
        />
      )}
      {divider}
      <SearchQuestion color={color} list={list} />
      {divider}
      <TotalQuestion color={color} list={list} subCategory={subCategory}>
        {controls}
      </TotalQuestion>
    </>
  );

  return (
    <AppContainer backgroundColor={color} isBottomSafeArea={false}>
      {header}
      <QuestionRows list={list} head={head} {...rows} />
      <KeyboardStickyView offset={{ opened: bottom }}>
        <View style={[styles.pages, { backgroundColor: colors.whiteDM2 }]}>
          {isLoading ? <PaginationItemSkeleton /> : <PaginationItems color={color} list={list} />}
        </View>
        <View style={{ backgroundColor: colors.whiteDM2, height: bottom }} />
      </KeyboardStickyView>
    </AppContainer>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1 },
  pages: { justifyContent: 'flex-end', minHeight: touchSize + space.s },
});
