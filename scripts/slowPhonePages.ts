export interface SlowPhonePage {
  path: string
  /** A text that stands in the page's content. */
  shows: string
  /** As a multiple of a bare React page's time. */
  limit: number
  /** A tenant's own domain. */
  host?: string
  as?: string
  /** Of the window in pixels; a phone's when absent. */
  width?: number
}

/** The pages that people open cold on a phone. The build packs their code for that, and the bench holds them to their limits. */
export const slowPhonePages: SlowPhonePage[] = [
  { path: '/login', shows: 'Sign In', limit: 2.4 },
  { path: '/sunrise-studio', shows: 'Come in tired', limit: 2.4 },
  { path: '/', host: 'sunrise-studio.test', shows: 'Come in tired', limit: 2.4 },
  { path: '/sunrise-studio/services/1', shows: 'Choose a Provider', limit: 2.5 },
  { path: '/sunrise-studio/services/1', shows: 'Choose a Provider', limit: 2.5, width: 1440 },
  { path: '/sunrise-studio/checkout', shows: 'Checkout', limit: 2.8 },
  { path: '/sunrise-studio/jobs', shows: 'Senior Stylist', limit: 2.7 },
  { path: '/dashboard?site=sunrise-studio', as: 'client@demo.test', shows: 'View Details', limit: 2.6 },
  { path: '/employee/my-time', as: 'employee@demo.test', shows: 'Last updated', limit: 2.5 },
  { path: '/manager/dashboard', as: 'manager@demo.test', shows: 'Manager Home', limit: 3.3 },
  { path: '/manager/dashboard', as: 'manager@demo.test', shows: 'Elias Berg', limit: 3, width: 1440 },
]
