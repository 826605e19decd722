/*
 * Mounts every component that the matching examples files export, one below the other, under a
 * header that changes the language, text size and contrast. The query string only seeds the state;
 * later changes live in the component and are not written back to the address. Size travels down
 * as a CSS variable on the page's wrapper, contrast as a class on the document's root element.
 */
import type { ComponentType } from 'preact';
import { useLayoutEffect, useState } from 'preact/hooks';
import { CheckField, LanguagePicker, Logo, ScreenHeader, SegmentedTabs } from '..';
import { useLanguage } from '../translation';
import '../styles/patterns.css';
import './kit-page.css';

/**
 * Eager, so the modules are already loaded and `chaptersOf` can read their exports during a
 * render, without waiting for a promise.
 */
const files = import.meta.glob<Record<string, ComponentType>>('../../**/*.examples.tsx', { eager: true });

/** Every export of an examples file is a chapter. `/kit?only=dialogs` keeps the files with that word in their path. */
function chaptersOf(word: string) {
  // An empty word is part of every path and so keeps all files. Path and export name together make
  // the key, so two files may both export `Tabs`.
  return Object.entries(files)
    .filter(([path]) => path.includes(word))
    .flatMap(([path, file]) => Object.entries(file).map(([name, Chapter]) => [path + name, Chapter] as const));
}

/** Every piece of the kit in every state. Part of the development build only. */
export function KitPage() {
  useLanguage();
  const asked = new URLSearchParams(location.search);
  // `?size=1.3` starts with the 130% tab chosen. A value without a tab, such as 1.15, is still
  // applied as the scale, but no tab is marked.
  const [scale, setScale] = useState(asked.get('size') ?? '1');
  // Presence alone counts: `?contrast=0` turns it on too.
  const [contrast, setContrast] = useState(asked.has('contrast'));
  const chapters = chaptersOf(asked.get('only') ?? '');
  // The class sits outside this component's own elements, so unmounting would leave it behind
  // without the cleanup. As a layout effect it is set before the browser paints.
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('ov-contrast', contrast);
    return () => document.documentElement.classList.remove('ov-contrast');
  }, [contrast]);
  return (
    <div class="app-shell kit-page" style={{ '--font-scale': scale }}>
      <main>
        <Logo />
        <ScreenHeader
          title="Elementy interfejsu"
          subtitle="Każdy element we wszystkich stanach, w barwach, odstępach i krojach systemu."
          action={
            <div class="kit-line">
              <LanguagePicker compact />
              <SegmentedTabs
                label="Wielkość tekstu"
                value={scale}
                onChange={setScale}
                items={[
                  { key: '1', label: '100%' },
                  { key: '1.3', label: '130%' },
                ]}
              />
              <CheckField instant label="Kontrast" checked={contrast} onValue={setContrast} />
            </div>
          }
        />
        {chapters.map(([key, Chapter]) => (
          <Chapter key={key} />
        ))}
      </main>
    </div>
  );
}
