/**
 * Chromium remembers a failed `import()` for the life of the page. Its error names the address, which is fetched anew
 * under another query.
 */
export function retryableImport<Module>(
  importModule: () => Promise<Module>,
  importAddress: (address: string) => Promise<Module> = (address) => import(/* @vite-ignore */ address),
): () => Promise<Module> {
  let loading: Promise<Module> | undefined;
  let failedAddress: string | undefined;
  let failures = 0;
  return () => {
    loading ??= (failedAddress ? importAddress(`${failedAddress}?retry=${failures}`) : importModule()).catch(
      (error) => {
        loading = undefined;
        failures++;
        failedAddress ??= /dynamically imported module: ([^\s?]+)/.exec(String(error))?.[1];
        throw error;
      },
    );
    return loading;
  };
}
