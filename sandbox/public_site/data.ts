/*
 * Fills the sandbox with three sites: two with settings and pages, one left bare. Each goes
 * through the same steps of saving, adding pages and publishing.
 */
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { BLANK_ID, NIGHTJAR_ID, SUNRISE_ID } from '../business/companies'
import type { Backend } from '../core/backend'
import { nightjarCompany, nightjarPages, nightjarSettings } from './demo/nightjarSite'
import type { DemoPage, Picture } from './demo/pageParts'
import { sectionGallery } from './demo/sectionGallery'
import { sunrisePages, sunriseSettings } from './demo/sunriseSite'
import { siteKeeper } from './sites'

export function seedSites(backend: Backend) {
  const { store, apiOrigin, now } = backend
  // Turns a picture's name into a full address on the API's origin.
  const picture: Picture = (name) => `${apiOrigin}/pictures/${name}.svg`
  const keeper = siteKeeper(backend)

  // Publishing comes last, when settings and pages are stored. The demo pages' own ids are dropped
  // before the insert.
  const open = (company_id: number, settings: SiteSettings, pages: DemoPage[]) => {
    keeper.saveSettings(company_id, settings)
    for (const { id, ...page } of pages) store.table('site_pages').insert({ ...page, company_id })
    keeper.publish(company_id)
  }
  open(SUNRISE_ID, sunriseSettings(picture), [...sunrisePages(picture, now()), sectionGallery(picture, now())])
  // The company is inserted while the arguments are evaluated, so it exists before its site is
  // opened.
  open(
    store.table('companies').insert({ ...nightjarCompany, id: NIGHTJAR_ID }).id,
    nightjarSettings(picture),
    nightjarPages(picture),
  )
  open(BLANK_ID, {}, [])
}
