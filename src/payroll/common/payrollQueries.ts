/** For `invalidates`: whatever is read from saved and finalized payroll. Such a query's key begins with this one. */
export const allPayrollQueries = { queryKey: ['payroll'] }
