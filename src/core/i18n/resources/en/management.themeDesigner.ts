/*
 * Supplies the labels, hints and result messages of a form that overrides a theme's colors, radius
 * and fonts.
 */
import { section } from '../../section'

/**
 * The hints state their limits as words only, so editing them changes no check. Steps of 100 from
 * 300 to 900 allow seven weights: 300, 400 and so on up to 900.
 */
export const themeDesignerTexts = section('management.themeDesigner', {
  title: 'Theme Designer',
  primary: 'Primary color',
  secondary: 'Secondary color',
  borderRadius: 'Border radius',
  borderRadiusHint: '0 to 24',
  fontFamily: 'Font family',
  headingWeight: 'H1 weight',
  headingWeightHint: '300 to 900, in steps of 100',
  save: 'Save overrides',
  saved: 'Theme overrides saved.',
  saveFailed: 'Save failed: {{reason}}',
  unknownReason: 'Failed to save theme.',
  json: 'Overrides JSON',
  preview: 'Live preview',
  previewFailed: 'Failed to load the preview.',
})
