/*
 * Lets the office filter its questions, switch them on or off, edit, add and archive them. The
 * filters and the open dialog are local state, while loading, writing, notices and failures belong
 * to the records passed in. Rows, bulk enabling and archiving write through one shared function;
 * the editor sends its own request and reports back afterwards. Both ways clear the quick answers
 * cache, so a new kind of write has to do so too.
 */
import { useState } from 'preact/hooks';
import { errorCode, failureText } from '../../../../core/api';
import type { ScreenRecords } from '../../../../core/hooks';
import {
  Block,
  Button,
  ConfirmDialog,
  FilterBar,
  LongList,
  PanelEmptyState,
  ScreenOutcome,
  SegmentedTabs,
} from '../../../../ui';
import { translate } from '../../../../ui/translation';
import { resetQuickAnswersCache } from '../answers/cache';
import { archiveQuestion, enableQuestions, type FaqQuestion, type OrganizationFaq } from '../api';
import { FaqSearchBox, FaqTopicChips } from './FaqFilters';
import { FaqQuestionEditor } from './FaqQuestionEditor';
import { FaqRow, type RunAction } from './FaqRow';
import { FaqSummary } from './FaqSummary';
import { bulkLimit, filterFaqItems, hiddenReadyMade, type Visibility, withVisibility } from './questions';

/**
 * The records carry the busy name, the notice and the failures for the whole screen, so one
 * running write disables the controls of the other rows as well.
 */
interface Props {
  data: OrganizationFaq;
  records: ScreenRecords<OrganizationFaq>;
}

/**
 * One value for both dialogs, so they cannot be open together. An editor without an item means a
 * new question, while archiving needs one.
 */
type OpenDialog = { kind: 'editor'; item?: FaqQuestion } | { kind: 'archive'; item: FaqQuestion };

const isForbidden = (failure: unknown) => errorCode(failure) === 'FORBIDDEN';

/** The office decides here which questions families see, in the app and on the public site. */
export function FaqManager({ data, records }: Props) {
  const [search, setSearch] = useState('');
  const [topic, setTopic] = useState('');
  const [visibility, setVisibility] = useState<Visibility>('all');
  const [dialog, setDialog] = useState<OpenDialog>();
  const close = () => setDialog(undefined);
  const { busy } = records;
  // A refused write is shown before a failed load when both are present.
  const failure = records.refusal ?? records.loadFailure;

  const topics = data.topics ?? [];
  // Search and topic narrow the list first, then the visibility tab is applied to what is left.
  const shown = withVisibility(filterFaqItems(data.items ?? [], search, topic), visibility);
  // The bulk offer needs the right to edit and a chosen topic. It is taken from the filtered list,
  // so an active search also narrows what the button would enable.
  const hidden = data.can_edit && topic ? hiddenReadyMade(shown) : [];

  // The name says which write is running, so the bulk button can show its own progress. The cache
  // is cleared only after a successful save, and a FORBIDDEN refusal is the sign to reload,
  // because the rights on the screen may be out of date.
  const run: RunAction = (name, send, notice) =>
    records.write(send, { name, notice, onSaved: resetQuickAnswersCache, reloadIf: isForbidden });
  // Sends at most `bulkLimit` ids at once. With five more hidden questions than that, the notice
  // names the number sent, not the number hidden, and five stay for a second press.
  const enableAll = () => {
    const ids = hidden.slice(0, bulkLimit).map(({ id }) => id);
    return run('bulk', () => enableQuestions(ids), translate('Włączono pytania: {0}.', ids.length));
  };
  // Closing waits for the promise of the write, so the dialog stays up and busy while the request
  // runs.
  const archive = (item: FaqQuestion) =>
    run('archive', () => archiveQuestion(item), translate('Pytanie zostało zarchiwizowane.')).then(close);
  // The editor has already saved at this point, so nothing is written here. The dialog closes, the
  // cache is cleared as after other writes, and the list is fetched again with the notice.
  const onSaved = (notice: string) => {
    close();
    resetQuickAnswersCache();
    void records.refresh(notice);
  };

  // The bulk button shows progress for its own write only, but is disabled during others too. The
  // long list gets topic, visibility and search joined into one string, which changes as soon as
  // one of them does.
  return (
    <>
      <FaqSummary data={data} onAdd={() => setDialog({ kind: 'editor' })} />
      <Block>
        <FilterBar>
          <FaqSearchBox value={search} onChange={setSearch} />
          <SegmentedTabs
            label={translate('Filtr widoczności')}
            value={visibility}
            onChange={setVisibility}
            items={[
              { key: 'all', label: translate('Wszystkie') },
              { key: 'on', label: translate('Włączone') },
              { key: 'off', label: translate('Wyłączone') },
            ]}
          />
        </FilterBar>
        <FaqTopicChips topics={topics} topic={topic} setTopic={setTopic} />
        {hidden.length > 0 && (
          <div class="card line hc-bulk">
            <p>{translate('Wyłączone gotowe odpowiedzi w tym temacie: {0}', hidden.length)}</p>
            <Button type="button" lead icon="Check" busy={busy === 'bulk'} disabled={!!busy} onClick={enableAll}>
              {translate('Włącz wszystkie w temacie')}
            </Button>
          </div>
        )}
      </Block>
      <ScreenOutcome
        error={failureText(failure, translate('Nie udało się zapisać zmian.'))}
        notice={records.notice}
        busy={!!busy}
      />
      {shown.length > 0 ? (
        <div class="card rows" data-form>
          <LongList
            rows={shown}
            choice={`${topic}|${visibility}|${search}`}
            draw={(item) => (
              <FaqRow
                key={item.id}
                item={item}
                rights={data}
                busy={!!busy}
                run={run}
                onEdit={() => setDialog({ kind: 'editor', item })}
                onArchive={() => setDialog({ kind: 'archive', item })}
              />
            )}
          />
        </div>
      ) : (
        <PanelEmptyState
          icon="Search"
          title={translate('Brak pytań w tym widoku')}
          text={translate('Zmień filtr, temat lub wyszukiwane słowo.')}
        />
      )}

      {dialog?.kind === 'editor' && (
        <FaqQuestionEditor
          item={dialog.item}
          topics={topics}
          publisher={!!data.can_publish}
          onClose={close}
          onSaved={onSaved}
        />
      )}
      {dialog?.kind === 'archive' && (
        <ConfirmDialog
          danger
          title={translate('Archiwizować pytanie?')}
          submitLabel={translate('Archiwizuj')}
          busy={!!busy}
          onSubmit={() => archive(dialog.item)}
          onClose={close}
        >
          {translate(
            'Pytanie „{0}” zniknie z aplikacji i strony organizacji. Historia zmian zostanie zachowana.',
            dialog.item.question,
          )}
        </ConfirmDialog>
      )}
    </>
  );
}
