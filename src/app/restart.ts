import { type SessionUser, startAnew } from '../core/session';
import { translate } from '../ui/translation';

/**
 * Another tab has signed somebody else in, or entered another organization. What was begun here belongs to the former
 * one, so the page is loaded anew, with a word on the reason.
 */
export function restartFor(user: SessionUser, former: SessionUser): void {
  const reason =
    user.id === former.id
      ? translate('W innej karcie wybrano organizację {0}.', user.tenant_name)
      : translate('W innej karcie zalogowano się jako {0}.', user.name);
  const outcome = translate('Ta karta zaczęła od nowa, a to, co nie było zapisane, nie zostało wysłane.');
  // Unlike storage, which may be blocked, the history keeps this for one tab alone.
  window.history.replaceState({ restartNotice: `${reason} ${outcome}` }, '');
  startAnew();
}

/** Why this page was loaded anew, or "". */
export function restartNotice(): string {
  return (window.history.state as { restartNotice?: string } | null)?.restartNotice ?? '';
}
