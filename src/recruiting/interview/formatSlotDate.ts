import { formatDate } from '@/core/dates/formatDate'

/** A slot's day as "Wednesday, May 1, 2024"; the text as it came when it is no day. */
export const formatSlotDate = (date: string) => date && formatDate(date, null, { dateStyle: 'full' })
