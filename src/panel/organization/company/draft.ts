import { useState } from 'preact/hooks';
import { useDraft } from '../../../core/hooks';
import type { CompanyProfile, CompanyText } from './api';

type ProfileContent = Omit<CompanyProfile, 'version'>;

const unloaded: CompanyProfile = { version: 0 };
const contentOf = ({ version, ...content }: CompanyProfile): ProfileContent => content;

export type ProfileDraft = ReturnType<typeof useProfileDraft>;

/** The edits of all tabs, and whether the person has confirmed the legal review of the profile as it was loaded. */
export function useProfileDraft(saved = unloaded) {
  const { values: content, source, edit, undo } = useDraft(saved, contentOf);
  const [reviewed, setReviewed] = useState<CompanyProfile>();
  return {
    content,
    source,
    change: edit,
    /** A changed text also takes the confirmation back. */
    setText(name: CompanyText, value: string) {
      edit({ [name]: value });
      setReviewed(undefined);
    },
    undo,
    isReviewed: reviewed === saved,
    setReviewed: (isReviewed: boolean) => setReviewed(isReviewed ? saved : undefined),
  };
}
