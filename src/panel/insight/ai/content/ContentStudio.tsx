/*
 * Brings together the choice of a format, the brief, the draft made from them and the person's own
 * shortcuts. A format and a brief go to the server, the draft that returns is edited in the
 * workshop, and from there it can be saved as a proposal. Drafting, proposing and saving a
 * shortcut share one action, so they also share the busy state, the error and the notice. Recipes
 * are loaded once for the chips and again after a shortcut is saved.
 */
import { useState } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useAction, useForm, useLoad, useOpened } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { ChipGroup, LinkButton, photoSources, ScreenIntro, ScreenOutcome } from '../../../../ui';
import { text, translate, translateServerMessage } from '../../../../ui/translation';
import { type ProposalDraft, saveProposal } from '../api';
import { type ContentDraft, draftContent, loadRecipes, type RecipeForm, saveRecipe } from './api';
import { type Brief, DraftForm } from './DraftForm';
import { formatIcon } from './formats';
import { OwnShortcuts } from './OwnShortcuts';
import { PublicNoticeDraft } from './PublicNoticeDraft';
import { ShortcutDialog } from './ShortcutDialog';
import { Workshop } from './Workshop';

interface Props {
  data: BootstrapData;
  admin: boolean;
  /** A proposal has been saved. */
  onProposed: () => Promise<unknown>;
}

/** Texts for the daily work, from the server's templates and without a language model. */
export function ContentStudio({ data, admin, onProposed }: Props) {
  const recipes = useLoad(loadRecipes, { key: 'recipes' });
  const action = useAction();
  // Chosen before the recipes have arrived; until then no recipe is found for it.
  const [recipeId, setRecipeId] = useState('builtin-konspekt');
  // Minutes are text here, as in their field, and become a number when they leave the form: '60'
  // is sent as 60.
  const { form: brief, change: changeBrief } = useForm<Brief>({ group_id: '', topic: '', tone: 'warm', minutes: '60' });
  /** A draft speaks to its group, in its format. It waits there with what was written into it. */
  const [drafts, setDrafts] = useState<Record<string, ContentDraft>>({});
  // Names the pair whose draft is on the screen. Going back to an earlier format and group finds
  // their draft again.
  const shown = `${recipeId} of ${brief.group_id}`;
  // The key belongs to the render in which the request began, so a draft that arrives after a
  // switch lands under the pair it was made for. Building on `old` keeps the drafts stored
  // meanwhile.
  const setDraft = (draft: ContentDraft) => setDrafts((old) => ({ ...old, [shown]: draft }));
  const { dialog: edited, open: edit, close: closeEditor } = useOpened<RecipeForm>(action.clear);

  const own = recipes.data?.items ?? [];
  // Built-in names are the server's wording and are translated; the person's own names are shown
  // as written.
  const builtins = recipes.data?.builtins?.map((one) => ({ ...one, name: translateServerMessage(one.name) })) ?? [];
  // An inactive shortcut leaves the chips but stays in `own`, so it can still be edited and turned
  // on again.
  const listed = [...builtins, ...own.filter(({ active }) => active)];
  // Undefined also when the chosen shortcut has since been made inactive.
  const recipe = listed.find(({ id }) => id === recipeId);
  const busy = !!action.busy;
  // Shown both under the workshop and in the shortcut dialog, since either may have started the
  // action.
  const refusal = failureText(action.error);

  const choose = (id: string) => {
    const next = listed.find((one) => one.id === id);
    if (!next) return;
    setRecipeId(id);
    // The format brings its own tone and length, in place of those set before. The group and topic
    // are not part of the change.
    changeBrief({ tone: next.tone, minutes: String(next.minutes) });
    action.clear();
  };
  const prepare = () =>
    action.run(async () =>
      setDraft(await draftContent({ ...brief, recipe_id: recipeId, minutes: Number(brief.minutes) })),
    );
  // The parent hears of the proposal only after it is saved. Its promise belongs to the action, so
  // the screen stays busy until the parent is done.
  const propose = (proposal: ProposalDraft) =>
    action.run(() => saveProposal(proposal).then(onProposed), {
      notice: text('Projekt zapisany w propozycjach. Utworzenie konspektu lub zadania wymaga osobnego zatwierdzenia.'),
    });
  const addShortcut = () => {
    const { tone, minutes } = brief;
    // A new shortcut starts from the present brief and the chosen format, or from a lesson when no
    // format is found. The name and alias are left for the person to fill in.
    edit({ name: '', alias: '', kind: recipe?.kind ?? 'lesson', tone, minutes: Number(minutes), active: true });
  };
  const saveShortcut = (form: RecipeForm) =>
    action.run(
      async () => {
        // The order matters: a refused save skips the other steps, so the dialog stays open with
        // what was typed. The list is loaded again before the dialog closes.
        await saveRecipe(form);
        await recipes.reload();
        closeEditor();
      },
      { notice: text('Skrót został zapisany.') },
    );

  // An error of the action is shown ahead of a failure to load the recipes, but the link for
  // loading again depends on the latter alone.
  return (
    <div class="block">
      <ScreenIntro
        eyebrow={translate('PRACOWNIA TREŚCI')}
        title={[translate('Pomysł potrzebuje'), translate('dobrego początku.')]}
        text={translate('Wybierz format, dopasuj go do grupy i dodaj własny głos.')}
        aside={
          <img
            class="intro-aside"
            {...photoSources('music', '176px')}
            alt={translate('Klawisze pianina — zdjęcie ilustracyjne')}
            loading="lazy"
          />
        }
      />
      <ChipGroup
        label={translate('Format')}
        options={listed.map(({ id, name, alias, kind }) => ({
          id,
          title: name,
          note: `/${alias}`,
          icon: formatIcon(kind),
        }))}
        value={recipeId}
        onValue={choose}
      />
      <div class="side-by-side">
        <DraftForm
          recipe={recipe}
          groups={data.groups ?? []}
          brief={brief}
          busy={busy}
          onBrief={changeBrief}
          onSubmit={prepare}
        />
        <Workshop draft={drafts[shown]} admin={admin} busy={busy} onDraft={setDraft} onPropose={propose} />
      </div>
      <ScreenOutcome
        error={refusal || failureText(recipes.error)}
        notice={action.notice && translate(action.notice)}
        busy={busy}
        action={!!recipes.error && <LinkButton onClick={() => recipes.reload()}>{translate('Odśwież')}</LinkButton>}
      />
      <PublicNoticeDraft />
      <OwnShortcuts recipes={own} onAdd={addShortcut} onEdit={edit} />

      {edited && (
        <ShortcutDialog recipe={edited} busy={busy} error={refusal} onSave={saveShortcut} onClose={closeEditor} />
      )}
    </div>
  );
}
