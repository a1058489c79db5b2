import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { RefreshControl, StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { Const } from '@/common/constants';
import { emitEvents, Emitter } from '@/common/events';
import { later } from '@/common/later';
import { Storage } from '@/common/storage';
import { space, useTheme } from '@/common/theme';
import { useScreenEvent } from '@/common/useScreenEvent';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { SetTargetModal } from '@/components/target/SetTargetModal';
import { type AppDispatch, useAppDispatch, useAppSelector } from '@/store';
import { ActiveQuestion } from '@/store/activeQuestion';
import { General } from '@/store/general';
import { MockTest } from '@/store/mockTest';
import {
  GeneralAction,
  getInstituteInfo,
  GetStudentStatistics,
  GetUserDetails,
} from '@/store/sessionActions';

import { BannerModal } from './BannerModal';
import { IosOSUpdateModal } from './IosOSUpdateModal';
import { Material } from './Material';
import { MockTestContainer } from './MockTestContainer';
import { NotificationSetup } from './NotificationSetup';
import { PosterSkeleton } from './PosterSkeleton';
import { PracticeSection } from './PracticeSection';
import { Search } from './Search';
import { StudentDetail } from './StudentDetail';
import { useEndOfSession } from './useEndOfSession';
import { usePopupData } from './usePopupData';
import { usePopups } from './usePopups';

const Poster = later(async () => (await import('./Poster')).Poster, <PosterSkeleton />);

/** Where a signed-in student lands. It stays mounted under the screens that open above it. */
export function WhiteLabelHomeScreen() {
  const { colors } = useTheme();
  useEndOfSession();
  useScreenEvent(Const.analytics.HomeScreen);
  useRecords();
  useMissingRecord();
  useClearedPractice();
  const { isIndicatorShow, refresh } = useRefresh();
  const { posterData, ads } = usePopupData();
  const { popup, visibleAdIndex, onAdClose, onNoticeRead, onTargetSaved, onTargetClosed } =
    usePopups(ads.length);
  const [adLoading, setAdLoading] = useState(true);
  const hasMockTests = useAppSelector(({ Auth }) => {
    const { mock_test, section_mock_test } = Auth.instituteInfo?.settings ?? {};
    return mock_test !== '0' || section_mock_test !== '0';
  });

  return (
    <AppContainer
      backgroundColor={colors.skyShade01DM2}
      mainContainerBackGround={colors.whiteDM4}
      isBottomSafeArea={false}
    >
      <NotificationSetup />
      <ScrollView
        testID="home"
        bounces
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isIndicatorShow}
            onRefresh={() => void refresh()}
            colors={[colors.blackDM1]}
            tintColor={colors.blackDM1}
          />
        }
      >
        <View style={styles.subContainer}>
          <StudentDetail />
          <Search />
          {posterData ? (
            posterData.length > 0 && <Poster posterData={posterData} />
          ) : (
            <PosterSkeleton />
          )}
          <Animated.View layout={LinearTransition} style={styles.tiles}>
            <PracticeSection />
            {hasMockTests && <MockTestContainer />}
            <Material />
          </Animated.View>
        </View>
      </ScrollView>
      <SetTargetModal
        disabled
        visible={popup === 'target'}
        onSave={onTargetSaved}
        onClose={onTargetClosed}
      />
      <IosOSUpdateModal isVisible={popup === 'notice'} onPressOkButton={onNoticeRead} />
      <BannerModal
        ads={ads}
        visibleAdIndex={popup === 'banner' ? visibleAdIndex : -1}
        onAdClose={onAdClose}
        adLoading={adLoading}
        onLoadEnd={() => setAdLoading(false)}
      />
    </AppContainer>
  );
}

/** Brings the institute and the statistics up to date. */
function useRecords() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void getInstituteInfo(dispatch);
    void loadStatistics(dispatch);
  }, [dispatch]);
}

/** A student whose record did not come when the app started lacks what the institute offers: it is asked for again. */
function useMissingRecord() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isMissing = useAppSelector(({ Auth }) => Auth.user?.student_id === undefined);
  useEffect(() => {
    if (isFocused && isMissing) void GetUserDetails(dispatch);
  }, [isFocused, isMissing, dispatch]);
}

async function loadStatistics(dispatch: AppDispatch) {
  const remembered = await Storage.getQuestionData();
  if (remembered) dispatch(General.actions.setStateQuestionData(remembered));
  if ((await GetStudentStatistics(dispatch)) === 0) await GeneralAction(dispatch);
}

/** Nothing of the last practice waits for the next one. */
function useClearedPractice() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    dispatch(ActiveQuestion.actions.clearQuestionDetails());
    dispatch(MockTest.actions.clearMockTestAllState());
  }, [isFocused, dispatch]);
}

function useRefresh() {
  const dispatch = useAppDispatch();
  const [isIndicatorShow, setIndicatorShow] = useState(false);
  async function refresh() {
    setIndicatorShow(true);
    Emitter.emit(emitEvents.onHomeScreenRefresh);
    await GetUserDetails(dispatch);
    setTimeout(() => setIndicatorShow(false), 3000);
  }
  return { isIndicatorShow, refresh };
}

const styles = StyleSheet.create({
  subContainer: {
    alignSelf: 'center',
    gap: space.l,
    paddingBottom: space.xl,
    paddingTop: space.l,
    width: '90%',
  },
  tiles: { gap: space.xl },
});
