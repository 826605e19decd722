/*
 * Runs the company profile screen: it loads the profile, holds one draft of it above the tabs, and
 * does the saving, the publication and the loading of the history. Because both forms work on that
 * one draft, unsaved text is not tied to the tab it was typed in. A save sends the draft and then
 * patches the loaded record, whereas a publication refers to the saved profile.
 */
import { useState } from 'preact/hooks';
import { errorText, fieldErrors } from '../../../core/api';
import { useLoad, useQueryParam, useScreenRecords } from '../../../core/hooks';
import { LoadingState, Notice, ScreenOutcome, SegmentedTabs } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { AppDistributionLinks, ContactCenterInbox } from '../../operator';
import { loadCompany, loadProfileHistory, publishDocuments, saveProfile } from './api';
import { CompanyIntro } from './CompanyIntro';
import { useProfileDraft } from './draft';
import { LegalDocuments } from './LegalDocuments';
import { CompanyForm, ContactForm } from './ProfileForms';
import { ProfileHistory } from './ProfileHistory';
import './company.css';

const tabs = [
  { key: 'company', label: text('Dane firmy') },
  { key: 'contact', label: text('Kontakt i retencja') },
  { key: 'legal', label: text('Dokumenty prawne') },
  { key: 'history', label: text('Historia profilu') },
] as const;
type Tab = (typeof tabs)[number]['key'];

/** The company's data and the legal documents made from them. Saving changes nothing public; a publication does. */
export function CompanyProfilePage() {
  // This and the other hooks must stay above the early return for a missing company, so that they
  // run in the same order on every render.
  const records = useScreenRecords(loadCompany, { key: 'company' });
  const company = records.data;
  const draft = useProfileDraft(company?.profile);
  const [asked] = useQueryParam('zakladka');
  // The query parameter counts only for the first render: 'kontakt' opens the contact tab, any
  // other value the company data. Later changes of tab are kept in state alone.
  const [tab, setTab] = useState<Tab>(asked === 'kontakt' ? 'contact' : 'company');
  // Counts the choices of the history tab. At 0 the loader is null, so nothing is requested before
  // the first visit; each later visit gives a new key, '1', then '2', so that versions saved in
  // between can appear.
  const [historyVisits, setHistoryVisits] = useState(0);
  const history = useLoad(historyVisits ? loadProfileHistory : null, { key: String(historyVisits), onChange: 'keep' });

  const chooseTab = (next: Tab) => {
    setTab(next);
    if (next === 'history') setHistoryVisits(historyVisits + 1);
  };

  const busy = !!records.busy;
  // A failed history load is reported only on its own tab, where it goes before an error of the
  // records. Comparing with undefined lets any other value count as an error, even a falsy one.
  const error = tab === 'history' && history.error !== undefined ? errorText(history.error) : records.error;
  const head = (
    <>
      <ScreenOutcome error={error} notice={records.notice} busy={busy} />
      <CompanyIntro company={company} legalName={draft.content.legal_name} />
    </>
  );
  if (!company) {
    return (
      <div class="screen">
        {head}
        <LoadingState label={translate('Wczytywanie profilu firmy…')} />
      </div>
    );
  }

  const save = () =>
    records.write(() => saveProfile({ ...draft.content, version: draft.source.version }), {
      notice: text('Profil firmy zapisany. Dokumenty publiczne zmieniają się dopiero po publikacji.'),
      // The answer may be partial. Without a version in it, the one the draft started from is
      // kept.
      onSaved({ version = draft.source.version }) {
        // The content is the draft of the render in which the save began, hence what was sent. It
        // goes into the loaded profile before the draft is reset, so the reset comes when the
        // record already holds the saved text.
        records.patch((old) => ({ ...old, profile: { ...draft.content, version } }));
        draft.undo();
      },
    });
  // Takes the loaded profile and not the draft, so unsaved edits are no part of the publication.
  const publish = () =>
    records.write(() => publishDocuments(company.profile), { notice: text('Zapisano nową publikację dokumentów.') });
  // Shared by both forms. A refused write supplies the messages by field name.
  const form = { draft, busy, errors: fieldErrors(records.refusal), onSave: save };

  return (
    <div class="screen">
      {head}
      {company.synthetic && (
        <Notice calm>
          {translate(
            'To profil organizacji przykładowej. Publikacja pozostaje w jej kontekście i nie zmienia publicznych dokumentów usługodawcy Orvano.',
          )}
        </Notice>
      )}
      <SegmentedTabs
        look="page"
        label={translate('Obszary profilu firmy')}
        items={tabs.map(({ key, label }) => ({ key, label: translate(label) }))}
        value={tab}
        onChange={chooseTab}
      />
      {tab === 'company' && <CompanyForm {...form} />}
      {tab === 'contact' && (
        <ContactForm {...form} isOperator={!!company.platform} followed={!!company.distribution_manager} />
      )}
      {tab === 'contact' && company.distribution_manager && (
        <>
          <AppDistributionLinks />
          <ContactCenterInbox />
        </>
      )}
      {tab === 'legal' && <LegalDocuments company={company} draft={draft} busy={busy} onPublish={publish} />}
      {tab === 'history' && <ProfileHistory versions={history.data?.items} loading={history.loading} />}
    </div>
  );
}
