/*
 * Puts articles, questions and answers, and support requests behind one row of tabs. The role
 * decides which tabs there are, and the address decides which is open and whether an article is
 * read instead of the list. A tab change goes through `choose`, which writes the address; the
 * component also remembers the last tab for addresses that name none. The filters of the article
 * list are kept here and passed down.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { useLocation, useSearch } from 'wouter-preact';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { isStaff, type SessionUser, type UserRole } from '../../../core/session';
import { Button, type IconName, ScreenHeader, SegmentedTabs } from '../../../ui';
import { translate } from '../../../ui/translation';
import { WorkspaceBoard } from '../../work';
import { type HelpTab, tabAddress, tabOfAddress } from './address';
import type { HelpPreviewAudience } from './api';
import { HelpArticle } from './articles/HelpArticle';
import { HelpArticleBrowser } from './articles/HelpArticleBrowser';
import { FaqTab } from './faq/FaqTab';
import './help.css';

interface Props {
  user: SessionUser;
  /**
   * Needed, like `onDone`, by the support board alone.
   */
  data: BootstrapData;
  onDone: Reload;
}

/**
 * Three wordings: for parents, for staff, and for the remaining roles.
 */
function subtitleFor(role: UserRole): string {
  if (role === 'parent') {
    return translate('Instrukcje krok po kroku, odpowiedzi organizatora i kontakt, gdy czegoś nie wiesz.');
  }
  return isStaff(role)
    ? translate('Instrukcje dla zespołu, pytania rodziców do włączenia i zgłoszenia w jednym miejscu.')
    : translate('Instrukcje krok po kroku i zgłoszenia do obsługi w jednym miejscu.');
}

function tabsFor(role: UserRole): { key: HelpTab; label: string; icon: IconName }[] {
  const faq = translate(role === 'parent' ? 'Pytania i odpowiedzi' : 'Pytania rodziców');
  // The platform role has no tab for questions, and the other two are there for each role.
  return [
    { key: 'articles', label: translate('Artykuły'), icon: 'BookOpen' },
    ...(role === 'platform' ? [] : [{ key: 'faq', label: faq, icon: 'MessageSquare' } as const]),
    { key: 'tickets', label: translate('Wsparcie'), icon: 'LifeBuoy' },
  ];
}

/** Instructions, the organization's answers to families, and support requests. The address chooses among them. */
export function HelpCentre({ user, data, onDone }: Props) {
  const [, navigate] = useLocation();
  const query = new URLSearchParams(useSearch());
  const slug = query.get('artykul');
  const tabs = tabsFor(user.role);
  // Searched among this role's own tabs, so an address naming a tab that the role lacks gives
  // undefined and the remembered tab is shown.
  const addressed = tabs.find(({ key }) => key === tabOfAddress(query))?.key;
  const [kept, keep] = useState<HelpTab>('articles');
  // Remembers a tab that was reached by a link or the browser's history, not only one that was
  // clicked.
  useLayoutEffect(() => {
    if (addressed) keep(addressed);
  }, [addressed]);
  const tab = addressed ?? kept;

  // Held here, so that they outlast the reading of an article.
  const [audience, setAudience] = useState<HelpPreviewAudience>('self');
  const [text, setText] = useState('');
  const [category, setCategory] = useState('');

  const panel = useRef<HTMLDivElement>(null);
  // Replaces the history entry, so that the Back button leaves the help centre instead of stepping
  // through the tabs.
  const choose = (next: HelpTab) => {
    keep(next);
    navigate(tabAddress(next), { replace: true });
  };
  /** For a button that goes away with what it leaves. */
  const leaveFor = (next: HelpTab) => {
    choose(next);
    scrollTo(0, 0);
    // The pressed button disappears with its view, and the keyboard focus would be lost with it.
    // The panel stays, and its `tabIndex` of -1 lets code focus it; without `preventScroll` the
    // focus could undo the scroll to the top.
    panel.current?.focus({ preventScroll: true });
  };
  const report = () => leaveFor('tickets');

  // The article's key joins slug and audience, so a change of either mounts it anew and nothing
  // from the last one is carried over. The report button is left out on the support tab, where it
  // would lead to the same place.
  return (
    <div class="screen hc-root">
      <ScreenHeader
        title={translate('Centrum pomocy')}
        subtitle={subtitleFor(user.role)}
        action={
          tab !== 'tickets' && (
            <Button type="button" secondary icon="LifeBuoy" className="hc-report" onClick={report}>
              <span>{translate('Zgłoś problem')}</span>
            </Button>
          )
        }
      />
      <SegmentedTabs
        look="page"
        label={translate('Sekcje centrum pomocy')}
        items={tabs}
        value={tab}
        onChange={choose}
      />
      <div
        ref={panel}
        class="screen hc-panel"
        role="tabpanel"
        tabIndex={-1}
        aria-label={tab === 'tickets' ? translate('Zgłoszenia do obsługi') : tabs.find(({ key }) => key === tab)?.label}
      >
        {tab === 'articles' &&
          (slug ? (
            <HelpArticle
              key={`${slug}|${audience}`}
              slug={slug}
              audience={audience}
              onBack={() => leaveFor('articles')}
              onReport={report}
            />
          ) : (
            <HelpArticleBrowser
              {...{ user, audience, setAudience, text, setText, category, setCategory }}
              onReport={report}
            />
          ))}
        {tab === 'faq' && <FaqTab user={user} onReport={report} />}
        {tab === 'tickets' && <WorkspaceBoard kind="support" user={user} data={data} onDone={onDone} />}
      </div>
    </div>
  );
}
