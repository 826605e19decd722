/*
 * Edits the links to the phone apps without overwriting what others have changed meanwhile. The
 * loaded links and the edits are kept apart and laid over each other for display. A save works out
 * what the edits change, loads the newest links, puts only those changes on top and sends the
 * whole. The answer becomes the new base and the edits are dropped; when the answer is lost, the
 * values sent are remembered for the next save.
 */
import { useRef, useState } from 'preact/hooks';
import { errorText, isAnswerLost } from '../../../core/api';
import { changesOf } from '../../../core/changes';
import { useAction, useLoad } from '../../../core/hooks';
import { Button, Card, ErrorNote, FieldGrid, Notice, TextField, useKeptFocus } from '../../../ui';
import { translate } from '../../../ui/translation';
import { type DistributionLinks, loadDistribution, saveDistribution } from './api';

/** Where the public site sends people for the phone app. */
export function AppDistributionLinks() {
  const { data: links, loading, error, replace } = useLoad(loadDistribution, { key: 'distribution' });
  /** They outlast a reload, and only they replace what it brings. */
  const [edits, setEdits] = useState<DistributionLinks>({});
  // The edits win: links with Android "a" and iPhone "b" and an edit of iPhone to "c" show "a" and
  // "c". A field emptied by hand stays empty, since its edit is still there.
  const typed = { ...links, ...edits };
  /** The server may hold one of these, although no answer came: what is taken back since then goes again. */
  const unanswered = useRef<DistributionLinks[]>([]);
  const action = useAction();
  const busy = !!action.busy;
  const form = useRef<HTMLFormElement>(null);
  useKeptFocus(form, busy);
  // A failed action is told before a failed load, as there is room for one message.
  const failure = action.error ?? error;

  const field = (name: keyof DistributionLinks) => ({
    value: typed[name] ?? '',
    onValue: (value: string) => {
      // The outcome of the last save no longer fits once something is typed.
      action.clear();
      setEdits((old) => ({ ...old, [name]: value }));
    },
  });
  const save = (event: Event) => {
    event.preventDefault();
    const send = async () => {
      // The edits are compared with the loaded links and with each unanswered attempt. Say "a" was
      // loaded, "b" was sent without an answer and "a" is typed again: against the loaded links
      // nothing has changed, but against "b" it has, so "a" is sent.
      const changes = [links ?? {}, ...unanswered.current].map((earlier) => changesOf(edits, earlier));
      // The whole object is written back, so it has to be fresh: fields changed elsewhere since
      // the first load, and those the form does not show, keep their newest values.
      const newest = await loadDistribution();
      const saved = await saveDistribution(Object.assign(newest, ...changes)).catch((failure) => {
        // Only a lost answer leaves it open what the server holds. The failure is thrown on in
        // either case, so that the lines below are skipped and the edits stay in the form.
        if (isAnswerLost(failure)) unanswered.current.push(typed);
        throw failure;
      });
      // An answer settles what the server holds, so earlier attempts no longer count. The saved
      // links must go in along with the clearing of the edits, or the form would fall back to the
      // values from before the save.
      unanswered.current = [];
      replace(saved);
      setEdits({});
    };
    void action.run(send, {
      notice: translate('Linki zapisane. Strona pobierania odczytuje aktualną konfigurację.'),
    });
  };

  return (
    <Card
      padded
      className="form-card"
      loading={loading}
      title={translate('Dystrybucja aplikacji')}
      subtitle={translate(
        'Linki są wspólne dla publicznej strony. iPhone pozostaje niedostępny, dopóki nie podasz rzeczywistego adresu App Store lub TestFlight.',
      )}
    >
      {links && (
        <form ref={form} onSubmit={save}>
          <FieldGrid>
            <TextField
              {...field('android_url')}
              label={translate('Android · plik APK lub Google Play')}
              type="url"
              required
              maxLength={500}
            />
            <TextField
              {...field('ios_url')}
              span="half"
              label={translate('iPhone · App Store lub TestFlight (opcjonalnie)')}
              type="url"
              maxLength={500}
            />
            <TextField
              {...field('ios_team_id')}
              span="half"
              label={translate('Apple Developer Team ID · linki uniwersalne')}
              maxLength={10}
            />
            <div>
              <Button secondary icon="Check" busy={busy}>
                {translate(busy ? 'Zapisywanie…' : 'Zapisz linki aplikacji')}
              </Button>
            </div>
          </FieldGrid>
        </form>
      )}
      {failure !== undefined && <ErrorNote>{errorText(failure)}</ErrorNote>}
      {action.notice && (
        <Notice tone="green" live="status">
          {action.notice}
        </Notice>
      )}
    </Card>
  );
}
