import { Images } from '@/common';
import { IconButton } from '@/components/IconButton';
import { OwnPractice } from '@/components/practice';
import { QuestionListPage, TypeHeader } from '@/components/questionList';

import { PictureCategories } from './PictureCategories';
import { QuestionList } from './QuestionList';
import { usePracticeList } from './usePracticeList';

/** The questions of a task type: the student filters, orders, searches and pages, and opens one. */
export const QuestionListScreen = () => (
  <OwnPractice>
    <Questions />
  </OwnPractice>
);

function Questions() {
  const { list, detail, color, place, open, close } = usePracticeList();
  return (
    <QuestionListPage
      color={color}
      list={list}
      place={place}
      subCategory={detail.sub_category}
      controls={
        detail.sub_category === 'describe-image' && <PictureCategories color={color} list={list} />
      }
      header={
        <TypeHeader
          color={color}
          type={detail}
          end={
            <IconButton
              image={Images.circleClose}
              label="Close"
              color={color}
              size={25}
              disabled={list.isLoading}
              onPress={() => void close()}
            />
          }
        />
      }
    >
      <QuestionList color={color} list={list} onPressQuestion={open} />
    </QuestionListPage>
  );
}
