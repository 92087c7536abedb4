/** Policies that every site has until its owner writes better ones. Their texts load when somebody opens them. */
export const policyTitles: Readonly<Record<string, string>> = {
  privacy: 'Privacy Policy',
  terms: 'Terms of Service',
  policies: 'Studio Policies',
  cookies: 'Cookie Policy',
}
