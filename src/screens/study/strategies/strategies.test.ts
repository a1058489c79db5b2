import { byPriority } from './useStrategies';
import { addressOf } from './VideoCard';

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

test.each([
  ['https://harbourstreet.example/video', 'https://harbourstreet.example/video'],
  ['www.youtube.com/watch?v=abc', 'https://www.youtube.com/watch?v=abc'],
  ['tel:+61255500142', ''],
  ['javascript:alert(1)', ''],
])('the video link %s leads to "%s"', (video_link, address) => {
  expect(addressOf({ video_link })).toBe(address);
});
