import { TimezoneChoice } from '@/sign_in/shared/TimezoneChoice'

const AUDIENCE = 'customer'

/** Clients see the detected zone first, and the picker when they ask for it. */
export const ClientTimezone = (props: { value: string; onChange: (zone: string) => void }) => (
  <TimezoneChoice role={AUDIENCE} {...props} />
)
