/*
 * Joins the routes for templates and checkpoints with one that drafts website copy from a short
 * description. It also seeds the chain company with a long home page put together from the
 * sections of all templates.
 */
import { CHAIN_ID } from '../business/companies'
import type { SandboxArea } from '../core/area'
import { refuse } from '../core/session'
import { page, section } from '../public_site/demo/pageParts'
import { managedCompany, requestBody } from '../public_site/editing'
import { checkpointRoutes, seedCheckpoints } from './checkpointRoutes'
import { templateRoutes } from './templateRoutes'
import { pagesOf } from './templates/design'
import { picturesOf, siteTemplates } from './templates/siteTemplates'
import { draftWebsiteCopy } from './websiteCopy'

const LONG_PAGE_SECTIONS = 40

/** What the site builder needs besides pages and settings: templates, checkpoints and proposed texts. */
export const builder: SandboxArea = {
  seed: seedCheckpoints,

  routes(app, backend) {
    templateRoutes(app, backend)
    checkpointRoutes(app, backend)

    app.post('/api/ai/website-copy', async (context) => {
      const company = managedCompany(context, backend)
      const { prompt } = await requestBody<{ prompt?: string }>(context)
      // A prompt of nothing but spaces counts as missing.
      if (!prompt?.trim()) return refuse(400, 'Describe your business first.')
      return context.json(draftWebsiteCopy(prompt, company.name))
    })
  },

  seedChain(backend) {
    // Takes the first version of each design and gathers its sections in one list. The pageStyle
    // entries are filtered out, so they take up none of the forty places.
    const blocks = siteTemplates
      .flatMap((design) => pagesOf(design, picturesOf(backend), design.versions[0] ?? ''))
      .flatMap(({ content }) => content?.sections ?? [])
      .filter(({ type }) => type !== 'pageStyle')
    // Starts over when the list runs out: with 15 blocks, index 15 takes block 0 again. With no
    // blocks the index is NaN, the lookup gives undefined and a 'cta' section fills the place.
    const sections = Array.from(
      { length: LONG_PAGE_SECTIONS },
      (_, index) => blocks[index % blocks.length] ?? section('cta'),
    )
    const { id, ...home } = page('home', 'Home', sections, { is_homepage: true })
    backend.store.table('site_pages').insert({ ...home, company_id: CHAIN_ID })
  },
}
