/*
 * Loads the safety overview and draws the screen for the role that the server's answer carries.
 * The loaded records feed both the shared header, with its messages and reload button, and the one
 * view picked for the role, which also gets the functions to refresh, follow and clear. A missing
 * overview leaves just a skeleton or an error with a retry; once there is one, a later failure is
 * shown above the view.
 */
import { failureText } from '../../../core/api';
import { useScreenRecords } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { canRead, isOwnerOrAdmin, type SessionUser } from '../../../core/session';
import { entryOf } from '../../../core/tables';
import { ErrorState, Icon, LinkButton, ScreenIntro, ScreenOutcome, Skeleton } from '../../../ui';
import { text, translate } from '../../../ui/translation';
import { loadOverview } from './api';
import type { SafetyModuleRole } from './records';
import { AdminSafetyView, ParentSafetyView, StaffSafetyView } from './views';
import './safety.css';

/**
 * With satisfies, a new SafetyModuleRole without an intro of its own fails to compile, while the
 * entries keep their exact types. Translation waits until the hero is drawn.
 */
const heroes = {
  parent: {
    title: text('Wiesz, kto opiekuje się dzieckiem i kto je odbiera.'),
    lead: text(
      'Opiekunowie, osoby upoważnione do odbioru i zgody na wizerunek w jednym miejscu. Zmiany opiekunów weryfikuje organizator.',
    ),
  },
  admin: {
    title: text('Opiekunowie, odbiory i zgody pod kontrolą.'),
    lead: text('Rozpatruj wnioski o zmianę opiekunów, sprawdzaj rejestr odbiorów i zgody na wizerunek w grupach.'),
  },
  instructor: {
    title: text('Bezpieczne przekazanie dziecka.'),
    lead: text('Potwierdź, kto odbiera uczestnika z Twoich zajęć, i sprawdź, kogo wolno fotografować.'),
  },
} satisfies Record<SafetyModuleRole, unknown>;

/**
 * Instructors are left out on purpose of the lookup below: a role without an entry here gets
 * StaffSafetyView.
 */
const views = { parent: ParentSafetyView, admin: AdminSafetyView };

interface Props {
  user: SessionUser;
  data: BootstrapData;
  onDone: Reload;
}

/** Who looks after a child, who may collect it, and which pictures of it may be taken. The server chooses the view. */
export function FamilySafety({ user, data, onDone }: Props) {
  // The overview belongs to a user in a tenant, and loadOverview takes no argument that tells them
  // apart, so the key has to name both.
  const records = useScreenRecords(loadOverview, { key: `${user.id} ${user.tenant_id}`, onDone });
  const { data: overview, loading, loadFailure } = records;
  const error = failureText(loadFailure, translate('Nie udało się wczytać danych.'));

  // Loading alone is no reason for the skeleton: it would unmount the view on each reload, and
  // whatever was open or typed in it would be lost.
  if (!overview && loading) return <Skeleton shape="page" label={translate('Wczytywanie modułu bezpieczeństwa')} />;
  if (!overview) return <ErrorState text={error} onRetry={records.reload} />;

  const hero = entryOf(heroes, overview.role) ?? heroes.parent;
  const View = entryOf(views, overview.role) ?? StaffSafetyView;
  // The right to invite goes by the session's user, not by overview.role: it takes an owner or
  // admin who may also read the staff.
  return (
    <div class="screen fs-root">
      <ScreenIntro
        eyebrow={translate('BEZPIECZEŃSTWO DZIECKA')}
        title={translate(hero.title)}
        text={translate(hero.lead)}
        aside={<Icon name="ShieldCheck" size={44} className="intro-aside" />}
      />
      <ScreenOutcome
        error={error}
        notice={records.notice}
        busy={loading}
        action={
          <LinkButton disabled={loading} onClick={() => records.reload()}>
            {translate('Odśwież dane')}
          </LinkButton>
        }
      />
      <View
        overview={overview}
        data={data}
        mayInvite={isOwnerOrAdmin(user.role) && canRead(user, 'staff')}
        refresh={records.refresh}
        follow={records.follow}
        clearNotice={records.clear}
      />
    </div>
  );
}
