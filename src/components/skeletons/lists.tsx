import { StyleSheet, View } from 'react-native';

import type { Colors } from '@/common/palette';
import { radius, space, useStyles } from '@/common/theme';

import { Circle, Column, Frame, item, Row, Shape, Shimmer } from './pieces';

/* What lists show while they load. Those of screens that do not exist yet are kept on purpose. */

export const QuestionListSkeleton = item({
  frame: 'questionList',
  lead: 35,
  lines: [100, 60, [50, 50]],
  ends: [[93, 24], 20],
});
export const QuestionListForMP3Skeleton = item({
  frame: 'questionList',
  lead: 24,
  lines: [140, 80],
  ends: [20],
});

/** The title bar of the section screen. */
export const SectionHeaderSkeleton = item({ frame: 'sectionMainHeader', lead: 30, lines: [140] });

export const MyScoreSkeleton = item({
  frame: 'sectionScreen',
  lead: 45,
  lines: [120, 80],
  pills: [60, 60],
  ends: [20, 20, 20],
});
export const CommunityScoreSkeleton = item({
  frame: 'sectionScreen',
  lead: 45,
  lines: [120, 80],
  pills: [60, 60],
  ends: [20, 20],
});
export const SubCommentSkeleton = item({
  frame: 'subComment',
  lead: 34,
  lines: [120, 180],
  ends: [20, 20],
});
export const ForumSkeleton = item({
  frame: 'forumSkeleton',
  lead: 35,
  lines: [120, 180, 80],
  ends: [20, 20],
});

export const Template = item({ frame: 'template', lead: 30, lines: [160], ends: [20] });
export const VocabBank = item({ frame: 'template', lead: 25, lines: [120], ends: [20, 20] });
export const AnnouncementList = item({
  frame: 'announcementList',
  lead: 30,
  isSquare: true,
  lines: [140],
  ends: [[70, 14]],
});
export const StudyPlanPanel = item({
  frame: 'studyPlanPanel',
  lead: 30,
  isSquare: true,
  lines: [160],
  ends: [20],
});

/** The page bar under a question list. */
export const PaginationItemSkeleton = () => (
  <Frame look="paginationItem">
    <Row apart>
      <Row>
        <Shape width={24} height={24} />
        <Shape width={32} height={24} />
        <Shape width={32} height={24} />
      </Row>
      <Row>
        <Circle size={24} />
        <Shape width={32} height={24} />
        <Shape width={12} height={4} style={{ alignSelf: 'flex-end' }} />
        <Shape width={32} height={24} />
        <Circle size={24} />
      </Row>
    </Row>
  </Frame>
);

const CircleOverLabel = () => (
  <Column style={{ alignItems: 'center' }}>
    <Circle size={16} />
    <Shape width={50} height={10} />
  </Column>
);

/** A task type of the section screen. */
export const Section = () => (
  <Frame look="sectionScreen">
    <Row>
      <Circle size={35} />
      <Column style={{ flex: 1 }}>
        <Shape width="80%" height={16} />
        <Row apart>
          <Shape width={60} height={10} />
          <Shape width={60} height={10} />
        </Row>
        <Shape height={6} />
        <Row apart>
          <CircleOverLabel />
          <CircleOverLabel />
        </Row>
      </Column>
    </Row>
  </Frame>
);

export const SectionScreenHeader = () => (
  <Frame look="sectionHeader">
    <Row apart>
      <Shape width={50} height={50} />
      <Shape width={150} height={100} />
      <Shape width={50} height={50} />
    </Row>
  </Frame>
);

export function CountryName() {
  const styles = useStyles(myStyles);
  return (
    <View style={styles.planSeparation}>
      <Shimmer>
        <Shape width={180} height={16} />
      </Shimmer>
    </View>
  );
}

/** The line across a mock-test card. */
const Divider = () => <View style={useStyles(myStyles).mockQuestionLineView} />;

export const MockTestQuestion = () => (
  <Frame look="mockView">
    <Row apart>
      <Shape width={140} height={18} />
      <Shape width={70} height={18} />
    </Row>
    <Divider />
    <Column>
      {[90, 60].map((value) => (
        <Row key={value} apart>
          <Row>
            <Shape width={70} height={14} />
            <Shape width={value} height={14} />
          </Row>
          <Shape width={80} height={28} corner={radius.round} />
        </Row>
      ))}
    </Column>
  </Frame>
);
export const SectionalMockTestQuestion = MockTestQuestion;

export const MockTestScore = () => (
  <Frame look="template">
    <Shape width={180} height={18} style={{ alignSelf: 'center' }} />
    <Divider />
    <Column>
      <Row apart>
        <Shape width={80} height={14} />
        <Shape width={80} height={14} />
        <Shape width={80} height={28} corner={radius.round} />
      </Row>
      <Row apart>
        {[0, 1, 2].map((pill) => (
          <Shape key={pill} width={90} height={28} corner={radius.round} />
        ))}
      </Row>
    </Column>
  </Frame>
);

/** The picture of a video or an article, two in a row. */
const Thumbnail = () => <View style={useStyles(myStyles).strategiesInside} />;

export const Strategies = () => (
  <Shimmer style={cell.strategiesOutside}>
    <Thumbnail />
    <Shape width="80%" height={16} />
  </Shimmer>
);

export const BlogList = () => (
  <Shimmer style={cell.strategiesOutside}>
    <Thumbnail />
    <Shape width={130} height={16} />
    <Row>
      <Shape width={50} height={16} />
      <Shape width={50} height={16} />
    </Row>
  </Shimmer>
);

export const BlogCategory = () => (
  <Shimmer>
    <Shape width={110} height={40} corner={radius.round} />
  </Shimmer>
);

export const VocabBankCategoryItemSkeleton = () => (
  <Shimmer style={cell.strategiesOutside}>
    <Shape height={100} corner={radius.m} />
  </Shimmer>
);

const cell = StyleSheet.create({
  strategiesOutside: {
    gap: space.s,
    marginBottom: space.m,
    marginHorizontal: '1.5%',
    width: '47%',
  },
});

const myStyles = (colors: Colors) =>
  StyleSheet.create({
    planSeparation: {
      borderBottomWidth: 1,
      borderColor: `${colors.grayShade9EDM1}33`,
      paddingHorizontal: 10,
      paddingVertical: space.l,
    },
    mockQuestionLineView: {
      backgroundColor: colors.modalOverlayDM1,
      height: 2,
      marginVertical: space.m,
    },
    strategiesInside: {
      aspectRatio: 1.7,
      backgroundColor: colors.modalOverlay,
      borderRadius: radius.m,
    },
  });
