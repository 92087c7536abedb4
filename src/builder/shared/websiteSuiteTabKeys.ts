/** The tabs of the website suite, in their order; the first is the one to fall back to. */
export const websiteSuiteTabKeys = ['manager', 'editor', 'templates', 'builder'] as const
