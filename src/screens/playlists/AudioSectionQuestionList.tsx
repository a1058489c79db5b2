import { Images } from '@/common/images';
import { useAppNavigation } from '@/common/navigation';
import { Text } from '@/components/basics';
import { IconButton } from '@/components/IconButton';
import { QuestionListPage } from '@/components/questionList/QuestionListPage';
import { QuestionRow } from '@/components/questionList/QuestionRow';
import { TypeHeader } from '@/components/questionList/TypeHeader';
import { useText } from '@/localisation';

import { useAudioSectionQuestionList } from './useAudioSectionQuestionList';

/** The questions of a playlist: the student chooses which of them to hear, and with which to begin. */
export default function AudioSectionQuestionList() {
  const t = useText();
  const navigation = useAppNavigation();
  const { list, section, color, place, play } = useAudioSectionQuestionList();
  return (
    <QuestionListPage
      color={color}
      list={list}
      place={place}
      subCategory={section.sub_category}
      header={
        <TypeHeader
          color={color}
          type={section}
          start={
            <IconButton
              image={Images.back_arrow}
              label="Back"
              color={color}
              onPress={() => navigation.goBack()}
            />
          }
        />
      }
      empty={<Text>{t('VEXA_515')}</Text>}
      renderRow={(item) => (
        <QuestionRow
          item={item}
          color={color}
          imageFile={section.imageFile}
          line={`${t('VEXA_203')}${item.hash_id}`}
          onPress={() => play(item.question_id)}
        />
      )}
    />
  );
}
