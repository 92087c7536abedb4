/** What is chosen in a calendar or among its times; a tenant's page style may name both colors. */
export const ACCENT = 'var(--page-calendar-accent, var(--page-btn-bg, var(--korv-primary)))'
export const ON_ACCENT = 'var(--page-calendar-accent-contrast, var(--page-btn-color, #fff))'
