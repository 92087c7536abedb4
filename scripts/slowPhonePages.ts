export interface SlowPhonePage {
  path: string
  /** A text that stands in the page's content. */
  shows: string
  /** As a multiple of a bare React page's time. */
  limit: number
  /** A tenant's own domain. */
  host?: string
  as?: string
}

/** The pages that people open cold on a phone. The build packs their code for that, and the bench holds them to their limits. */
export const slowPhonePages: SlowPhonePage[] = [
  { path: '/login', shows: 'Sign In', limit: 2.4 },
  { path: '/sunrise-studio', shows: 'Come in tired', limit: 2.4 },
  { path: '/', host: 'sunrise-studio.test', shows: 'Come in tired', limit: 2.4 },
  { path: '/sunrise-studio/services/1', shows: 'Choose a Provider', limit: 2.5 },
  { path: '/sunrise-studio/checkout', shows: 'Checkout', limit: 2.8 },
  { path: '/employee/my-time', as: 'employee@demo.test', shows: 'Clock In', limit: 3 },
  { path: '/manager/dashboard', as: 'manager@demo.test', shows: 'Manager Home', limit: 3.3 },
]
