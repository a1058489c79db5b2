import { useState } from 'react';

import { space } from '@/common/theme';
import { showToast } from '@/common/toast';
import { AppButton } from '@/components/AppButton';
import { AppContainer } from '@/components/AppContainer';
import { ScrollView } from '@/components/basics';
import { CommentModal } from '@/components/scores/editors/CommentModal';
import { MainForumCommentModal } from '@/components/scores/editors/MainForumCommentModal';
import { SliderList } from '@/components/photos/SliderList';

/** A coloured picture with its number. */
const picture = (place: number, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="hsl(${place * 90} 60% 60%)"/><text x="50%" y="50%" font-size="200">${place}</text></svg>`,
  )}`;
const photos = [picture(1, 900, 600), picture(2, 600, 900), picture(3, 2000, 400)];

const draft = {
  commentInput: 'Watch the last word: the speaker swallows it. '.repeat(8),
  selectedImagePath: photos.map((path, i) => ({
    path,
    type: 'image/svg+xml',
    fileName: i === 1 ? 'IMG_20260301_a_very_long_name_of_a_camera_0002.jpg' : `${i}.jpg`,
  })),
};

export default function Editors() {
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);
  const tell = (entry: object) => {
    showToast(JSON.stringify(entry).slice(0, 80));
    close();
  };
  return (
    <AppContainer>
      <ScrollView contentContainerStyle={{ gap: space.s, padding: space.l }}>
        {['Comment', 'Reply', 'Reply, unsent', 'Post', 'Post, unsent'].map((name) => (
          <AppButton key={name} label={name} onPress={() => setOpen(name)} />
        ))}
        <ScrollView horizontal>
          {photos.map((photo, place) => (
            <SliderList key={photo} getItem={photo} index={place} arrayImage={photos} />
          ))}
        </ScrollView>
      </ScrollView>
      <CommentModal
        visible={open === 'Comment'}
        onRequestClose={close}
        onPressSave={(text) => tell({ text })}
      />
      <CommentModal
        visible={open?.startsWith('Reply')}
        draft={open === 'Reply' ? undefined : draft}
        isAttachment
        onRequestClose={close}
        onPressSave={(text, attached) => tell({ text, attached })}
      />
      <MainForumCommentModal
        visible={open?.startsWith('Post') ?? false}
        draft={open === 'Post' ? undefined : { ...draft, getCommentType: 2 }}
        onClose={close}
        onSubmit={tell}
      />
    </AppContainer>
  );
}
