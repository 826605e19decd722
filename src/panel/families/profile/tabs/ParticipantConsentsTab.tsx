/*
 * Shows the consents to the use of a participant's image, followed by the documents with their
 * acceptance. The tab itself changes nothing: it works out whether the viewer may edit the
 * consents and, if so, hands the card a path to the page for that. The card takes a missing path
 * as a sign to leave out the link.
 */
import { withQuery } from '../../../../core/api';
import { joinFacts } from '../../../../core/facts';
import { useEnabledModules } from '../../../../core/modules';
import { Card, Icon, Notice, Pill, Row } from '../../../../ui';
import { text, translate } from '../../../../ui/translation';
import type { MediaConsent } from '../../family-safety';
import { AcceptancePill } from '../AcceptancePill';
import { formatShortDate } from '../format';
import type { ParticipantHistory } from '../history';
import { documentFacts } from './documents';
import { ProfileRows } from './ProfileRows';

/**
 * The constant assertion keeps each flag a literal type, so it can index the consents directly.
 * The labels are translated when a row is drawn. The order here is the order on screen.
 */
const consentKinds = [
  ['photos_internal', text('Zdjęcia do użytku wewnętrznego')],
  ['photos_public', text('Publikacja zdjęć')],
  ['video_recording', text('Nagrania wideo')],
  ['name_with_photo', text('Imię i nazwisko przy zdjęciu')],
] as const;

/**
 * Absent documents hide their card, while an empty list keeps it and says that none were provided.
 * Absent consents become an empty object, so that the card still appears with its warning.
 */
export function ParticipantConsentsTab({ history }: { history: ParticipantHistory }) {
  const { participant, viewer, consents, documents } = history;
  // Both conditions must hold: the module is on and the viewer is a parent. As long as the set of
  // modules is undefined, no link is offered.
  const mayChange = useEnabledModules().enabled?.has('pickup') && viewer.role === 'parent';
  return (
    <>
      <ImageConsents
        consents={consents ?? {}}
        path={mayChange ? withQuery('/panel/bezpieczenstwo-rodziny', { zgody: participant.id }) : undefined}
      />
      {documents && (
        <Card title={translate('Dokumenty i akceptacje')}>
          <ProfileRows empty={{ icon: 'FileText', text: translate('Organizator nie udostępnił dokumentów.') }}>
            {documents.map((document) => (
              <Row
                key={document.id}
                lead={<Icon name={document.current_accepted ? 'BadgeCheck' : 'FileText'} />}
                title={document.name}
                detail={documentFacts(document)}
                end={<AcceptancePill document={document} />}
              />
            ))}
          </ProfileRows>
        </Card>
      )}
    </>
  );
}

/** `path`: where a guardian changes them. */
function ImageConsents({ consents, path }: { consents: Partial<MediaConsent>; path?: string }) {
  // Each field may be missing. Without a recorded decision the amber notice is shown, and without
  // a change date the footnote is left out, together with the name of who made the change.
  const { recorded, updated_at, updated_by_name } = consents;
  return (
    <Card title={translate('Zgody na wizerunek')} link={path ? { label: translate('Zmień zgody'), path } : undefined}>
      {!recorded && (
        <div class="pp-before-rows">
          <Notice tone="amber" icon="CircleAlert">
            {translate(
              'Opiekunowie nie zapisali jeszcze decyzji. Do tego czasu nie publikuj zdjęć ani nagrań uczestnika.',
            )}
          </Notice>
        </div>
      )}
      <ul class="rows">
        {consentKinds.map(([flag, label]) => {
          // A missing flag is drawn like a refusal, so consent is shown only where it was actually
          // given.
          const given = consents[flag];
          return (
            <Row
              key={flag}
              lead={<Icon name={given ? 'CircleCheck' : 'CircleX'} className={given ? 'pp-given' : undefined} />}
              title={translate(label)}
              end={<Pill tone={given ? 'green' : 'muted'}>{translate(given ? 'Zgoda' : 'Brak zgody')}</Pill>}
            />
          );
        })}
      </ul>
      {updated_at && (
        <p class="pp-after-rows footnote">
          {joinFacts(translate('Ostatnia zmiana: {0}', formatShortDate(updated_at)), updated_by_name)}
        </p>
      )}
    </Card>
  );
}
