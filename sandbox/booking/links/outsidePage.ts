import { escapeHtml, htmlPage } from '../../core/html'

/** Plays a page of the payment provider or of a bank: every way in which it can end has a button. */
export function outsidePage(title: string, text: string, buttons: Record<string, string>, message = ''): string {
  const shown = Object.entries(buttons).map(
    ([action, label], index) =>
      `<button name="action" value="${action}"${index ? ' class="quiet"' : ''}>${escapeHtml(label)}</button>`,
  )
  return htmlPage(
    title,
    `<style>form{display:flex;flex-wrap:wrap;gap:10px}.error{color:#b42318;font-weight:600}</style>
<h1>${escapeHtml(title)}</h1><p><small>A stand-in for an outside page. Nothing is charged.</small></p>
${message ? `<p class="error" role="alert">${escapeHtml(message)}</p>` : ''}
<article>${escapeHtml(text)}</article><form method="post">${shown.join('')}</form>`,
  )
}
