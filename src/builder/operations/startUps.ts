import { listIn } from '@/core/http/listIn'
import { isRecord } from '@/core/isRecord'
import type { SiteSettings } from '@/public_site/shared/websiteSettings'
import { websiteContentApi } from '@/website/shared/websiteContentApi'
import type { SiteTemplate } from '@/website/shared/websiteRecords'
import type { StartUp } from '../state/createBuilder'

const BUILT_IN_TEMPLATE = {
  key: 'enterprise-automotive-autocare-nexus-with-enterprise-contact-contact-fix',
  version: '1.2.0',
}

const listTemplates = async () => listIn<SiteTemplate>(await websiteContentApi.listTemplates(), 'templates', 'items')

const usableKey = (template?: SiteTemplate) => template?.key || template?.id || template?.title

/** The template that the site was made from, else the default one, else the first. Nothing is published. */
async function autoProvisionTemplate(companyId: number, { website, template_key }: SiteSettings) {
  const wanted = (isRecord(website) && website.template_key) || template_key
  const templates = await listTemplates()
  const key = usableKey(
    templates.find((template) => wanted && usableKey(template) === wanted) ??
      templates.find(({ is_default }) => is_default) ??
      templates[0],
  )
  if (!key)
    throw new Error(
      templates.length ? 'Template list did not include a usable key' : 'No templates available on server',
    )
  await websiteContentApi.importTemplate({ key }, { companyId })
  return false
}

/**
 * The first template that the back end lists, else the built-in one, with its theme, and published, unless the owner has
 * taken the site off line or platform staff only look at it.
 */
async function importFirstTemplate(
  companyId: number,
  { is_live, branding_published_at }: SiteSettings,
  isSupport: boolean,
) {
  const [first] = await listTemplates().catch(() => [])
  const key = first?.key || BUILT_IN_TEMPLATE.key
  const version = first?.latest || first?.versions?.[0] || BUILT_IN_TEMPLATE.version
  const publish = !isSupport && (is_live !== false || !branding_published_at)
  const options = { clear_existing: false, publish, set_theme_from_template: true }
  const request = { key, template_key: key, version, ...options }
  const answer = await websiteContentApi.importTemplate(request, { companyId })
  return publish && Boolean(answer?.is_live)
}

/** For the builder inside another screen. */
export const hostedStartUp: StartUp = {
  importTemplate: autoProvisionTemplate,
  loadFailure: 'failed',
}

/** For the builder at its own address. */
export const routeStartUp: StartUp = {
  importTemplate: importFirstTemplate,
  importFailure: 'noStarterPages',
  loadFailure: 'setupFailed',
}
