/*
 * Draws the shortcuts beside the tabs. The attendance entry is there for everyone, while the
 * others depend on the rights in `can`, so a user is not offered pages they may not read.
 */
import { Link } from 'wouter-preact';
import { Icon, type IconName, PanelSectionTitle } from '../../../ui';
import { translate } from '../../../ui/translation';
import { attendanceLink } from './day-plan';
import type { DayPlanProps } from './day-plan-props';

/**
 * The link and the text of the attendance entry come from different parts of the plan. With
 * unmarked classes at 9:00 and 10:00 and the later one running, the link opens the 10:00 list,
 * because a live class wins the focus, while the text counts 2. Without a focus the link goes to
 * the attendance page with no class chosen.
 */
export function QuickActions({ plan: { focus, toComplete }, can }: DayPlanProps) {
  return (
    <aside class="dp-quick" aria-label={translate('Szybkie akcje')}>
      <PanelSectionTitle title={translate('Szybkie akcje')} />
      <div class="card rows">
        <Action
          icon="ClipboardCheck"
          title={translate('Lista obecności')}
          href={focus ? attendanceLink(focus.id) : '/panel/obecnosci'}
        >
          {toComplete.length ? translate('Do uzupełnienia: {0}', toComplete.length) : translate('Sprawdź obecność')}
        </Action>
        {can.messages && (
          <Action icon="MessageCircle" title={translate('Wiadomości')} href="/panel/wiadomosci">
            {translate('Rodzice i zespół')}
          </Action>
        )}
        {can.materials && (
          <>
            <Action icon="NotebookPen" title={translate('Konspekty')} href="/panel/materialy">
              {translate('Plany zajęć')}
            </Action>
            <Action icon="Dumbbell" title={translate('Biblioteka ćwiczeń')} href="/panel/cwiczenia">
              {translate('Gotowe ćwiczenia z rysunkami')}
            </Action>
          </>
        )}
        {can.schedule && (
          <Action icon="CalendarDays" title={translate('Kalendarz')} href="/panel/kalendarz">
            {translate('Twój grafik')}
          </Action>
        )}
      </div>
    </aside>
  );
}

/**
 * The whole row is one link. `children` is typed as a string because it is the small caption under
 * the title, not a place for further controls.
 */
function Action({ icon, title, href, children }: { icon: IconName; title: string; href: string; children: string }) {
  return (
    <Link class="row" href={href}>
      <Icon name={icon} size={20} />
      <span class="grow">
        <b>{title}</b>
        <small>{children}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </Link>
  );
}
