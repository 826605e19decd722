import { useEffect, useRef } from 'preact/hooks';
import { useLatest, useLoad, useUnderWay } from '../../../core/hooks';
import type { BootstrapData } from '../../../core/records';
import { loadFavorites, loadSeats, saveFavorite } from './api';
import type { Standing } from './offer';

const unknown: Standing = { favorites: [] };

async function loadStanding(): Promise<Standing> {
  const [favorites, seats] = await Promise.all([loadFavorites(), loadSeats()]);
  return {
    favorites: favorites.items ?? [],
    seats: new Map(seats.items?.map(({ id, available }) => [id, available])),
  };
}

/** The family's favourites and the groups' free seats, loaded again with every new shared data set. */
export function useStanding(data: BootstrapData) {
  const records = useLoad(loadStanding, { key: 'discovery' });
  const { data: standing = unknown, loading, error, reload, follow, replace } = records;
  const [isFollowing, untilLoaded] = useUnderWay();
  const isUnsettled = useLatest(loading || isFollowing || error !== undefined);
  const loadedFor = useRef(data);
  useEffect(() => {
    if (loadedFor.current !== data) void untilLoaded(follow);
    loadedFor.current = data;
  }, [data, follow]);

  const toggleFavorite = async (id: string) => {
    const { saved } = await saveFavorite(id, !standing.favorites.includes(id));
    // The answer outdates a load under way and hides a failed one, but the seats are still wanted.
    const loadAgain = isUnsettled.current;
    replace((old = unknown) => {
      const others = old.favorites.filter((other) => other !== id);
      return { ...old, favorites: saved ? [...others, id] : others };
    });
    if (loadAgain) void reload();
  };

  return { standing, error, reload, toggleFavorite };
}
