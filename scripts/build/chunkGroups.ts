const mui = (names: string) => new RegExp(`node_modules/@mui/material/(${names.replaceAll(' ', '|')})/`)

/**
 * Code that travels together: a hundred files of half a kilobyte cost a slow phone more than their bytes. What the start
 * needs stays in the start, and a group takes along what it imports.
 */
export const chunkGroups = [
  // The shell page watches for this one by its name.
  { name: 'react', test: /node_modules\/(react|react-dom|scheduler)\// },
  { name: 'start', tags: ['$initial' as const] },
  { name: 'controls', test: mui('Alert Container Divider IconButton Link Paper Stack SvgIcon useMediaQuery') },
  // The small helpers that all controls share would otherwise drag a whole group along.
  { name: 'controls', test: /node_modules\/@mui\/(utils|material\/(utils|transitions|internal\/Transition))/ },
  {
    name: 'fields',
    test: mui('FormControl FormControlLabel FormHelperText InputAdornment InputLabel OutlinedInput Checkbox'),
  },
  {
    name: 'popups',
    test: mui('Modal Popover Menu MenuItem Dialog DialogActions DialogContent DialogContentText DialogTitle'),
  },
].map((group, index) => ({ ...group, priority: 100 - index }))
