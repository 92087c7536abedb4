/*
 * Serves the public reads of a tenant's site, along with two public posts: a meeting with an
 * artist and the contact form. Reads that pages repeat pass through `readOnce`, under keys built
 * from kind, site and details; the rest go straight to the server. Shell, page and bootstrap reads
 * also carry the site's stored version in key and query, and a shell's answer can update that
 * version, which moves all three kinds to new keys. Reads by host take no slug and are not cached
 * here.
 */
import { buildSettings } from '../../settings'
import { type ApiRequestOptions, apiBaseUrl, apiClient, noCompanyHeaderConfig, publicHostConfig } from '../apiClient'
import { bodyOf, pathSegment } from '../requestParts'
import { forgetPublicSite, normalizeSlug, publicSiteVersion, readOnce, setPublicSiteVersion } from './publicSiteCache'

type Id = string | number

export interface ContactFields {
  name?: string
  email?: string
  message?: string
}
interface ContactAnswer {
  ok?: boolean
  error?: string
}

interface PublishTimes {
  branding_published_at?: string | null
  published_at?: string | null
  settings?: PublishTimes | null
}

const withoutSession = noCompanyHeaderConfig({ noAuth: true })

const get = <T>(path: string, options: ApiRequestOptions = noCompanyHeaderConfig()) =>
  bodyOf(apiClient.get<T>(path, options))
/**
 * `publicHostConfig()` is called anew for each request, and its members win over those of
 * `withoutSession` where names coincide.
 */
const getByHost = <T>(path: string) => get<T>(path, { ...withoutSession, ...publicHostConfig() })

/**
 * A slug such as `a/b` or `a?b` is refused outright, since it would otherwise stand for more than
 * one part of the address. The callers are `async`, so the error reaches users of the API as a
 * rejection.
 */
function siteSegment(slug: unknown): string {
  if (/[/?#]/.test(String(slug))) throw new Error(`"${slug}" is not the address of a site.`)
  return pathSegment(slug)
}

interface VersionedRead<T> {
  path: string
  details?: string[]
  query?: Record<string, string>
  /**
   * Runs only when a request was really answered, not on a cache hit. `askedFor` is the version
   * that was stored when the read began.
   */
  learn?: (answer: T, askedFor?: string) => void
}

/** A read that is asked for again as soon as the site has been published anew. */
async function getVersioned<T>(slug: string, kind: string, { path, details = [], query, learn }: VersionedRead<T>) {
  const site = siteSegment(normalizeSlug(slug))
  const v = publicSiteVersion(slug)
  // The site must stay second, because `forgetPublicSite` finds a site's entries by that part. A
  // bootstrap read may give `bootstrap:acme:services:v=june`; a new version makes a new key, so
  // the older answer is no longer found.
  const key = [kind, site, ...details, ...(v ? [`v=${v}`] : [])].join(':')
  return readOnce(key, async () => {
    const answer = await get<T>(`/api/public/${site}/${path}`, noCompanyHeaderConfig({ params: { ...query, v } }))
    // Awaited as part of the cached promise, so the version is stored before any waiting caller
    // continues.
    learn?.(answer, v)
    return answer
  })
}

/**
 * No version is part of these keys, so an answer serves until it expires or the site is forgotten.
 * `tail` is not in the key either: each tail needs a `kind` of its own, or two paths would share
 * one answer.
 */
async function getOfService<T>(slug: string, kind: string, serviceId: Id, departmentId?: Id | null, tail = '') {
  const site = siteSegment(normalizeSlug(slug))
  const service = pathSegment(String(serviceId).trim())
  // Turned into text before it is tested, so department 0 becomes '0' and counts as a department,
  // while null and blanks count as none.
  const department = String(departmentId ?? '').trim()
  return readOnce([kind, site, service, department || 'all'].join(':'), () =>
    get<T>(`/public/${site}/service/${service}${tail}`, {
      ...withoutSession,
      params: department ? { department_id: departmentId } : {},
    }),
  )
}

/** A provider is named by id or by a public token, and each has its own path. */
function byIdOrToken(idOrToken: Id, idPath: string, tokenPath: string): string {
  const text = String(idOrToken).trim()
  // Digits alone mean an id: '42' gives `artists/42`, while 'a42' gives `artists/by-token/a42`.
  return /^\d+$/.test(text) ? `${idPath}/${text}` : `${tokenPath}/${pathSegment(text)}`
}

/**
 * Lets an `http:` and an `https:` address of the same host compare as equal.
 */
const withoutScheme = (url: string) => url.replace(/^https?:/, '')

/** On a developer's machine the contact form goes through the server of the pages, which hands it on. */
function contactBase(): ApiRequestOptions {
  // `host` includes the port, so `localhost:3000` matches and `localhost:5173` does not; a
  // `.local` name matches only without a port.
  const onDevelopmentServer = /(localhost:3\d{3}|\.local)$/.test(window.location.host)
  const localApi = withoutScheme(apiBaseUrl).startsWith(withoutScheme(buildSettings.developmentApiOrigin))
  return onDevelopmentServer && localApi ? { baseURL: '' } : {}
}

/**
 * The first time that is set wins: branding before general, and the site's own fields before those
 * nested in `settings`.
 */
function publishTime({ settings, ...site }: PublishTimes): string | null | undefined {
  return site.branding_published_at || site.published_at || settings?.branding_published_at || settings?.published_at
}

/** What anyone may read of a tenant's site, by its slug or by the custom domain that the page is on. */
export const publicSiteApi = {
  setVersion: setPublicSiteVersion,
  invalidate: forgetPublicSite,

  getBySlug: async <T = unknown>(slug: string) => get<T>(`/api/public/${siteSegment(normalizeSlug(slug))}/website`),
  getByHost: <T = unknown>() => getByHost<T>('/public/website'),

  getWebsiteShell: <T = unknown>(slug: string) =>
    getVersioned<T>(slug, 'shell', {
      path: 'website-shell',
      // `askedFor` is compared with what is stored now, so an answer to an outdated question
      // changes nothing. A null shell is read as one without a publish time.
      learn(shell, askedFor) {
        const published = publishTime((shell ?? {}) as PublishTimes)
        // A version stored while this answer was on its way is the newer one.
        if (published && publicSiteVersion(slug) === askedFor) setPublicSiteVersion(slug, published)
      },
    }),
  getWebsiteShellByHost: <T = unknown>() => getByHost<T>('/public/website-shell'),

  async getPage<T = unknown>(slug: string, pageSlug: string) {
    // The normalized page goes into both path and key, so 'Home ' and 'home' share one answer.
    const page = pathSegment(normalizeSlug(pageSlug))
    return getVersioned<T>(slug, 'page', { path: `page/${page}`, details: [page] })
  },
  getPageByHost: async <T = unknown>(pageSlug: string) =>
    getByHost<T>(`/public/page/${pathSegment(normalizeSlug(pageSlug))}`),

  getBootstrap<T = unknown>(slug: string, include = 'services,departments,packages,website_shell') {
    // Case and outer blanks are evened out, but not the order: 'a,b' and 'b,a' are cached
    // separately.
    const parts = normalizeSlug(include)
    return getVersioned<T>(slug, 'bootstrap', { path: 'bootstrap', details: [parts], query: { include: parts } })
  },

  getService: <T = unknown>(slug: string, serviceId: Id, departmentId?: Id | null) =>
    getOfService<T>(slug, 'service', serviceId, departmentId),
  getServiceEmployees: <T = unknown>(slug: string, serviceId: Id, departmentId?: Id | null) =>
    getOfService<T>(slug, 'service_employees', serviceId, departmentId, '/employees'),

  async getChatbotConfig<T = unknown>(slug: string): Promise<T | null> {
    if (!normalizeSlug(slug)) return null
    const site = siteSegment(normalizeSlug(slug))
    return readOnce(`chatbot:${site}`, () => get<T>(`/api/public/${site}/chatbot-config`, withoutSession))
  },
  getChatbotConfigByHost: <T = unknown>() => getByHost<T>('/public/chatbot-config'),

  getArtist: async <T = unknown>(slug: string, idOrToken: Id) =>
    get<T>(`/public/${siteSegment(slug)}/${byIdOrToken(idOrToken, 'artists', 'artists/by-token')}`, withoutSession),
  getArtistAvailability: async <T = unknown>(slug: string, idOrToken: Id) =>
    get<T>(
      `/public/${siteSegment(slug)}/${byIdOrToken(idOrToken, 'availability-by-artist', 'availability-by-token')}`,
      withoutSession,
    ),
  async bookArtistMeeting<T = unknown>(slug: string, idOrToken: Id, body: unknown) {
    const provider = byIdOrToken(idOrToken, 'artists', 'artists/by-token')
    return bodyOf(apiClient.post<T>(`/api/public/${siteSegment(slug)}/${provider}/appointments`, body, withoutSession))
  },

  // Only the three named fields are sent, whatever else the record holds. The default key applies
  // when the argument is undefined; an empty key falls through to `contact` on the next line.
  async sendContact(slug: string, { name, email, message }: ContactFields, formKey = buildSettings.contactFormKey) {
    const form = `/api/public/${siteSegment(slug)}/form/${pathSegment(formKey || 'contact')}`
    return bodyOf(apiClient.post<ContactAnswer>(form, { name, email, message }, noCompanyHeaderConfig(contactBase())))
  },
}
