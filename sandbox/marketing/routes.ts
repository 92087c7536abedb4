import type { Hono } from 'hono'
import { plans } from '@/marketing/home/homeLandingData'
import type { SandboxArea } from '../core/area'
import type { Backend } from '../core/backend'
import { escapeHtml, htmlPage } from '../core/html'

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
  app.get('/og/default.jpg', (context) => context.redirect('/pictures/korvanta.svg?w=1200&h=630'))
}

export const marketing: SandboxArea = { routes }
