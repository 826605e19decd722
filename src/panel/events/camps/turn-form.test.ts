import { expect, test } from 'vitest';
import type { OrganizationDocument } from '../../../core/records';
import { documentOptions } from './turn-form';

test('a document for the staff alone is offered only while a turn requires it', () => {
  const document = (id: string, audience: OrganizationDocument['audience']) => ({
    ...{ id, audience, name: id },
    ...{ version: 1, body: '', required: true },
  });
  const documents = [document('rules', 'all'), document('safety', 'staff'), document('keys', 'staff')];
  expect(documentOptions(documents, new Set(['safety', 'gone']))).toEqual([
    { value: 'rules', label: 'rules · v1', note: false },
    { value: 'safety', label: 'safety · v1', note: 'Rodziny go nie widzą' },
    { value: 'gone', label: 'Dokument niedostępny' },
  ]);
});
