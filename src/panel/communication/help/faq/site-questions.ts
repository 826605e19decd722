/*
 * Gives the questions for the public site, or for its preview from the signed-in FAQ.
 */
import { loadFaq, loadPublicFaq, type PublicFaqItem } from '../api';

export async function loadSiteQuestions(slug: string, preview: boolean): Promise<PublicFaqItem[]> {
  if (preview) return ((await loadFaq()).items ?? []).filter(({ publish_on_site }) => publish_on_site);
  const { section_enabled, items } = await loadPublicFaq(slug);
  // Only an explicit false hides the section.
  return section_enabled === false ? [] : (items ?? []);
}
