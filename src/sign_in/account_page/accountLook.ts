/*
 * Holds the colors and style rules that the account pages share. accountLook is a theme function
 * for the sx prop: it picks a color set by palette mode and returns selectors for the kit's class
 * names, so it reaches the inputs, buttons and links inside the element that carries it. The
 * accent stays the same in both modes.
 */
import type { Theme } from '@mui/material/styles'

export const accent = {
  main: '#f97316',
  gradient: 'linear-gradient(135deg, #fb923c 0%, #f97316 52%, #ea580c 100%)',
  /** White cannot be read on the lighter end of the gradient. */
  onGradient: '#2a1204',
}

/**
 * The filled color must be opaque: it is painted as an inset shadow over the browser's autofill
 * color, which the translucent input color would let through.
 */
const lightColors = {
  link: '#b93c0a',
  chip: '#ffedd9',
  input: 'rgba(255, 255, 255, 0.96)',
  filled: '#fff',
  outline: 'rgba(90, 52, 24, 0.3)',
  disabled: 'linear-gradient(135deg, #e7e5e4 0%, #d6d3d1 100%)',
  onDisabled: '#44403c',
}
/**
 * The type taken from the light set makes the compiler demand the same keys here, so either set
 * can be used without further checks.
 */
const darkColors: typeof lightColors = {
  link: '#fdba74',
  chip: 'rgba(251, 146, 60, 0.16)',
  input: 'rgba(255, 255, 255, 0.06)',
  filled: '#2b2b2b',
  outline: 'rgba(255, 255, 255, 0.3)',
  disabled: 'linear-gradient(135deg, #a8a29e 0%, #8f8983 100%)',
  onDisabled: '#1c1917',
}

/** How inputs, buttons and links look on the account pages, in every palette. */
export function accountLook({ palette }: Theme) {
  const colors = palette.mode === 'dark' ? darkColors : lightColors
  // From sm up the inputs have fully round ends, so the text and label move in by 8px. The notch
  // padding (8px to 16px) and the helper text (14px to 22px) take the same 8px step; changing one
  // alone would put them out of line.
  const besideRoundEnd = { xs: 0, sm: '8px' }
  return {
    '& .MuiOutlinedInput-root': {
      borderRadius: { xs: '16px', sm: '999px' },
      background: colors.input,
      boxShadow: '0 6px 18px rgba(67, 32, 8, 0.05)',
      transition: 'transform 0.15s ease, box-shadow 0.2s ease',
      '&.Mui-focused': { transform: 'translateY(-1px)', boxShadow: '0 0 0 4px rgba(249, 115, 22, 0.16)' },
      '&:not(.Mui-error) .MuiOutlinedInput-notchedOutline': { borderColor: colors.outline },
      '&:is(:hover, .Mui-focused):not(.Mui-error, .Mui-disabled) .MuiOutlinedInput-notchedOutline': {
        borderColor: accent.main,
      },
    },
    '& .MuiOutlinedInput-notchedOutline': { paddingLeft: { xs: '8px', sm: '16px' } },
    '& .MuiInputBase-input': { marginLeft: besideRoundEnd },
    '& .MuiFormHelperText-root': { marginLeft: { xs: '14px', sm: '22px' } },
    '& .MuiInputLabel-root': { left: besideRoundEnd, fontWeight: 500 },
    '& .MuiFormLabel-root.Mui-focused:not(.Mui-error)': { color: colors.link },
    '& input:-webkit-autofill': {
      WebkitBoxShadow: `0 0 0 100px ${colors.filled} inset`,
      WebkitTextFillColor: palette.text.primary,
    },
    '& .MuiFormControlLabel-label': { fontSize: '0.95rem', lineHeight: 1.5 },
    '& .MuiLink-root, & .MuiButton-text': { color: colors.link, fontWeight: 600, fontSize: '0.95rem' },
    '& .MuiButton-text.Mui-disabled': { color: palette.text.secondary },
    '& .MuiButton-contained': {
      width: '100%',
      minHeight: 50,
      borderRadius: '999px',
      fontWeight: 700,
      fontSize: '1rem',
      color: accent.onGradient,
      background: accent.gradient,
      boxShadow: '0 14px 30px rgba(234, 88, 12, 0.26)',
      '&.Mui-disabled': { color: colors.onDisabled, background: colors.disabled, boxShadow: 'none' },
    },
  }
}

/** A short text on a colored ground. */
export const pill = { px: 1.5, py: 0.5, borderRadius: '999px', fontSize: '0.8125rem', fontWeight: 700, lineHeight: 1.6 }

/**
 * The eyebrow borrows the link color for its text, so a new link color has to stay readable on the
 * chip as well.
 */
export const eyebrowLook = ({ palette }: Theme) => {
  const { chip, link } = palette.mode === 'dark' ? darkColors : lightColors
  return { ...pill, color: link, backgroundColor: chip }
}
