/**
 * Builds whole HTML pages as strings. htmlPage escapes its title but inserts the body as it
 * stands, so a caller has to run escapeHtml over each piece of plain text that it puts into the
 * body.
 */
const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

/**
 * Replaces in a single pass, so the ampersands that the entities bring in are not escaped again:
 * "Q&A" becomes "Q&amp;A".
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => ENTITIES[character] ?? character)

/** A plain page for what the sandbox shows by itself: the outbox and the outside pages that it plays. */
export const htmlPage = (title: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<title>${escapeHtml(title)}</title><style>
body{font:16px/1.5 system-ui,sans-serif;margin:0;background:#f4f6fb;color:#172033}
main{max-width:760px;margin:0 auto;padding:24px 16px 64px}
article{background:#fff;border:1px solid #dfe4ef;border-radius:12px;padding:16px 20px;margin:16px 0}
h1{font-size:26px}h2{font-size:18px;margin:0 0 4px}small{color:#56617a}pre{white-space:pre-wrap;font:inherit}
a{color:#1d4ed8;overflow-wrap:anywhere}code{font-size:22px;letter-spacing:.1em}
button,.button{font:600 16px system-ui;padding:10px 18px;border-radius:8px;border:1px solid #1d4ed8;background:#1d4ed8;color:#fff;cursor:pointer;text-decoration:none;display:inline-block}
.quiet{background:#fff;color:#1d4ed8}
</style></head><body><main>${body}</main></body></html>`
