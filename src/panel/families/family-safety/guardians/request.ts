/*
 * Holds the wording and the status rules that the guardian request views share.
 */
import type { StatusLook } from '../../../../ui';
import { text } from '../../../../ui/translation';
import type { GuardianRequest, GuardianRequestStatus } from '../records';

/**
 * `satisfies` makes the compiler demand a look for each `GuardianRequestStatus`, so a new status
 * cannot be left without a label here.
 */
export const requestStates = {
  pending: { label: text('Czeka na weryfikację'), tone: 'gold' },
  needs_invite: { label: text('Wymaga zaproszenia'), tone: 'pink' },
  approved: { label: text('Zatwierdzony'), tone: 'green' },
  rejected: { label: text('Odrzucony'), tone: 'pink' },
  cancelled: { label: text('Anulowany'), tone: 'purple' },
} satisfies Record<GuardianRequestStatus, StatusLook>;

/** For whoever asks to remove another guardian, before and after it is sent. */
export const untilDecided = text(
  'Do decyzji ten opiekun nadal może odebrać dziecko. Jeśli to pilne, zadzwoń do organizatora.',
);

/**
 * A request that still needs an invitation counts as open too; approved, rejected and cancelled
 * ones do not.
 */
export const isOpenRequest = ({ status }: GuardianRequest) => status === 'pending' || status === 'needs_invite';
