import { byPriority } from './useStrategies';

test('videos come by priority, equals as they came, those without one last', () => {
  const video = { video_main_image: '', video_link: '', video_main_content: '' };
  const videos = [undefined, 2, undefined, 1, 2, 0].map((priority, place) => ({
    ...video,
    video_title: `${place}`,
    priority,
  }));
  expect(
    byPriority(videos)
      .map(({ video_title }) => video_title)
      .join(''),
  ).toBe('531402');
});
