import { readRemark } from './remark';

test('remarks of the examiner', () => {
  const remarks = {
    'Content:Good response': ['Content', 'Good response'],
    '<p><b>Content</b> : Good <i>response</i></p>': ['Content', 'Good response'],
    'Form: 1 < 2': ['Form', '1 < 2'],
    'Well done': ['', 'Well done'],
    ': no label': ['', 'no label'],
    '<br/>': ['', ''],
  };
  const read = Object.keys(remarks).map(readRemark);
  expect(read.map(({ label, text }) => [label, text])).toEqual(Object.values(remarks));
});
