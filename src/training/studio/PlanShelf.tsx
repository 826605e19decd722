/*
 * Draws plans as filterable tiles, with whatever the parent passes as children beside them. The
 * search text and the chosen group are local state and the list is filtered anew on each render,
 * while the selection and the open workspace belong to the parent. A press on a tile stores its
 * element and reports the id upwards; when the children go away again, focus returns to the stored
 * element. The tone and texts of a tile come from the parent too, through stateOf.
 */
import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { nameOptions } from '../../core/labels';
import { type BootstrapData, dataIndex, type Group, type LessonPlan } from '../../core/records';
import { includesText } from '../../core/search';
import { classNames, FilterBar, FilterSelect, LongList, Pill, SearchField, Skeleton, type Tone } from '../../ui';
import { translate } from '../../ui/translation';
import { groupPhoto } from './group-photo';

/**
 * The least an item needs to be listed. LessonPlan and FamilyItem both have these fields, and the
 * type parameter hands stateOf the caller's full type.
 */
type Listed = Pick<LessonPlan, 'id' | 'name' | 'group_id'>;

interface TileState {
  tone: Tone;
  label: string;
  line: string;
}

interface Props<Item> {
  /** None until they have been loaded once. */
  items: readonly Item[] | undefined;
  data: BootstrapData;
  loading: boolean;
  selectedId?: string;
  disabled: boolean;
  /**
   * Gets the count after filtering, and is not called before the items have been loaded once.
   */
  countLabel: (listed: number) => string;
  stateOf: (item: Item) => TileState;
  empty: ComponentChildren;
  onSelect: (id: string) => void;
  /** The open workspace, if any. */
  children: ComponentChildren;
}

/** The plans as tiles, which become a narrow column beside an open workspace. */
export function PlanShelf<Item extends Listed>(props: Props<Item>) {
  const { items, data, loading, selectedId, disabled, countLabel, stateOf, empty, onSelect, children } = props;
  const [search, setSearch] = useState('');
  const [groupId, setGroupId] = useState('');
  const { groups } = dataIndex(data);
  // Items that are not loaded yet filter like an empty list. An empty groupId lets every group
  // pass. The group's name is part of the searched text, so a plan "Kolaż" in the group "Maluchy"
  // is searched as "Kolaż Maluchy"; with an unknown group only the plan's own name counts.
  const listed = (items ?? []).filter(
    ({ name, group_id }) =>
      (!groupId || group_id === groupId) && includesText(`${name} ${groups.get(group_id)?.name ?? ''}`, search),
  );

  // Reduced to a boolean because the children may be a new object on each render, which as a
  // dependency would run the focus effect again and again.
  const isOpen = !!children;
  // A ref, since storing the tile must not cause a render. It is null until the first press, so a
  // shelf that mounts without a workspace takes no focus.
  const pressed = useRef<HTMLElement | null>(null);
  // Whoever closes the workspace goes on from the tile that opened it.
  useLayoutEffect(() => {
    // Also runs on mount, hence the optional call. If the stored tile has left the page in the
    // meantime, focusing it does nothing.
    if (!isOpen) pressed.current?.focus();
  }, [isOpen]);

  return (
    <div class={classNames('block ls-shelf', isOpen && 'is-open')}>
      <FilterBar>
        <SearchField
          label={translate('Szukaj materiałów')}
          placeholder={translate('Temat lub nazwa grupy')}
          value={search}
          onValue={setSearch}
        />
        <FilterSelect
          label={translate('Grupa')}
          value={groupId}
          onValue={setGroupId}
          options={[{ value: '', label: translate('Wszystkie grupy') }, ...nameOptions(data.groups ?? [])]}
        />
        {items && <p class="footnote ls-count">{countLabel(listed.length)}</p>}
      </FilterBar>
      {loading && <Skeleton shape="cards" label={translate('Wczytujemy pracownię…')} />}
      {/* Hidden and not removed: an open editor keeps what was typed. */}
      <div class="ls-layout" hidden={loading}>
        <div class="ls-tiles">
          {items && listed.length === 0 && empty}
          <LongList
            rows={listed}
            choice={`${groupId} ${search}`}
            draw={(item) => (
              <PlanTile
                key={item.id}
                name={item.name}
                group={groups.get(item.group_id)}
                state={stateOf(item)}
                selected={item.id === selectedId}
                disabled={disabled}
                onPress={(tile) => {
                  // Overwritten by each press, so after switching between plans focus goes back to
                  // the tile pressed last.
                  pressed.current = tile;
                  onSelect(item.id);
                }}
              />
            )}
          />
        </div>
        {children}
      </div>
    </div>
  );
}

interface TileProps {
  name: string;
  group: Group | undefined;
  state: TileState;
  selected: boolean;
  disabled: boolean;
  onPress: (tile: HTMLElement) => void;
}

/**
 * Hands its own button element to onPress, which is how the shelf gets something to focus later.
 * When it is not selected, aria-current is undefined and not false, so the attribute is left out
 * instead of being written as "false". A plan whose group is unknown still gets a tile, with a
 * general category and no group name.
 */
function PlanTile({ name, group, state, selected, disabled, onPress }: TileProps) {
  return (
    <button
      type="button"
      class="card ls-tile"
      aria-current={selected || undefined}
      disabled={disabled}
      onClick={(event) => onPress(event.currentTarget)}
    >
      <img {...groupPhoto(group, '160px')} alt="" loading="lazy" decoding="async" />
      <span class="grow">
        <span class="eyebrow">{group?.category || translate('Zajęcia')}</span>
        <b>{name}</b>
        <span class="sub">{group?.name}</span>
        <span class="ls-tile-state">
          <Pill tone={state.tone}>{state.label}</Pill>
          <span class="sub num">{state.line}</span>
        </span>
      </span>
    </button>
  );
}
