/*
 * Asks whether an article helped and sends the reader's vote. A click runs `send`, and the pressed
 * chip, the thanks and the offer to report a problem all follow from the one `vote` state. The
 * vote can be changed later, but pressing the chosen answer again sends nothing.
 */
import { useRef, useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useAction } from '../../../../core/hooks';
import { Button, classNames, ErrorNote, Icon, useKeptFocus } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import { voteOnArticle } from '../api';

interface Props {
  slug: string;
  /** The reader's vote, if there is one. */
  earlier: boolean | undefined;
  onReport: () => void;
}

/**
 * The list is built once, so its labels are translated at each render instead of here.
 */
const votes = [
  { helpful: true, label: text('Tak'), icon: 'CircleCheck' },
  { helpful: false, label: text('Nie'), icon: 'CircleX' },
] as const;

export function ArticleFeedback({ slug, earlier, onReport }: Props) {
  // `earlier` is read on the first render only, so the article has to be loaded before this is
  // mounted.
  const [vote, setVote] = useState(earlier);
  const { run, busy, error } = useAction();
  const block = useRef<HTMLElement>(null);
  // The chips are disabled while a vote is on its way, and a disabled button cannot hold the
  // focus.
  useKeptFocus(block, !!busy);
  // The vote is set only after the server has taken it. On failure the earlier choice stays
  // pressed and the error appears below.
  const send = (helpful: boolean) => run(() => voteOnArticle(slug, helpful).then(() => setVote(helpful)));

  return (
    <section ref={block} class="hc-feedback">
      <div class="line">
        <h3>{translate('Czy ten artykuł był pomocny?')}</h3>
        {votes.map(({ helpful, label, icon }) => (
          <button
            key={label}
            type="button"
            class={classNames('chip', vote === helpful && 'active')}
            aria-pressed={vote === helpful}
            disabled={!!busy}
            onClick={() => vote !== helpful && send(helpful)}
          >
            <Icon name={icon} size={16} />
            {translate(label)}
          </button>
        ))}
      </div>
      <p class="hc-text" role="status">
        {vote === true && translate('Dziękujemy za opinię!')}
        {vote === false && translate('Dziękujemy. Opisz problem w zgłoszeniu — pomożemy i poprawimy instrukcję.')}
      </p>
      {vote === false && (
        <Button type="button" secondary icon="LifeBuoy" onClick={onReport}>
          {translate('Zgłoś problem')}
        </Button>
      )}
      <ErrorNote>{failureText(error)}</ErrorNote>
    </section>
  );
}
