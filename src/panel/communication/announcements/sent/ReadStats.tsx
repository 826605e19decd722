/*
 * Shows how many recipients have read an announcement, as a sentence, a percentage and a bar, then
 * split by role in the fixed order of recipientRoles.
 */
import { ProgressBar } from '../../../../ui';
import { translate } from '../../../../ui/translation';
import type { Announcement } from '../announcement';
import { readSentence, readShare, recipientRoleLabel, recipientRoles } from './sent';

export function ReadStats({ stats }: { stats: NonNullable<Announcement['stats']> }) {
  const sentence = readSentence(stats);
  return (
    <section class="an-stats num" aria-label={translate('Statystyki odczytu')}>
      <p>
        <b>{sentence}</b>
        <span>{readShare(stats)}%</span>
      </p>
      <ProgressBar tone="green" label={sentence} value={stats.read ?? 0} max={stats.total ?? 0} />
      <ul class="meta footnote">
        {recipientRoles.map((role) => {
          // A role that is missing or has a total of 0 gets no entry. With a total of 4 and no
          // `read`, it shows 0/4.
          const { read, total } = stats.by_role?.[role] ?? {};
          return !!total && <li key={role}>{`${recipientRoleLabel(role)}: ${read ?? 0}/${total}`}</li>;
        })}
      </ul>
    </section>
  );
}
