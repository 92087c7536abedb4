/** What is stored as agreed to under the consent version "v1": other words are another version. */
export const supportConsentTexts = [
  'You are approving temporary support access to edit your website and/or domain settings.',
  'This access is time-limited and may be ended at any time.',
  'Only Korvanta support staff assigned to this ticket can use the access.',
]
