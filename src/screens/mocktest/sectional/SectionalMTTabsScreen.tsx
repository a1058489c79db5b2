import { ask } from '@/api/ask';
import { mockTestEndPoint } from '@/api/mockTestEndPoints';
import { sectionalMockTestList } from '@/api/records/mocktest';
import { sections } from '@/common/taskTypes';
import { useLoaded } from '@/common/useLoaded';
import { useVisits } from '@/common/useVisits';
import { TryAgain } from '@/components/TryAgain';
import { useText } from '@/localisation';
import { useStudent } from '@/store/student';

import { SectionTabs } from '../SectionTabs';
import { SectionalMTListScreen } from './SectionalMTListScreen';

/** A refusal may come with data, too, but has no tests. */
function readList(data: unknown, code: number) {
  if (code === -1) throw new Error('The list is refused');
  return sectionalMockTestList(data);
}

/** The tests of each section, anew on each visit. Once they are out of sight, speaking comes first again. */
export function SectionalMTTabsScreen({ activate = true }: { activate?: boolean }) {
  const t = useText();
  const pte_mode = useStudent((student) => student.pte_mode) ?? 0;
  const { isLoading, data, failure, reload } = useLoaded(
    (tell) => {
      const path = mockTestEndPoint('sectional', 'list', pte_mode);
      return ask(path, {}, { read: readList, codes: 'any', how: 'form', tell });
    },
    '',
    useVisits(),
  );
  return (
    <SectionTabs labels={sections.map(({ nameKey }) => t(nameKey))} isShown={activate}>
      {(index, isChosen) => (
        <>
          {failure && isChosen && <TryAgain failure={failure} onPress={() => void reload()} />}
          <SectionalMTListScreen index={index} isLoading={isLoading} data={data} />
        </>
      )}
    </SectionTabs>
  );
}
