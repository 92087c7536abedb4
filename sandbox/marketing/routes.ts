import type { Hono } from 'hono'
import { plans } from '@/marketing/home/homeLandingData'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { escapeHtml, htmlPage } from '../core/html'
import { seedDemoAccount } from './demoAccount'
import { statusFeed } from './statusFeed'

const planArticles = plans.map(
  ({ name, price, desc, features }) =>
    `<article><h2>${escapeHtml(`${name}: ${price}${price === 'Custom' ? '' : '/mo'}`)}</h2><p>${escapeHtml(desc)}</p><ul>${features.map((feature) => `<li>${escapeHtml(feature)}</li>`).join('')}</ul></article>`,
)

/** Plays the marketing site's own origin, whose pages are those of the application. */
function routes(app: Hono, backend: Backend) {
  // The application's own pricing page leads here, so this one must not lead back.
  app.get('/en/pricing', (context) =>
    context.html(
      htmlPage(
        'Pricing | Korvanta',
        `<h1>Pricing</h1>${planArticles.join('')}<a class="button" href="${escapeHtml(backend.appOrigin)}/register">Start Free Trial</a>`,
      ),
    ),
  )
  app.get('/en/*', (context) => {
    const { pathname, search } = new URL(context.req.url)
    return context.redirect(backend.appOrigin + (pathname.slice('/en'.length) || '/') + search)
  })
  // Sharing pictures and documents ship with the application.
  app.on('GET', ['/og/*', '/images/*', '/resources/*'], (context) =>
    context.redirect(backend.appOrigin + context.req.path),
  )
  app.get('/rss', (context) => context.body(statusFeed(backend.appOrigin), 200, { 'Content-Type': 'text/xml' }))
}

export const marketing: SandboxArea = { seed: seedDemoAccount, routes }
