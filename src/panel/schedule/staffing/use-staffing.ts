import { useEffect, useState } from 'preact/hooks';
import { useLocation, useSearch } from 'wouter-preact';
import { apiPath, apiRequest, errorText } from '../../../core/api';
import { useLoad, usePreview, useQueryParam, useScreenRecords } from '../../../core/hooks';
import type {
  ClassOccurrence,
  Items,
  StaffingCandidate,
  StaffingData,
  StaffingPreview,
  StaffingRequest,
} from '../../../core/records';
import type { Reload } from '../../../core/screen-props';
import { text, translate } from '../../../ui/translation';
import { type RequestView, staffingStatus } from './staffing';

export type StaffingTab = 'requests' | 'availability';
type Decision = 'accept' | 'decline' | 'cancel';
export type StaffingState = ReturnType<typeof useStaffing>;

interface Approval {
  /** The room after the change; empty while the class keeps its own. */
  room: string;
  reviewed: boolean;
}

const newApproval: Approval = { room: '', reviewed: false };
const tabOf = (path: string): StaffingTab => (path.endsWith('/dyspozycyjnosc') ? 'availability' : 'requests');

/** What the staffing plan shows and does: the requests, the chosen one, and each step towards its substitute. */
export function useStaffing(onDone: Reload) {
  const [path] = useLocation();
  const records = useScreenRecords(() => apiRequest<StaffingData>('/staffing'), {
    key: useSearch(),
    onChange: 'keep',
    onDone,
  });
  const [tab, setTab] = useState(() => tabOf(path));
  const [view, setView] = useState<RequestView>('active');
  /** The request form, on the class that a link named. */
  const [form, setForm] = useState<{ classId?: string }>();

  const [selected, setSelected] = useState('');
  const request = records.data?.items.find(({ id }) => id === selected);
  /** A candidate list and a preview hold for the request exactly as it stood. */
  const standing = request ? `${request.id} ${request.version}` : '';

  const [askedFor, setAskedFor] = useState('');
  const candidates = useLoad<Items<StaffingCandidate>>(
    request?.status === 'open' && askedFor === standing ? apiPath`/staffing/requests/${request.id}/candidates` : null,
  );

  const [approval, setApproval] = useState(newApproval);
  const room = approval.room || request?.occurrence?.room_id || '';
  const change = usePreview<StaffingPreview, unknown>(JSON.stringify([standing, room, approval.reviewed]), {
    prepare: () =>
      apiRequest(apiPath`/staffing/requests/${request?.id ?? ''}/preview`, {
        version: request?.version,
        room_id: room || null,
        qualifications_reviewed: approval.reviewed,
      }),
    apply: ({ id }) => apiRequest(apiPath`/staffing/previews/${id}/apply`, { confirm: true }),
  });

  const [requestParam, setRequestParam] = useQueryParam('request');
  const [classParam, setClassParam] = useQueryParam('occurrence');

  const choose = (id: string) => {
    setSelected(id);
    setAskedFor('');
    setApproval(newApproval);
    records.clearError();
  };
  /** By hand: from then on the address no longer names another request. */
  const select = (id: string) => {
    choose(id);
    if (requestParam) setRequestParam('');
  };

  useEffect(() => setTab(tabOf(path)), [path]);

  useEffect(() => {
    if (!requestParam) return;
    choose(requestParam);
    setView('all');
    setTab('requests');
  }, [requestParam]);

  useEffect(() => {
    if (!classParam || !records.data) return;
    // Somebody may have asked already: a second request for the same class would be refused.
    const known = records.data.items.find(
      ({ status, occurrence }) => staffingStatus(status).active && occurrence?.id === classParam,
    );
    if (known) choose(known.id);
    else setForm({ classId: classParam });
    setTab('requests');
    setClassParam('');
  }, [classParam, records.data]);

  /** The class is missing when it is no longer among those offered. */
  const report = (occurrence: ClassOccurrence | undefined, reason: string) =>
    records.write<StaffingRequest>(
      async () => {
        if (!occurrence) throw new Error(translate('Wybierz zajęcia'));
        const { id, version } = occurrence;
        return apiRequest('/staffing/requests', { occurrence_id: id, expected_version: version, reason });
      },
      {
        notice: text('Prośba zgłoszona. Organizator może zaproponować zastępstwo.'),
        onSaved: ({ id }) => {
          setForm(undefined);
          select(id);
          setTab('requests');
          setView('active');
        },
      },
    );

  const findCandidates = () => {
    if (askedFor === standing) void candidates.reload();
    else setAskedFor(standing);
  };

  const propose = ({ id, version }: StaffingRequest, candidate: StaffingCandidate) =>
    records.write(
      () => apiRequest(apiPath`/staffing/requests/${id}/offer`, { version, instructor_id: candidate.user_id }),
      {
        name: candidate.user_id,
        notice: text('Propozycja wysłana do prowadzącego. Harmonogram pozostaje bez zmian.'),
        onSaved: () => setAskedFor(''),
      },
    );

  const decide = ({ id, version }: StaffingRequest, decision: Decision) =>
    records.write(() => apiRequest(apiPath`/staffing/requests/${id}/decision`, { version, decision }), {
      name: decision,
      notice: text(
        {
          accept: 'Przyjęto propozycję. Zmiana czeka jeszcze na zatwierdzenie administracji.',
          decline: 'Propozycja odrzucona. Organizator może wskazać inną osobę.',
          cancel: 'Prośba anulowana.',
        }[decision],
      ),
      onSaved: () => setAskedFor(''),
    });

  const approve = async () => {
    if (!(await change.apply())) return;
    change.back();
    await records.refresh(text('Zmiana zatwierdzona. Kalendarz i powiadomienia zostały zaktualizowane.'));
  };

  const stepError = candidates.error ?? change.error;
  return {
    records,
    busy: !!records.busy || candidates.loading || !!change.busy,
    error: records.error || (stepError === undefined ? '' : errorText(stepError)),
    tab,
    setTab,
    view,
    setView,

    form,
    openForm: () => {
      records.clearError();
      setForm({});
    },
    closeForm: () => setForm(undefined),
    report,

    request,
    select,
    decide,
    candidates,
    findCandidates,
    propose,

    approval: { ...approval, room },
    setApproval,
    change,
    approve,
  };
}
