import { errorCode, fieldErrors } from '../../../core/api';
import { fillIn } from '../../../core/fill-in';
import { entryOf } from '../../../core/tables';
import { type Language, text } from '../../../ui/translation';
import { signupFlags, type Ticks } from '../legal/consents';
import type { OrganizationRegistrationRequest, RegistrationTexts, Taxpayer } from './api';

export interface RegistrationForm extends RegistrationTexts {
  password2?: string;
  industry?: string;
  participants: number;
  /** What look-ups in the VAT register have written into the fields. */
  filled?: RegistrationTexts;
}

export const registrationSteps = [text('Organizacja'), text('Adres'), text('Konto właściciela'), text('Zgody')];

const nipWeights = [6, 5, 7, 2, 3, 4, 5, 6, 7];

export function isValidNip(typed: string): boolean {
  const nip = typed.replace(/[\s-]/g, '');
  if (!/^\d{10}$/.test(nip) || /^(\d)\1+$/.test(nip)) return false;
  const sum = nipWeights.reduce((total, weight, place) => total + weight * Number(nip[place]), 0);
  return sum % 11 === Number(nip[9]);
}

type Check = [holds: (form: RegistrationForm) => unknown, message: string];

/** By step; the consents of the last one are no fields. */
const checks: Check[][] = [
  [
    [({ organization }) => organization?.trim(), text('Podaj nazwę organizacji')],
    [({ tax_no }) => !tax_no || isValidNip(tax_no), text('NIP ma nieprawidłową sumę kontrolną')],
    [({ regon }) => !regon || /^(\d{9}|\d{14})$/.test(regon), text('REGON: 9 lub 14 cyfr')],
  ],
  [[({ postal_code }) => !postal_code || /^\d\d-\d{3}$/.test(postal_code), text('Kod pocztowy w formacie 00-000')]],
  [
    [({ name }) => name?.trim(), text('Podaj imię i nazwisko')],
    [({ email = '' }) => /^\S+@\S+\.\S+$/.test(email), text('Podaj poprawny e-mail')],
    [({ password = '' }) => password.length >= 12, text('Hasło musi mieć co najmniej 12 znaków')],
    [({ password, password2 }) => password === password2, text('Hasła nie są takie same')],
  ],
];

/** The first thing to mend in a step, in Polish; or "". */
export function stepProblem(step: number, form: RegistrationForm): string {
  return checks[step]?.find(([holds]) => !holds(form))?.[1] ?? '';
}

/** Takes over what the register says. Its address also replaces a typed one, unless that was made of the register's. */
export function withTaxpayer(form: RegistrationForm, taxpayer: Taxpayer): RegistrationForm {
  const brought = {
    organization: taxpayer.name || undefined,
    regon: taxpayer.regon || undefined,
    street: taxpayer.street || undefined,
    postal_code: taxpayer.postal_code || undefined,
    city: taxpayer.city || undefined,
  };
  const filled = { ...form.filled };
  for (const field of ['street', 'postal_code', 'city'] as const) if (brought[field]) filled[field] ||= form[field];
  const next = fillIn<RegistrationTexts>({ form, filled }, brought);
  return { ...form, ...next.form, filled: next.filled };
}

export const hasPhone = ({ phone }: RegistrationForm) => !!phone?.trim();

export function registrationRequest(
  form: RegistrationForm,
  ticks: Ticks,
  locale: Language,
): OrganizationRegistrationRequest {
  const { password2, filled, industry = '', ...typed } = form;
  return {
    ...typed,
    industry,
    ...signupFlags(ticks, 'org_terms_dpa'),
    // The box keeps its tick while it is hidden.
    marketing_phone: hasPhone(form) && !!ticks.marketing_phone,
    locale,
  };
}

const stepOfField: Readonly<Record<string, number>> = {
  organization: 0,
  tax_no: 0,
  regon: 0,
  name: 2,
  email: 2,
  password: 2,
};

/** The step in which a refused registration is mended. */
export function refusedStep(refusal: unknown): number {
  const [field = ''] = Object.keys(fieldErrors(refusal));
  return entryOf(stepOfField, field) ?? (errorCode(refusal) === 'ACCOUNT_EXISTS' ? 2 : 3);
}
