/**
 * Holds the raw colors from which `buildTheme` makes the themes, in three tables that share their
 * keys. `themePalettes` is the leading one: its keys define `ThemeName`, and each row is taken
 * apart by position, so two colors that change places still compile and only look wrong. The other
 * tables are partial, and looking up a name there may give undefined: `paletteDetails` adds
 * hand-picked shades, `darkSurfaces` the plain surfaces. A row whose mode is `dark` needs an entry
 * in `darkSurfaces` as well, which a test compares name by name.
 */
type Palette = readonly [
  mode: 'light' | 'dark',
  primary: string,
  secondary: string,
  page: string,
  paper: string,
  text: string,
  secondaryText: string,
]

/** Main colors of each palette; the shades that a table lacks are derived when its theme is built. */
export const themePalettes = {
  cool: ['light', '#3F6FF3', '#22B8A7', '#EAF2FF', '#F1F6FF', '#12213F', '#40516F'],
  dark: ['dark', '#90caf9', '#f48fb1', '#121212', '#1e1e1e', '#ffffff', '#aaaaaa'],
  navy: ['dark', '#0a192f', '#64ffda', '#0a192f', '#112240', '#ccd6f6', '#8892b0'],
  sunset: ['light', '#E85D35', '#F4A261', '#FFF0E6', '#FFF2EA', '#3F241C', '#76503F'],
  aqua: ['light', '#00bcd4', '#4dd0e1', '#e0f7fa', '#ffffff', '#004d40', '#00796b'],
  forest: ['light', '#2e7d32', '#a5d6a7', '#e8f5e9', '#ffffff', '#1b5e20', '#4caf50'],
  rose: ['light', '#e91e63', '#f8bbd0', '#fce4ec', '#ffffff', '#880e4f', '#ad1457'],
  slate: ['light', '#607d8b', '#cfd8dc', '#eceff1', '#ffffff', '#263238', '#455a64'],
  gold: ['light', '#FFD700', '#FFC107', '#FFFBEA', '#FFF8E1', '#6C5200', '#A68B00'],
  sky: ['light', '#38BDF8', '#0EA5E9', '#E0F7FA', '#B3E5FC', '#134e6f', '#468faf'],
  lavender: ['light', '#B39DDB', '#9575CD', '#F3E8FF', '#EDE7F6', '#5E35B1', '#8e24aa'],
  mint: ['light', '#4DD0E1', '#00BFAE', '#E0FFF3', '#B2F4DE', '#10574B', '#009688'],
  coral: ['light', '#FF7043', '#FFAB91', '#FFF3ED', '#FFE0B2', '#D84315', '#FF5722'],
  crimson: ['light', '#D32F2F', '#FFCDD2', '#FFF0F3', '#FFEBEE', '#8A1B1B', '#B71C1C'],
  charcoal: ['dark', '#212121', '#616161', '#181818', '#222', '#F5F5F5', '#BDBDBD'],
  coffee: ['light', '#6F4E37', '#BCAAA4', '#FFF7ED', '#ECE0D1', '#3E2723', '#8D6E63'],
  sunflower: ['light', '#FFEB3B', '#FFD600', '#FFFDE7', '#FFF9C4', '#BFA100', '#FFB300'],
  eggplant: ['dark', '#6D357A', '#9B59B6', '#2D1538', '#3D2460', '#F3E5F5', '#B388FF'],
  emeraldNight: ['dark', '#00bfa5', '#1de9b6', '#071312', '#0d1c1a', '#e6fff7', '#8fdace'],
  slateDusk: ['dark', '#5C6B7A', '#A7B6C7', '#161C22', '#1F262E', '#E4E9EF', '#9FA9B5'],
  tealTwilight: ['dark', '#2A9D8F', '#56C2B7', '#10201F', '#152A29', '#E6F4F2', '#99C8C2'],
  cinderBlue: ['dark', '#4A6FA5', '#91B4F2', '#131926', '#1A2131', '#E7ECF8', '#A8B5D1'],
  amberSmoke: ['dark', '#D48C2E', '#F2BD6D', '#1C1812', '#231F18', '#F6E9D8', '#C2AE8A'],
  plumMist: ['dark', '#9B6BB3', '#C3A2DA', '#1A1320', '#21162B', '#F1E6F7', '#BDA6CC'],
} as const satisfies Record<string, Palette>

/**
 * Follows from the keys of the table, so a new row makes its name valid wherever a theme is asked
 * for. This works because `as const satisfies` checks the rows without widening the keys to
 * `string`.
 */
export type ThemeName = keyof typeof themePalettes

/** What two palettes set beyond their main colors. */
export const paletteDetails: Partial<Record<ThemeName, PaletteDetails>> = {
  cool: {
    primary: { dark: '#274EA8', light: '#7EA2FF', contrastText: '#FFFFFF' },
    secondary: { dark: '#0F766E', light: '#8CE6DB', contrastText: '#062A2A' },
    divider: 'rgba(63, 111, 243, 0.14)',
    action: {
      hover: 'rgba(63, 111, 243, 0.07)',
      selected: 'rgba(63, 111, 243, 0.12)',
      focus: 'rgba(63, 111, 243, 0.16)',
    },
  },
  sunset: {
    primary: { dark: '#A5371E', light: '#FF9A73', contrastText: '#FFFFFF' },
    secondary: { dark: '#B85F14', light: '#FFD0A3', contrastText: '#3A1D0C' },
    divider: 'rgba(232, 93, 53, 0.15)',
    action: {
      hover: 'rgba(232, 93, 53, 0.07)',
      selected: 'rgba(232, 93, 53, 0.12)',
      focus: 'rgba(232, 93, 53, 0.16)',
    },
  },
}

/**
 * Goes into the palette options of `createTheme` as it is, apart from the two main colors, which
 * `buildTheme` adds. Palettes without an entry get these values from the kit's defaults for their
 * mode.
 */
interface PaletteDetails {
  /**
   * Has no `main`, since that comes from the row in `themePalettes`. `contrastText` is kept as
   * given, while `dark` may still be shifted by `addReadableShades` until the label can be read on
   * it.
   */
  primary: { dark: string; light: string; contrastText: string }
  secondary: { dark: string; light: string; contrastText: string }
  /**
   * Written out instead of computed: in `cool`, 63, 111, 243 is the primary #3F6FF3 in decimals,
   * at 14 percent. Whoever changes that primary has to change this and the action colors too.
   */
  divider: string
  /**
   * Both entries grow stronger from `hover` (0.07) over `selected` (0.12) to `focus` (0.16). Menus
   * and option lists read the first two. States not named here keep the kit's defaults.
   */
  action: { hover: string; selected: string; focus: string }
}

/**
 * What `plainSurfaces` needs, besides the paper and text colors of the row, to replace the tinted
 * look of papers, cards, inputs and selects.
 */
export interface DarkSurface {
  /** Opacity of the black shadow under paper and cards. */
  shadow: number
  /**
   * A complete CSS color, drawn as a line of 1px around papers and cards. It is mostly the text
   * color at low opacity; `navy` takes its secondary instead, #64ffda being 100, 255, 218.
   */
  border: string
  /**
   * Background of outlined inputs and of selects. It equals either the paper or the page color of
   * the row: `dark` uses its paper #1e1e1e, `navy` its page #0a192f.
   */
  input: string
  /**
   * `rest` colors the outline of an untouched field. `hover` replaces it under the pointer, but
   * not on a faulty or disabled field, which `inputOutline` leaves out.
   */
  outline: { rest: string; hover: string }
}

/** Dark palettes have plain surfaces and inputs where the light ones are tinted. */
export const darkSurfaces: Partial<Record<ThemeName, DarkSurface>> = {
  dark: {
    shadow: 0.35,
    border: 'rgba(255,255,255,0.07)',
    input: '#1e1e1e',
    outline: { rest: 'rgba(255,255,255,0.18)', hover: 'rgba(255,255,255,0.35)' },
  },
  navy: {
    shadow: 0.45,
    border: 'rgba(100,255,218,0.15)',
    input: '#0a192f',
    outline: { rest: 'rgba(204,214,246,0.25)', hover: 'rgba(100,255,218,0.45)' },
  },
  emeraldNight: {
    shadow: 0.35,
    border: 'rgba(230,255,247,0.07)',
    input: '#0d1c1a',
    outline: { rest: 'rgba(230,255,247,0.18)', hover: 'rgba(230,255,247,0.35)' },
  },
  charcoal: {
    shadow: 0.45,
    border: 'rgba(245,245,245,0.08)',
    input: '#181818',
    outline: { rest: 'rgba(245,245,245,0.18)', hover: 'rgba(245,245,245,0.35)' },
  },
  eggplant: {
    shadow: 0.45,
    border: 'rgba(243,229,245,0.12)',
    input: '#2D1538',
    outline: { rest: 'rgba(243,229,245,0.25)', hover: 'rgba(155,89,182,0.45)' },
  },
  slateDusk: {
    shadow: 0.35,
    border: 'rgba(228,233,239,0.08)',
    input: '#161C22',
    outline: { rest: 'rgba(228,233,239,0.18)', hover: 'rgba(228,233,239,0.35)' },
  },
  tealTwilight: {
    shadow: 0.35,
    border: 'rgba(230,244,242,0.08)',
    input: '#10201F',
    outline: { rest: 'rgba(230,244,242,0.18)', hover: 'rgba(86,194,183,0.45)' },
  },
  cinderBlue: {
    shadow: 0.4,
    border: 'rgba(231,236,248,0.10)',
    input: '#131926',
    outline: { rest: 'rgba(231,236,248,0.18)', hover: 'rgba(145,180,242,0.45)' },
  },
  amberSmoke: {
    shadow: 0.4,
    border: 'rgba(246,233,216,0.10)',
    input: '#1C1812',
    outline: { rest: 'rgba(246,233,216,0.18)', hover: 'rgba(212,140,46,0.45)' },
  },
  plumMist: {
    shadow: 0.4,
    border: 'rgba(241,230,247,0.10)',
    input: '#1A1320',
    outline: { rest: 'rgba(241,230,247,0.18)', hover: 'rgba(155,107,179,0.45)' },
  },
}
