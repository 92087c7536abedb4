/** A narrow column beside the wide one that holds the page form; one above the other on small screens. */
export const besidePageForm = {
  display: 'grid',
  gap: 2,
  alignItems: 'start',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'minmax(0, 5fr) minmax(0, 7fr)' },
}
