/** Whatever the training pages have loaded. */
export const allTrainingQueries = { queryKey: ['training'] }
