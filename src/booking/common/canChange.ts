/** Whether a visit of this status can still be moved or cancelled. One without a status can. */
export const canChange = ({ status }: { status?: string | null }): boolean =>
  !/^(cancell?ed|unavailable|completed|no[-_]show)$/i.test(status ?? '')

/** For who comes by an old link. */
export const VISIT_OVER = 'This visit is over: it can no longer be moved or cancelled.'
