/*
 * Gives the types and states of equipment their Polish names and colours.
 */
import type { StatusLook } from '../../../ui';
import { text } from '../../../ui/translation';
import type { EquipmentState, EquipmentType } from './api';

/**
 * `satisfies` makes a type added to `EquipmentType` fail to compile until it is named here.
 */
export const equipmentTypes = {
  equipment: text('Sprzęt'),
  instrument: text('Instrument'),
  vehicle: text('Pojazd'),
  lane: text('Tor'),
  computer: text('Stanowisko komputerowe'),
  prop: text('Rekwizyt'),
  room: text('Przestrzeń'),
} satisfies Record<EquipmentType, string>;

/**
 * `label` and `choice` differ only for maintenance, where the choice also mentions a breakdown.
 */
export const equipmentStates = {
  available: { label: text('Dostępny'), choice: text('Dostępny'), tone: 'green' },
  maintenance: { label: text('Serwis'), choice: text('Serwis / awaria'), tone: 'amber' },
  retired: { label: text('Wycofany'), choice: text('Wycofany'), tone: 'amber' },
} satisfies Record<EquipmentState, StatusLook & { choice: string }>;

export const mostPieces = 10_000;
