import { movedAlong } from '@/core/dates/movedAlong'

interface Times {
  date: string
  start: string
  end: string
}

/** For joining two people's changes: a visit that the one moves stays as long as the other has made it. */
export const withLength = <Edit extends Times>({ date, start, end, ...edit }: Edit) => ({
  ...edit,
  time: `${date} ${start}`,
  length: movedAlong(end, start, '00:00'),
})

export function withTimes<Edit extends { time: string; length: string }>({ time, length, ...edit }: Edit) {
  const [date = '', start = ''] = time.split(' ')
  return { ...edit, date, start, end: movedAlong(length, '00:00', start) }
}
