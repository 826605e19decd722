/*
 * Edits a draft of the organization's public page, with a preview and a history beside the form.
 * The draft starts from the newest known site, either the shared data or what was last saved here,
 * and every field reports its edits to it. Saving sends the draft together with the source it is
 * based on, keeps the returned site and drops the edits. Restoring an earlier version only fills
 * the draft, so it takes effect once it is saved.
 */
import { useRef, useState } from 'preact/hooks';
import { errorText, isConflict } from '../../../core/api';
import { useAction, useDraft, useLoad } from '../../../core/hooks';
import { optionsOf } from '../../../core/labels';
import type { BootstrapData, SiteLayoutStyle, SiteSettings } from '../../../core/records';
import type { Act } from '../../../core/screen-props';
import type { SessionUser } from '../../../core/session';
import {
  allPhotoLabels,
  Button,
  CheckField,
  FieldGrid,
  FormCard,
  FormSection,
  LinkButton,
  Notice,
  SelectField,
  TextAreaField,
  TextField,
  useKeptFocus,
} from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadCompany } from '../company/api';
import { loadSite, type SiteVersion, saveSite } from './api';
import { draftOf, type SiteDraft } from './draft';
import { SectionOrder } from './SectionOrder';
import { SiteHistory } from './SiteHistory';
import { SitePreview } from './SitePreview';
import './site-editor.css';

/**
 * Each layout style needs a label here, or the satisfies clause fails to compile.
 */
const layouts = {
  editorial: text('Editorial · jasna przestrzeń'),
  immersive: text('Immersive · fotografia i kontrast'),
  studio: text('Studio · ciepły papier'),
} satisfies Record<SiteLayoutStyle, string>;

interface Props {
  data: BootstrapData;
  act: Act;
  /**
   * Supplies the name for the preview. If synthetic is set, the form explains that the page is not
   * listed, and the notice after saving leaves out visibility.
   */
  user: SessionUser;
}

/** Composes the organization's public page. Nothing changes there until a version is saved. */
export function SiteEditor({ data, act, user }: Props) {
  /** As it was saved here: newer than the shared data until these have come. */
  const [saved, setSaved] = useState<SiteSettings>();
  const shared = data.sites?.[0];
  // With version 5 saved here and 4 in the shared data, the saved one is used; once the shared
  // data reach 6, they take over. Absent shared data count as version 0.
  const site = saved && saved.version >= (shared?.version ?? 0) ? saved : shared;
  const { source, values: draft, edit, undo } = useDraft(site, draftOf);
  // Loaded only for the warning about missing contact details, which appears when both the e-mail
  // and the phone are empty. Until the profile is there, no warning is shown.
  const company = useLoad(loadCompany, { key: 'company' }).data?.profile;
  const saving = useAction();
  const form = useRef<HTMLFormElement>(null);
  // The messages appear in this region. It can be focused from code though it is no tab stop.
  const outcome = useRef<HTMLDivElement>(null);
  useKeptFocus(outcome, !!saving.busy);

  // Binds one draft field to an input, and the type parameter keeps the value's type matched to
  // the name. The checkbox takes its state as checked, so it uses only onValue from here.
  const field = <Name extends keyof SiteDraft>(name: Name) => ({
    value: draft[name],
    onValue(value: SiteDraft[Name]) {
      edit({ [name]: value });
      // An edit removes the last outcome; otherwise the message about a saved version would stand
      // beside changes that are not saved.
      saving.clear();
    },
  });
  const restore = (version: SiteVersion['data']) => {
    // Chosen with the newest version in sight, it takes that one's place.
    undo();
    // Replaces the draft's fields with those of the chosen version. Nothing is sent until the form
    // is submitted.
    edit(draftOf(version));
    saving.clear();
    // The history stands below the form, where the change would go unseen.
    form.current?.querySelector('input')?.focus();
  };
  const save = (event: Event) => {
    event.preventDefault();
    const send = async () => {
      try {
        // The result is stored before the edits are dropped, so that the form falls back on the
        // new version and not on the one before it.
        setSaved(await saveSite(act, draft, source));
        undo();
      } catch (refusal) {
        // Who reads that a colleague has saved can bring an earlier version back at once, over theirs.
        const theirs = isConflict(refusal) && (await loadSite(2000));
        // Brings the colleague's version into the editor. The edits are not undone on this path,
        // unlike after a successful save.
        if (theirs) setSaved(theirs);
        // Thrown on so that the action ends as failed and the refusal appears below the button.
        throw refusal;
      }
    };
    // An earlier version also brings back whether the page was public.
    const isSwitched = draft.published !== !!source?.published && !user.synthetic;
    // Used only if the save switches visibility. A site that does not exist yet counts as not
    // public, so a first version saved with the box ticked announces that the page is now public.
    const visibility = translate(draft.published ? 'Strona jest teraz publiczna.' : 'Strona nie jest już publiczna.');
    // Without a switch the second part is empty, and trim removes the space left before it.
    void saving.run(send, {
      notice: `${translate('Nowa wersja została zapisana.')} ${isSwitched ? visibility : ''}`.trim(),
    });
  };

  return (
    <div class="site-editor">
      <form ref={form} onSubmit={save}>
        <FormCard title={translate('Twoja marka. Twoje możliwości.')}>
          <div class="form-section">
            <FieldGrid>
              <TextField label={translate('Nagłówek')} {...field('title')} />
              <TextAreaField label={translate('Opis')} rows={4} {...field('description')} />
              <TextField span="half" short type="color" label={translate('Kolor marki')} {...field('color')} />
              <SelectField
                span="half"
                short
                label={translate('Zdjęcie')}
                options={optionsOf(allPhotoLabels)}
                {...field('hero')}
              />
              <SelectField label={translate('Styl prezentacji')} options={optionsOf(layouts)} {...field('layout')} />
            </FieldGrid>
          </div>
          <FormSection title={translate('Układ strony')}>
            <p class="footnote">{translate('Przeciągnij sekcje lub użyj strzałek, aby zmienić kolejność.')}</p>
            <SectionOrder locked={!!saving.busy} {...field('sections')} />
          </FormSection>
          <div class="form-section">
            <CheckField
              label={translate('Publikuj ofertę tej organizacji')}
              checked={draft.published}
              onValue={field('published').onValue}
            />
            {user.synthetic && (
              <Notice calm>{translate('Organizacja przykładowa nie jest publikowana w publicznym katalogu.')}</Notice>
            )}
            <Button icon="Check" busy={!!saving.busy}>
              {translate('Zapisz wersję')}
            </Button>
            <div ref={outcome} class="outcome" role="status" tabIndex={-1}>
              {saving.notice && <Notice tone="green">{saving.notice}</Notice>}
              {saving.error !== undefined && <Notice tone="red">{errorText(saving.error)}</Notice>}
            </div>
            {company && !company.contact_email && !company.phone && (
              <Notice tone="amber">
                {translate(
                  'Na stronie nie ma e-maila ani telefonu, a „Zapisy” prowadzą do logowania. Nowa rodzina nie skontaktuje się z organizacją.',
                )}{' '}
                <LinkButton href="/panel/firma?zakladka=kontakt">{translate('Dane firmy')}</LinkButton>
              </Notice>
            )}
          </div>
        </FormCard>
      </form>
      <SitePreview draft={draft} name={user.tenant_name} groups={data.groups ?? []} />
      {site && <SiteHistory site={site} onRestore={restore} />}
    </div>
  );
}
