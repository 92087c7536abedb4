const normalized = (status: unknown) => String(status ?? '').toLowerCase()

/** Only such a file may be offered for opening. */
export const isScanReady = (status: unknown) => ['clean', 'ready'].includes(normalized(status))

/** While this holds, a screen asks again (`refetchInterval`). */
export const isScanPending = (status: unknown) => ['pending', 'scanning', 'processing'].includes(normalized(status))

export const isScanBlocked = (status: unknown) => normalized(status) === 'blocked'
