/** Under a row of buttons, and never wider than they are: a table's column keeps its width. */
export const underButtons = { width: 0, minWidth: '100%', mt: 1, whiteSpace: 'normal', textAlign: 'start' } as const
