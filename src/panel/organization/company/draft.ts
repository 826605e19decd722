import { useState } from 'preact/hooks';
import type { CompanyProfile, CompanyText } from './api';

export interface ProfileDraft {
  profile: CompanyProfile;
  /** The person has confirmed the legal review. */
  isReviewed: boolean;
  setReviewed(isReviewed: boolean): void;
  change(values: Partial<CompanyProfile>): void;
  /** A changed text also takes the confirmation back. */
  setText(name: CompanyText, value: string): void;
}

/** The edits of all tabs. Each newly loaded profile starts them afresh. */
export function useProfileDraft(saved: CompanyProfile | undefined): ProfileDraft | undefined {
  const fresh = { saved, edits: {} as Partial<CompanyProfile>, isReviewed: false };
  const [held, hold] = useState(fresh);
  if (!saved) return undefined;
  const { edits, isReviewed } = held.saved === saved ? held : fresh;
  // A browser that fills the form in changes several fields before anything is drawn.
  const update = (values: Partial<CompanyProfile>, reviewed?: boolean) =>
    hold((previous) => {
      const old = previous.saved === saved ? previous : fresh;
      return { saved, edits: { ...old.edits, ...values }, isReviewed: reviewed ?? old.isReviewed };
    });
  return {
    profile: { ...saved, ...edits },
    isReviewed,
    setReviewed: (reviewed) => update({}, reviewed),
    change: (values) => update(values),
    setText: (name, value) => update({ [name]: value }, false),
  };
}
