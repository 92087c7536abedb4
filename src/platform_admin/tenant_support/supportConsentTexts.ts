export const supportConsentTexts = [
  'You are approving temporary support access to edit your website and/or domain settings.',
  'This access ends by itself. Your ticket says until when it is open.',
  'Only Korvanta support staff can use the access.',
]
