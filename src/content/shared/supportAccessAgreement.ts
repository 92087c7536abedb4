/** What a manager agrees to on the approval page, and what the standalone agreement says. */
export const supportAccessAgreement =
  'By approving support access, you authorize Korvanta support staff to temporarily access your website and/or domain settings for the purpose of resolving your request.'
