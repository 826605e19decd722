import { useMemo } from 'preact/hooks';
import { failureText } from '../../../../core/api';
import { useLoad } from '../../../../core/hooks';
import type { BootstrapData } from '../../../../core/records';
import { translate } from '../../../../ui/translation';
import type { Named } from '../records';
import { loadParticipants } from './api';

export interface People {
  /** By name. */
  all: Named[];
  /** Why there are none, where that is a failure; or "". */
  error: string;
}

const { compare } = new Intl.Collator('pl');

/** Whom a discount can be given: the participants of the shared data, or the server's list where those have none. */
export function usePeople({ participants }: BootstrapData): People {
  const shared = participants?.length ? participants : undefined;
  const { data, error } = useLoad(shared ? null : loadParticipants, { key: 'participants' });
  const found = shared ?? data?.items;
  const all = useMemo(() => [...(found ?? [])].sort((a, b) => compare(a.name ?? '', b.name ?? '')), [found]);
  return { all, error: failureText(error, translate('Nie udało się wczytać danych.')) };
}
