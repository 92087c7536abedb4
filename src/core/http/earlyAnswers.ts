declare global {
  interface Window {
    /** Answers to the reads that the shell page has started, by their full address. */
    earlyAnswers?: Map<string, Promise<Response>>
  }
}

/** The answer to a read that is under way already. Each is handed out once. */
export function takeEarlyAnswer(address: string): Promise<Response> | undefined {
  const answer = globalThis.window?.earlyAnswers?.get(address)
  if (answer) window.earlyAnswers?.delete(address)
  return answer
}
