/** Whether a visit of this status can still be moved or cancelled. One without a status can. */
export const canChange = ({ status }: { status?: string | null }): boolean =>
  !/^(cancell?ed|unavailable|completed|no[-_]show)$/i.test(status ?? '')
