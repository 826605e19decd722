import { Link } from 'wouter-preact';
import { Icon, type IconName, PanelSectionTitle } from '../../../ui';
import { translate } from '../../../ui/translation';
import { attendanceLink } from './day-plan';
import type { DayPlanProps } from './day-plan-props';

export function QuickActions({ plan: { focus, toComplete }, can }: DayPlanProps) {
  return (
    <aside class="dp-quick" aria-label={translate('Szybkie akcje')}>
      <PanelSectionTitle title={translate('Szybkie akcje')} />
      <div class="card rows">
        <Action
          icon="ClipboardCheck"
          title={translate('Lista obecności')}
          text={
            toComplete.length ? translate('Do uzupełnienia: {0}', toComplete.length) : translate('Sprawdź obecność')
          }
          href={focus ? attendanceLink(focus.id) : '/panel/obecnosci'}
        />
        {can.messages && (
          <Action
            icon="MessageCircle"
            title={translate('Wiadomości')}
            text={translate('Rodzice i zespół')}
            href="/panel/wiadomosci"
          />
        )}
        {can.materials && (
          <>
            <Action
              icon="NotebookPen"
              title={translate('Konspekty')}
              text={translate('Plany zajęć')}
              href="/panel/materialy"
            />
            <Action
              icon="Dumbbell"
              title={translate('Biblioteka ćwiczeń')}
              text={translate('Gotowe ćwiczenia z rysunkami')}
              href="/panel/cwiczenia"
            />
          </>
        )}
        {can.schedule && (
          <Action
            icon="CalendarDays"
            title={translate('Kalendarz')}
            text={translate('Twój grafik')}
            href="/panel/kalendarz"
          />
        )}
      </div>
    </aside>
  );
}

function Action({ icon, title, text, href }: { icon: IconName; title: string; text: string; href: string }) {
  return (
    <Link class="row" href={href}>
      <Icon name={icon} size={20} />
      <span class="grow">
        <b>{title}</b>
        <small>{text}</small>
      </span>
      <Icon name="ChevronRight" size={18} />
    </Link>
  );
}
