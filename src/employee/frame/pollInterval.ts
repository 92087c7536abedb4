/** How often shifts and swaps are asked for again while their page is open. */
export const WORKSPACE_POLL_MS = 60_000
