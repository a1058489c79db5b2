import { useEffect, useEffectEvent, useState } from 'react';

import { ask, EndPoints } from '@/api';
import { type CategoryStatistics, categoryStatistics } from '@/api/records';
import { Const, Permission, Screen, Storage } from '@/common';
import { useLatest } from '@/common/latest';
import { useAppNavigation, useParams } from '@/common/navigation';
import type { SectionDetail } from '@/common/taskTypes';
import { requireOnline, setTimeoutMethod } from '@/common/utility/device';
import { useAppDispatch } from '@/store';
import { openTaskType } from '@/store/practiceActions';
import { useStudent } from '@/store/student';

import { useSectionMainList } from './useSectionMainList';

type Figures = { index: number; byType: CategoryStatistics['category'] };

/** The section in view, the student's figures in it, and the way to its questions. */
export function useSectionScreen() {
  const all = useSectionMainList();
  const [index, setIndex] = useState(useParams('SectionScreen').index);
  const section = all[index] ?? all[0]!;

  const [figures, setFigures] = useState<Figures>();
  const begin = useLatest();
  const load = useEffectEvent((opened: number) => {
    const isLate = begin();
    const keep = (answer?: { data: CategoryStatistics }) => {
      if (!isLate()) setFigures({ index: opened, byType: answer?.data.category ?? {} });
    };
    void askForFigures(Const.statisticsCategory[opened]).then(keep);
  });
  useEffect(() => load(index), [index]);

  const { notice, open } = useOpenList();
  return {
    section,
    /** Nothing was shown yet. */
    isOpening: !figures,
    isLoading: figures?.index !== index,
    rows: section.data.map((row) => ({ ...row, ...figures?.byType[row.type] })),
    /** One section back or on, round and round. */
    step: (by: 1 | -1) => setIndex((index + by + all.length) % all.length),
    open,
    notice,
  };
}

async function askForFigures(category?: string) {
  if (!(await requireOnline())) return undefined;
  return ask(EndPoints.getCategoryWiseStatistics, { category }, { read: categoryStatistics });
}

/** What may stand between a speaking task and its questions. */
type Notice = 'headset' | 'permission';

function useOpenList() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const token = useStudent(({ access_token }) => access_token) ?? '';
  const [notice, setNotice] = useState<Notice>();

  async function openSpeaking() {
    if (await Permission.getRecordingPermissions('microphone'))
      navigation.navigate(Screen.QuestionListScreen);
    else setNotice('permission');
  }

  function open(row: SectionDetail) {
    dispatch(openTaskType(row));
    if (row.activeIndex !== 0) navigation.navigate(Screen.QuestionListScreen);
    else if (token === Const.previousToken) void openSpeaking();
    else setNotice('headset');
  }

  /** The headset is advised once per sign-in. */
  async function closeHeadset() {
    setNotice(undefined);
    Const.previousToken = token;
    void Storage.setPreviousAccessToken(token);
    await setTimeoutMethod(100);
    await openSpeaking();
  }

  return {
    open,
    notice: { shown: notice, closeHeadset, closePermission: () => setNotice(undefined) },
  };
}
