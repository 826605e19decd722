/*
 * Draws one starter pack as a card with its state, its contents by kind, a preview button and,
 * where an import is possible, a box to select it. The card holds no state: it reports the pack's
 * id to its parent, which decides what is selected.
 */
import {
  Button,
  CheckField,
  classNames,
  memo,
  Pill,
  RecordCard,
  RecordFact,
  RecordFacts,
  RecordFoot,
  RecordHead,
  StoredIcon,
} from '../../ui';
import { translate } from '../../ui/translation';
import type { StarterPack } from './api';
import { starterKinds } from './labels';
import { isComplete } from './rules';

interface Props {
  pack: StarterPack;
  canImport: boolean;
  selected: boolean;
  onToggle: (id: string) => void;
  onPreview: (id: string) => void;
}

/**
 * A memoised card is spared a redraw only while its props stay the same, so the parent should pass
 * stable callbacks. They take the id for that reason: one function can serve all the cards.
 */
export const PackCard = memo(({ pack, canImport, selected, onToggle, onPreview }: Props) => {
  const { id, title, counts, bilingual, total } = pack;
  // A complete pack, or a user who may not import, gets no box. The selected look depends on this
  // too, so an id left in the selection does not mark a card that cannot be unticked.
  const isOffered = canImport && !isComplete(pack);
  return (
    <RecordCard
      label={title}
      className={classNames('sl-pack', isOffered && selected && 'is-selected', isComplete(pack) && 'is-complete')}
    >
      <div class="sl-pack-top">
        <StoredIcon name={pack.icon} size={24} />
        <PackState pack={pack} />
      </div>
      <RecordHead title={title} detail={pack.discipline} />
      <p class="typed is-quiet">{pack.description}</p>
      <RecordFacts look="line">
        {starterKinds.map(({ kind, icon, count }) => (
          <RecordFact key={kind} icon={icon}>
            {!!counts?.[kind] && count(counts[kind])}
          </RecordFact>
        ))}
        {!!bilingual && (
          <RecordFact icon="Languages">
            {bilingual >= total ? translate('PL i EN') : translate('EN: {0} z {1}', bilingual, total)}
          </RecordFact>
        )}
      </RecordFacts>
      <RecordFoot>
        <Button
          type="button"
          lead
          icon="Eye"
          aria-label={translate('Podgląd pakietu: {0}', title)}
          onClick={() => onPreview(id)}
        >
          {translate('Podgląd')}
        </Button>
        {isOffered && (
          <CheckField
            className="push"
            label={translate(selected ? 'Wybrano' : 'Wybierz')}
            checked={selected}
            onValue={() => onToggle(id)}
          />
        )}
      </RecordFoot>
    </RecordCard>
  );
});

/**
 * The order of the checks matters: complete comes before partly imported, and a recommendation
 * shows only while nothing has been imported. A pack with 3 of 8 items in shows that count even if
 * it is recommended.
 */
function PackState({ pack }: { pack: StarterPack }) {
  if (isComplete(pack)) return <Pill tone="green">{translate('Zaimportowane')}</Pill>;
  if (pack.imported > 0)
    return <Pill tone="gold">{translate('Zaimportowano {0} z {1}', pack.imported, pack.total)}</Pill>;
  return pack.recommended ? <Pill>{translate('Polecane')}</Pill> : null;
}
