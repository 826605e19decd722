import { type ComponentType, hydrate, render } from 'preact';
import { useEffect, useLayoutEffect, useRef, useState } from 'preact/hooks';
import { CodeFailure } from '../ui';
import { getLanguage } from '../ui/translation';

const preloads: (() => Promise<unknown>)[] = [];

/** Fetches the section of every slot, so that a page drawn ahead is whole. */
export async function preloadSlots(): Promise<void> {
  await Promise.all(preloads.map((preload) => preload()));
}

/**
 * The place of a section whose code is fetched on demand. Until it has come the place keeps what it has: nothing, or on a
 * page drawn ahead the section's markup. The section then takes that markup over as a root of its own, because within
 * the page's tree it would be drawn a second time. Where it cannot be fetched, an empty place says so.
 */
export function slot<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;
  const preload = async () => (loaded ??= await load());
  preloads.push(preload);

  function LateSection(props: Props) {
    const place = useRef<HTMLDivElement>(null);
    const isTakenOver = useRef(false);
    /** Null when it cannot be fetched. */
    const [Section, setSection] = useState<ComponentType<Props> | null>();
    const [isMissing, setMissing] = useState(false);

    useEffect(() => {
      const root = place.current!;
      preload().then(
        (section) => setSection(() => section),
        () => {
          setMissing(!root.firstElementChild);
          setSection(null);
        },
      );
      return () => render(null, root);
    }, []);

    useLayoutEffect(() => {
      if (!Section) return;
      // Taking over leaves attributes as they are, and those were written in Polish.
      const draw = isTakenOver.current || getLanguage() !== 'pl' ? render : hydrate;
      draw(<Section {...props} />, place.current!);
      isTakenOver.current = true;
    });

    if (isMissing) {
      return (
        <div key="missing" class="mk-missing">
          <CodeFailure />
        </div>
      );
    }
    // In a page drawn ahead the attributes stay as they are, and its markup needs no room kept.
    const className = Section === undefined ? 'mk-slot is-coming' : 'mk-slot';
    return <div ref={place} class={className} dangerouslySetInnerHTML={{ __html: '' }} />;
  }

  return function Slot(props) {
    const [Section] = useState(() => loaded);
    if (!Section) return <LateSection {...props} />;
    return (
      <div class="mk-slot">
        <Section {...props} />
      </div>
    );
  };
}
