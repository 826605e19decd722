import type { StatusLook } from '../../../../ui';
import { text } from '../../../../ui/translation';
import type { GuardianRequest, GuardianRequestStatus } from '../records';

export const requestStates = {
  pending: { label: text('Czeka na weryfikację'), tone: 'gold' },
  needs_invite: { label: text('Wymaga zaproszenia'), tone: 'pink' },
  approved: { label: text('Zatwierdzony'), tone: 'green' },
  rejected: { label: text('Odrzucony'), tone: 'pink' },
  cancelled: { label: text('Anulowany'), tone: 'purple' },
} satisfies Record<GuardianRequestStatus, StatusLook>;

export const isOpenRequest = ({ status }: GuardianRequest) => status === 'pending' || status === 'needs_invite';
