import { ZoomedPicture } from '@/components/photos/ZoomedPicture';

import { SpeakingPage } from './SpeakingPage';
import { useSpeakingTask } from './useSpeakingTask';

/** The student looks at a picture and says what it shows. */
export function DescribeImage() {
  const task = useSpeakingTask(() => ({ answer: '' }));
  const { qimage } = task.question?.detail ?? {};
  return (
    <SpeakingPage task={task}>
      {qimage !== undefined && (
        <ZoomedPicture key={qimage} url={qimage} onLoad={() => task.picture.onLoad(qimage)} />
      )}
    </SpeakingPage>
  );
}
