/*
 * Collects a new platform notice and hands it, together with a request key, to the parent's
 * onPublish; the form sends nothing by itself. The draft begins with default content and a
 * two-hour window from the present moment, and it is cleared only when onPublish resolves to true.
 * The window stays in device-clock text here. Turning it into instants and checking its length is
 * left to noticeOf, which the parent applies to the form it receives.
 */
import { useForm, useRequestKey, useReturned } from '../../../core/hooks';
import { optionsOf } from '../../../core/labels';
import { Button, Card, FieldGrid, SelectField, TextAreaField, TextField } from '../../../ui';
import { translate } from '../../../ui/translation';
import type { NoticeContent } from './api';
import { emptyForm, nextHours, noticeAudienceLabels, noticeSeverityLabels } from './notice';

interface Props {
  synthetic: boolean;
  busy: boolean;
  /** True once the server has the notice. */
  onPublish: (form: NoticeContent, requestKey: string) => Promise<boolean>;
}

export function NoticeForm({ synthetic, busy, onPublish }: Props) {
  // nextHours is spread second so that its dates replace the empty visible_from and visible_to of
  // emptyForm.
  const { form, change, fill, field } = useForm(
    () => ({ ...emptyForm, ...nextHours() }),
    ['visible_from', 'visible_to'],
  );
  // Offers new values for the two window fields only; the title, body, severity and audience are
  // not among them.
  const begin = () => fill(nextHours());
  useReturned(begin);
  const requestKey = useRequestKey();

  const submit = async (event: Event) => {
    event.preventDefault();
    // A false result leaves both the draft and the key as they are. Another press then sends the
    // same key, by which the server can recognize a notice that it has already stored.
    if (!(await onPublish(form, requestKey.current()))) return;
    // The next notice is a different one, and under the old key the server could take it for a
    // repeat.
    requestKey.renew();
    // emptyForm blanks the two dates as well, so begin has to come after it. In the opposite order
    // the required window fields would end up empty.
    change(emptyForm);
    begin();
  };

  return (
    <form aria-label={translate('Nowy komunikat')} onSubmit={submit}>
      <Card
        padded
        className="form-card"
        title={translate('Nowy komunikat dla użytkowników')}
        subtitle={
          <>
            {translate('Komunikat pojawi się jako baner w panelu zalogowanych użytkowników.')}
            {synthetic && translate(' Jako konto przykładowe dotrzesz wyłącznie do organizacji przykładowych.')}
          </>
        }
      >
        <FieldGrid>
          <TextField
            {...field('title')}
            label={translate('Tytuł')}
            placeholder={translate('Np. Planowane prace serwisowe')}
            required
            minLength={3}
            maxLength={120}
          />
          <TextAreaField
            {...field('body')}
            label={translate('Treść')}
            placeholder={translate('Krótko opisz skutki dla użytkowników. Nie wpisuj danych osobowych.')}
            rows={4}
            required
            minLength={3}
            maxLength={1000}
          />
          <SelectField
            {...field('severity')}
            span="half"
            label={translate('Ważność')}
            options={optionsOf(noticeSeverityLabels)}
          />
          <SelectField
            {...field('audience')}
            span="half"
            label={translate('Odbiorcy')}
            options={optionsOf(noticeAudienceLabels)}
          />
          <TextField
            {...field('visible_from')}
            span="half"
            label={translate('Widoczny od')}
            type="datetime-local"
            required
          />
          <TextField
            {...field('visible_to')}
            span="half"
            label={translate('Widoczny do')}
            type="datetime-local"
            required
          />
        </FieldGrid>
        <p class="footnote">
          {translate('Czas urządzenia: ')}
          {Intl.DateTimeFormat().resolvedOptions().timeZone}
          {translate('. Maksymalnie 30 dni widoczności.')}
        </p>
        <div class="line">
          <Button icon="Megaphone" busy={busy}>
            {translate(busy ? 'Zapisywanie…' : 'Opublikuj komunikat')}
          </Button>
        </div>
      </Card>
    </form>
  );
}
