import { NO_VALUE } from '@/core/format'

/** 150 seconds as "2 min 30 sec". */
export const formatWait = (seconds?: number | null) =>
  typeof seconds === 'number' ? `${Math.floor(seconds / 60)} min ${Math.floor(seconds % 60)} sec` : NO_VALUE
