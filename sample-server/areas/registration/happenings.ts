import { happening } from '../../happening';

type Detail = 'tax_no' | 'regon' | 'street' | 'postal_code' | 'city' | 'phone' | 'industry';

/** Told in the new organization's world. What was not given is "". */
export const organizationRegistered = happening<Record<Detail, string>>();
