import { getBrowserTimezone } from '@/core/dates/zones'
import { localStore } from '@/core/storage'

/** The zone in which availability and coverage are meant, unless somebody names another. */
export const detectedTimezone = () => localStore.get('timezone') || getBrowserTimezone() || 'America/Toronto'
