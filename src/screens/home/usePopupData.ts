import { useEffect, useState } from 'react';

import { ask } from '@/api/ask';
import { EndPoints } from '@/api/endPoints';
import { popupData, type PopupRow } from '@/api/records/home';
import { runtime } from '@/common/runtime';

import { type Banner, measure, rowsOfType } from './popups';

/** What the institute shows its students. Posters are undefined while they load; banners come measured. */
export function usePopupData() {
  const [posterData, setPosterData] = useState<PopupRow[]>();
  const [ads, setAds] = useState<Banner[]>([]);

  useEffect(() => {
    async function load() {
      const whitelabel_id = runtime.userData?.whitelabel_user_id;
      const options = { read: popupData, how: 'form' } as const;
      const answer = await ask(EndPoints.whiteLabelPopupData, { whitelabel_id }, options);
      const rows = answer?.data ?? [];
      setPosterData(rowsOfType(rows, 2));
      setAds(await Promise.all(rowsOfType(rows, 1).map(measure)));
    }
    // A banner that can't be measured hides them all.
    load().catch(() => {});
  }, []);

  return { posterData, ads };
}
