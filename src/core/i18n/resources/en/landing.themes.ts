import { section } from '../../section'

/** The color themes, in the order of the footer's menu. */
export const themeTexts = section('landing.themes', {
  title: 'Themes',
  names: {
    sunset: 'Sunset',
    emeraldNight: 'Emerald Night',
    dark: 'Dark',
    cool: 'Cool Blue',
    navy: 'Navy Night',
    aqua: 'Aqua',
    forest: 'Forest',
    rose: 'Rose',
    slate: 'Slate',
    gold: 'Gold',
    sky: 'Sky',
    lavender: 'Lavender',
    mint: 'Mint',
    coral: 'Coral',
    crimson: 'Crimson',
    charcoal: 'Charcoal',
    coffee: 'Coffee',
    sunflower: 'Sunflower',
    eggplant: 'Eggplant',
    slateDusk: 'Slate Dusk',
    tealTwilight: 'Teal Twilight',
    cinderBlue: 'Cinder Blue',
    amberSmoke: 'Amber Smoke',
    plumMist: 'Plum Mist',
  },
})
