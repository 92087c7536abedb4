const KNOWN = ['Google', 'Yelp', 'Facebook']

/** What a button calls the tenant's page on an outside review site. */
export function reviewPlatformLabel(link: string): string {
  try {
    const host = new URL(link).hostname.replace(/^www\./i, '')
    return `Review on ${KNOWN.find((name) => host.includes(name.toLowerCase())) ?? host}`
  } catch {
    return 'External Review'
  }
}
