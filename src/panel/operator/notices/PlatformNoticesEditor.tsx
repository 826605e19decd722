/*
 * Puts the publishing form beside the history of notices. Publishing and withdrawing share one
 * action, whose busy flag, error and message feed the outcome line, while the same flag goes to
 * the form and to each card. When either request settles, the history is loaded again.
 */
import { useState } from 'preact/hooks';
import { useAction } from '../../../core/hooks';
import { Block, PanelEmptyState, ScreenOutcome } from '../../../ui';
import { translate } from '../../../ui/translation';
import { formatOperationError } from '../centre/format';
import { ResourceState } from '../centre/ResourceState';
import { usePlatformResource } from '../centre/resource';
import { loadNotices, type NoticeContent, type PlatformNotice, publishNotice, withdrawNotice } from './api';
import { NoticeCard } from './NoticeCard';
import { NoticeForm } from './NoticeForm';
import { noticeOf } from './notice';

export function PlatformNoticesEditor({ synthetic }: { synthetic: boolean }) {
  const history = usePlatformResource(loadNotices, { key: 'notices' });
  const action = useAction();
  // The id of the notice that is asking for confirmation. A single value means that opening the
  // question on one card closes it on another.
  const [confirming, setConfirming] = useState<string>();
  const busy = !!action.busy;

  // noticeOf runs inside the callback, so a window that it refuses throws before publishNotice is
  // called: nothing is sent and the history is not reloaded. Once a request has gone out, finally
  // reloads after a failure too, because a notice may have been stored even though its answer was
  // lost.
  const publish = (form: NoticeContent, request_key: string) =>
    action.run(() => publishNotice({ ...noticeOf(form), request_key }).finally(history.reload), {
      // A duplicate is an answer and not an error: the notice is already stored under this request
      // key, so only the wording differs.
      notice: ({ duplicate }) =>
        translate(
          duplicate
            ? 'Ten komunikat został już zapisany wcześniej.'
            : 'Komunikat zapisany. Użytkownicy zobaczą go w oknie widoczności.',
        ),
    });
  // Takes the whole notice and not just its id, because withdrawNotice also sends its version as
  // the one expected on the server.
  const withdraw = (notice: PlatformNotice) =>
    action.run(() => withdrawNotice(notice).finally(history.reload), { notice: translate('Komunikat wycofany.') });

  return (
    <>
      <ScreenOutcome error={formatOperationError(action.error)} notice={action.notice} busy={busy} />
      <div class="side-by-side pc-notices">
        <NoticeForm synthetic={synthetic} busy={busy} onPublish={publish} />
        <Block title={translate('Historia komunikatów')}>
          <ResourceState of={history} label={translate('Wczytywanie komunikatów')} />
          {history.data?.items.length === 0 && (
            <PanelEmptyState
              icon="Megaphone"
              title={translate('Brak komunikatów')}
              text={translate('Utworzony komunikat pojawi się tutaj.')}
            />
          )}
          {history.data?.items.map((notice) => (
            <NoticeCard
              key={notice.id}
              notice={notice}
              busy={busy}
              confirming={confirming === notice.id}
              onConfirming={(asks) => setConfirming(asks ? notice.id : undefined)}
              onWithdraw={() => withdraw(notice)}
            />
          ))}
        </Block>
      </div>
    </>
  );
}
