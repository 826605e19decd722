/** A person or a product as a list offers it. */
export interface Named {
  id: string;
  name?: string | null;
}

export interface TariffChoice extends Named {
  active?: boolean;
}

/** The part of a tab's answer that can turn editing off, whatever the role. */
export interface Editable {
  can_edit?: boolean;
}

/** What a change of a stored record carries beside its values. */
export type Versioned<Terms> = Terms & { expected_version: number };
