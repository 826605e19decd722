import { useCallback, useState } from 'preact/hooks';
import { errorText } from '../../core/api';
import { sendBeforeLeaving } from '../../core/device';
import { raise, useWindowEvent } from '../../core/events';
import type { Depart } from '../../core/screen-props';
import { leave } from '../../core/unsaved';
import { AppLoader, ConfirmDialog } from '../../ui';
import { translate } from '../../ui/translation';

type Way = Parameters<Depart>[0];

/**
 * The ways out of an organization's panel: signing out, and entering another one. The panel is covered at once, and comes
 * back when that fails. The phone first sends the attendance that it keeps, and what has to stay on it is spoken of.
 */
export function useDeparture(organization: string) {
  /** `kept` is how many classes' attendance would stay. */
  const [leaving, setLeaving] = useState<{ go: Way; kept: number }>();
  const stay = () => setLeaving(undefined);

  const finish = async (go: Way) => {
    setLeaving({ go, kept: 0 });
    await go().catch((error) => raise('orva-toast', { text: errorText(error) }));
    stay();
  };
  const sendFirst = async (go: Way) => {
    setLeaving({ go, kept: 0 });
    const kept = await sendBeforeLeaving();
    if (kept) setLeaving({ go, kept });
    else await finish(go);
  };
  const depart: Depart = useCallback((go) => leave(() => void sendFirst(go), { forGood: true }), []);
  // An answer may come while the question stands.
  useWindowEvent('orva-attendance', () => {
    if (leaving?.kept) void sendFirst(leaving.go);
  });

  const cover = leaving && (
    <>
      <AppLoader label={translate('Zamykamy panel…')} />
      {leaving.kept > 0 && (
        <ConfirmDialog
          title={translate('Wyjść przed zapisaniem obecności?')}
          cancelLabel={translate('Zostań')}
          submitLabel={translate('Wyjdź')}
          onSubmit={() => finish(leaving.go)}
          onClose={stay}
        >
          {translate(
            'Niezapisane listy obecności: {0}. Poczekają na tym telefonie, aż znów otworzysz na nim organizację {1}.',
            leaving.kept,
            organization,
          )}
        </ConfirmDialog>
      )}
    </>
  );
  return { depart, cover };
}
