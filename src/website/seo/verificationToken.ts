export const VERIFICATION = 'google-site-verification'

/** People also copy the whole tag or DNS record that holds the token. */
export const verificationToken = (text: string): string =>
  text.match(/(?:\scontent\s*=\s*|google-site-verification=)["'“”]?([^"'“”\s>]+)/i)?.[1] ?? text.trim()
