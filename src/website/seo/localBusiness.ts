import { isRecord } from '@/core/isRecord'
import { ensureHttpsScheme, imageAddress } from './webAddresses'

type JsonObject = Record<string, unknown>

export const defaultStructuredData = {
  name: '',
  url: '',
  logo: '',
  phone: '',
  email: '',
  priceRange: '',
  type: 'LocalBusiness',
  hasAddress: false,
  streetAddress: '',
  city: '',
  region: '',
  postalCode: '',
  country: '',
  /** Links to social profiles, with commas between them. */
  sameAs: '',
}

/** A business as the short form tells it to search engines. */
export type LocalBusinessForm = typeof defaultStructuredData

const isEmpty = (value: unknown) => (Array.isArray(value) ? !value.length : (value ?? '') === '')

const withoutEmpty = (members: JsonObject) =>
  Object.fromEntries(Object.entries(members).filter(([, value]) => !isEmpty(value)))

function postalAddress(form: LocalBusinessForm): JsonObject | null {
  const lines = withoutEmpty({
    streetAddress: form.streetAddress,
    addressLocality: form.city,
    addressRegion: form.region,
    postalCode: form.postalCode,
    addressCountry: form.country,
  })
  return form.hasAddress && Object.keys(lines).length ? { '@type': 'PostalAddress', ...lines } : null
}

const absoluteLink = (text: string) => ensureHttpsScheme(imageAddress(text.trim()))

export const buildLocalBusinessJsonLd = (form: LocalBusinessForm): JsonObject =>
  withoutEmpty({
    '@context': 'https://schema.org',
    '@type': form.type || defaultStructuredData.type,
    name: form.name,
    url: absoluteLink(form.url),
    telephone: form.phone,
    email: form.email,
    priceRange: form.priceRange,
    logo: absoluteLink(form.logo),
    sameAs: form.sameAs.split(',').map(absoluteLink).filter(Boolean),
    address: postalAddress(form),
  })

const text = (value: unknown) => (typeof value === 'string' ? value : '')

/** As much of a JSON-LD record as the form has fields for. */
export function localBusinessFormOf(record: JsonObject): LocalBusinessForm {
  const address = isRecord(record.address) ? record.address : {}
  return {
    name: text(record.name),
    url: text(record.url),
    logo: text(record.logo),
    phone: text(record.telephone),
    email: text(record.email),
    priceRange: text(record.priceRange),
    type: text(record['@type']) || defaultStructuredData.type,
    hasAddress: Boolean(record.address),
    streetAddress: text(address.streetAddress),
    city: text(address.addressLocality),
    region: text(address.addressRegion),
    postalCode: text(address.postalCode),
    country: text(address.addressCountry),
    sameAs: [record.sameAs].flat().map(text).join(', '),
  }
}

/** Whether `written` says all that `stored` says. A link may have gained its scheme, and a single link its list. */
function isKept(stored: unknown, written: unknown): boolean {
  if (isEmpty(stored)) return true
  if (Array.isArray(written)) return [stored].flat().every((link, index) => isKept(link, written[index]))
  if (isRecord(stored))
    return isRecord(written) && Object.entries(stored).every(([name, member]) => isKept(member, written[name]))
  return typeof stored === 'string' && [stored, absoluteLink(stored)].includes(written as string)
}

/** Whether the form can write a record back without losing any of it. */
export const fitsForm = (record: unknown): boolean =>
  isRecord(record) && isKept(record, buildLocalBusinessJsonLd(localBusinessFormOf(record)))
