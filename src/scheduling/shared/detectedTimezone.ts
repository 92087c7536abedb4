import { getBrowserTimezone } from '@/core/dates/zones'
import { localStore } from '@/core/storage'

/** The zone in which employees mean their own availability, unless they name another. */
export const detectedTimezone = () => localStore.get('timezone') || getBrowserTimezone() || 'America/Toronto'
