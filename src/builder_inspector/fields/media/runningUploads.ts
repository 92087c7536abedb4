const running = new Set<Promise<unknown>>()

/** Runs an upload that saves wait for, until what it has brought stands in the draft. */
export function uploading<Result>(upload: () => Promise<Result>): Promise<Result> {
  const started = upload()
  running.add(started)
  const end = () => void running.delete(started)
  started.then(end, end)
  return started
}

export const isAnythingUploading = () => running.size > 0

export const uploadsEnded = () => Promise.allSettled(running)
