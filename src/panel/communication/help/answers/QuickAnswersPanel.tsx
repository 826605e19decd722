/*
 * Shows the ready replies with a search field, a choice of source and topic chips, and passes the
 * picked one to its opener. Loaded data goes through `answersOf`, which picks the entries and
 * topics of one source, and then through `filterAnswers`, which applies the search and the topic.
 * Source, topic and search live here, so they start afresh each time the panel is opened. Loading,
 * failure and an empty result each have their own view in the body, while the search field and the
 * close button stay throughout.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { errorText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import {
  Button,
  ChipGroup,
  classNames,
  FilterChips,
  IconButton,
  LinkButton,
  Notice,
  SearchField,
  Skeleton,
} from '../../../../ui';
import { translate, useLanguage } from '../../../../ui/translation';
import type { QuickAnswer } from '../api';
import { loadQuickAnswers } from './cache';
import type { Placement } from './placement';
import { type AnswerSource, answersOf, filterAnswers } from './sources';

interface Props {
  id: string;
  scope: string;
  /** The panel is invisible until it is known. */
  placement: Placement | undefined;
  onInsert: (answer: QuickAnswer) => void;
  onClose: () => void;
}

export function QuickAnswersPanel({ id, scope, placement, onInsert, onClose }: Props) {
  const panel = useRef<HTMLElement>(null);
  const [retries, setRetries] = useState(0);
  // A retry only raises the counter; the changed key is what starts another load. A change of
  // language does the same.
  const key = `${scope}:${useLanguage()}:${retries}`;
  // The first load may be answered from memory. Once there has been a retry, each later load here
  // is forced, one after a change of language included.
  const { data, error } = useLoad(() => loadQuickAnswers(scope, retries > 0), { key });
  const [source, setSource] = useState<AnswerSource>('builtin');
  const [topic, setTopic] = useState('');
  const [search, setSearch] = useState('');
  // Before the data arrives an empty object stands in, which gives no entries and no topics, so
  // the topic chips stay hidden.
  const { entries, topics } = answersOf(data ?? {}, source);

  const placed = !!placement;
  // The effect depends on whether there is a placement, not on which one. A resize makes a new
  // placement object, and with that as the dependency the focus would jump back to the search
  // field each time.
  useLayoutEffect(() => {
    if (!placed) return;
    // On a touch screen the field would call up a keyboard that covers the answers.
    const target = matchMedia('(pointer: coarse)').matches ? panel.current : panel.current?.querySelector('input');
    target?.focus({ preventScroll: true });
  }, [placed]);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key !== 'Escape') return;
    event.preventDefault();
    // Keeps the key from handlers further out, such as those of a dialog around the message form,
    // so one press closes just this panel.
    event.stopPropagation();
    onClose();
  };
  const retry = () => {
    // The retry link goes away with the notice around it. Moving the focus to the panel first
    // keeps it inside, where Escape still reaches `closeOnEscape`.
    panel.current?.focus({ preventScroll: true });
    setRetries(retries + 1);
  };

  return (
    <section
      ref={panel}
      id={id}
      class={classNames('hc-quick-panel', placement && `is-${placement.dir}`)}
      style={
        placement && {
          left: `${placement.left}px`,
          width: `${placement.width}px`,
          maxHeight: `${placement.maxHeight}px`,
        }
      }
      aria-label={translate('Gotowe odpowiedzi')}
      tabIndex={-1}
      onKeyDown={closeOnEscape}
    >
      <div class="hc-quick-head">
        <SearchField
          label={translate('Szukaj gotowej odpowiedzi')}
          maxLength={100}
          autocomplete="off"
          value={search}
          onValue={setSearch}
          // The panel stands inside the message's form, which Enter would send.
          onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}
        />
        <IconButton icon="X" label={translate('Zamknij gotowe odpowiedzi')} onClick={onClose} />
      </div>
      <div class="hc-quick-body">
        {!!data?.faq?.length && (
          <ChipGroup<AnswerSource>
            label={translate('Źródło odpowiedzi')}
            options={[
              { id: 'builtin', title: translate('Odpowiedzi zespołu') },
              { id: 'faq', title: translate('FAQ organizacji'), count: data.faq.length },
            ]}
            value={source}
            onValue={(next) => {
              setSource(next);
              // The two sources have their own topics. One kept from the other source could match
              // no entry, and with fewer than two topics there would be no chips to clear it with.
              setTopic('');
            }}
          />
        )}
        {topics.length > 1 && (
          <FilterChips label={translate('Tematy odpowiedzi')} options={topics} value={topic} onValue={setTopic} />
        )}
        {data ? (
          <AnswerList answers={filterAnswers(entries, search, topic)} onInsert={onInsert} />
        ) : error ? (
          <Notice
            tone="red"
            live="alert"
            action={<LinkButton onClick={retry}>{translate('Spróbuj ponownie')}</LinkButton>}
          >
            {errorText(error, translate('Nie udało się wczytać gotowych odpowiedzi.'))}
          </Notice>
        ) : (
          <Skeleton shape="rows" label={translate('Wczytywanie…')} />
        )}
      </div>
      <p class="hc-quick-note">{translate('Przed wysłaniem przeczytaj tekst i dopasuj go do sytuacji.')}</p>
    </section>
  );
}

function AnswerList({ answers, onInsert }: { answers: QuickAnswer[]; onInsert: Props['onInsert'] }) {
  // The id of the one answer shown whole, or empty for none, so expanding one folds the other. The
  // id is kept while the search changes, so an answer that is filtered out and comes back is still
  // expanded.
  const [expanded, setExpanded] = useState('');
  if (answers.length === 0) {
    return <p class="hc-text">{translate('Brak pasujących odpowiedzi. Zmień wyszukiwane słowo lub temat.')}</p>;
  }
  return (
    <ul class="rows hc-quick-list">
      {answers.map((answer) => {
        // Long texts are only clamped by a class; the full body is in the page either way.
        const whole = answer.id === expanded;
        return (
          <li key={answer.id}>
            <b>{answer.title}</b>
            <p class={classNames('hc-text', !whole && 'is-clamped')}>{answer.body}</p>
            <div>
              <LinkButton quiet aria-expanded={whole} onClick={() => setExpanded(whole ? '' : answer.id)}>
                {translate(whole ? 'Zwiń' : 'Pokaż całość')}
              </LinkButton>
              <Button
                type="button"
                lead
                icon="Reply"
                aria-label={translate('Wstaw odpowiedź: {0}', answer.title)}
                onClick={() => onInsert(answer)}
              >
                {translate('Wstaw')}
              </Button>
            </div>
          </li>
        );
      })}
    </ul>
  );
}
