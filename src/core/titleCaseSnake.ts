import { humanizeCode } from './format'

/** A status code such as "in_transit" as a label. */
export const titleCaseSnake = (code: unknown): string => humanizeCode(code || '', { titleCase: true }) || '-'
