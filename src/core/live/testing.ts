import { vi } from 'vitest';

/** Plays the server of the live stream: one entry for each request, whose stream the test then writes. */
export function playStreamServer() {
  const requests: { at: number; send(event: string, data?: unknown): void; end(): void; signal: AbortSignal }[] = [];
  const server = {
    requests,
    /** What the server answers in place of a stream. */
    refusal: undefined as (() => Response | Promise<Response>) | undefined,
    latest: () => requests[requests.length - 1]!,
  };
  const encoder = new TextEncoder();

  vi.stubGlobal('fetch', async (_path: string, { signal }: { signal: AbortSignal }) => {
    let stream!: ReadableStreamDefaultController<Uint8Array>;
    const body = new ReadableStream<Uint8Array>({
      start(controller) {
        stream = controller;
      },
    });
    signal.addEventListener('abort', () => stream.error(signal.reason));
    requests.push({
      at: Date.now(),
      signal,
      send: (event, data = {}) => stream.enqueue(encoder.encode(`event: ${event}\ndata: ${JSON.stringify(data)}\n\n`)),
      end: () => stream.close(),
    });
    return (
      server.refusal?.() ?? new Response(body, { headers: { 'Content-Type': 'text/event-stream; charset=utf-8' } })
    );
  });
  return server;
}
