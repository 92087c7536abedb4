/** The product site's contact form posts to a slug like any tenant's; this one stands for the platform itself. */
export const platformInboxes: ReadonlyMap<string, string> = new Map([['korvanta', 'hello@korvanta.test']])
