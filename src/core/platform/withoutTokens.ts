const SECRET_PARAMETERS = [
  'token',
  't',
  'support_session',
  'access_token',
  'session_id',
  'sid',
  'code',
  'otp',
  'email',
  'note',
  'payment_intent',
  'payment_intent_client_secret',
  'setup_intent_client_secret',
]

/** Paths whose next segment opens something by itself, such as a candidate's form, or names a person. */
const SECRET_PATHS =
  /^((?:\/[^/]+)?\/(?:apply|candidate\/login|candidates|document-request|kiosk\/pay|reset-password|cancel-booking|appointment-cancel|appointment-reschedule|book-slot\/[^/]+|meet|pay|tip|review|booking-confirmation))\/(?!temp$)[^/?#]+/

function blank([name, value]: [string, string]): [string, string] {
  if (SECRET_PARAMETERS.includes(name)) return [name, '-']
  // The sign-in page's address holds the one to come back to.
  return [name, value.startsWith('/') ? withoutTokens(value) : value]
}

/** A path and query with every token blanked, for anything that leaves towards logs or statistics. */
export function withoutTokens(address: string): string {
  const [path = ''] = address.split('?', 1)
  const search = address.slice(path.length)
  const given = [...new URLSearchParams(search)]
  const blanked = given.map(blank)
  const isPublic = blanked.every(([, value], index) => value === given[index]?.[1])
  return path.replace(SECRET_PATHS, '$1/-') + (isPublic ? search : `?${new URLSearchParams(blanked)}`)
}
