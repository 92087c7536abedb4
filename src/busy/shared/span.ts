/** Two instants. */
export type Span = readonly [start: number, end: number]

export type EmployeeHours = readonly [employeeId: number | null | undefined, span: Span]

/** Whether they share more than a moment. */
export const overlap = (one: Span, other: Span) => one[0] < other[1] && other[0] < one[1]
