/*
 * Serves the script that other sites load to show a booking button, and gives staff two HTML
 * snippets to paste into a page. The snippet route reads the tenant's colours and slug, and writes
 * the booking address and colours into the script tag's data attributes. The script reads them
 * back from its own tag and turns them into the query of the framed page, so the attribute names
 * must stay the same in both places.
 */
import type { Hono } from 'hono'
import type { EmbedSnippets } from '@/settings/embed/embedSnippets'
import { staffRoutes } from '../business/staffRoutes'
import type { Backend } from '../core/backend'
import { escapeHtml } from '../core/html'
import { settingsOf } from './data'

/** Runs in somebody else's page: puts a button where its tag stands, which opens the booking in a dialog. */
const WIDGET = `(() => {
  const tag = document.currentScript
  const { booking, primary = '#1976d2', text = 'light' } = tag.dataset
  const make = (name, css, properties) => {
    const element = Object.assign(document.createElement(name), properties)
    element.style.cssText = css
    return element
  }

  const address = new URL(booking)
  address.search = new URLSearchParams({ embed: '1', primary, text, mode: 'modal', dialog: '1' })
  const frame = make('iframe', 'flex:1;border:0;padding:0 16px', { title: 'Book an appointment' })
  const close = make('button', 'align-self:end;margin:6px;padding:6px 12px', { type: 'button', textContent: 'Close' })
  const content = make('div', 'display:flex;flex-direction:column;height:100%')
  const dialog = make('dialog', 'width:min(1000px,94vw);height:88vh;padding:0;border:0;border-radius:12px')
  const button = make('button', 'padding:12px 22px;border:0;border-radius:8px;font:600 16px system-ui;color:#fff;cursor:pointer', {
    type: 'button',
    textContent: 'Book Now',
  })
  button.style.backgroundColor = primary
  button.onclick = () => {
    frame.src ||= address.href
    dialog.showModal()
  }
  close.onclick = () => dialog.close()

  content.append(close, frame)
  dialog.append(content)
  const place = () => (document.body.contains(tag) ? tag.before(button, dialog) : document.body.append(button, dialog))
  if (document.body) place()
  else document.addEventListener('DOMContentLoaded', place)
})()`

export function embedRoutes(app: Hono, backend: Backend) {
  // Registered on the app itself and not through staffRoutes, because the pages that load the
  // script have no staff session.
  app.get('/embed/widget.js', (context) => context.body(WIDGET, 200, { 'Content-Type': 'text/javascript' }))

  staffRoutes(app, backend).get('/embed-snippet', ({ company, context }): EmbedSnippets => {
    const { primary_color, text_theme } = settingsOf(backend, company.id).workspace
    // Both values land inside double-quoted attributes, where an unescaped quote would end the
    // attribute early.
    const [primary, text] = [primary_color, text_theme].map(escapeHtml)
    // The request's Origin header names the front end the staff member is using. Without that
    // header the backend's own appOrigin is taken.
    const page = escapeHtml(`${context.req.header('Origin') ?? backend.appOrigin}/${company.slug}/services`)
    return {
      snippet_widget: `<script src="${backend.apiOrigin}/embed/widget.js" data-booking="${page}" data-primary="${primary}" data-text="${text}" async></script>`,
      snippet_iframe: `<iframe src="${page}?embed=1&primary=${primary}&text=${text}" title="Book an appointment" style="width:100%;height:760px;border:0"></iframe>`,
    }
  })
}
