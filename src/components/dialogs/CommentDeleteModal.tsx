import { useText } from '@/localisation';

import { DeleteComponent } from './DeleteComponent';

type Props = { visible?: boolean; onPressYes(): void; onClose(): void };

/** Before a student's score, comment, post or reply goes. */
export function CommentDeleteModal({ onPressYes, ...sheet }: Props) {
  const t = useText();
  return <DeleteComponent {...sheet} title={t('VEXA_271')} onDelete={onPressYes} />;
}
