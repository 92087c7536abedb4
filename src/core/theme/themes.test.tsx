/*
 * Checks every palette by drawing real controls in its theme and measuring the contrast of the
 * computed colors with the color functions of axe-core. Each theme must reach 4.5, for texts on
 * four surfaces and for button labels on their fills. The remaining tests compare the palette
 * tables with each other, look at one dark theme's surfaces and check the lookup by name.
 */
import Button from '@mui/material/Button'
import Dialog from '@mui/material/Dialog'
import Link from '@mui/material/Link'
import { alpha, ThemeProvider } from '@mui/material/styles'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import TextField from '@mui/material/TextField'
import Typography from '@mui/material/Typography'
import { render, screen } from '@testing-library/react'
import axe from 'axe-core'
import type { ReactNode } from 'react'
import { describe, expect, test } from 'vitest'
import { darkSurfaces, type ThemeName, themePalettes } from './palettes'
import { themesByName } from './themes'

/**
 * `parseString` fills the object in place and returns nothing, so `readColor` has to create one
 * first.
 */
interface Color {
  parseString(css: string): void
}
// Left out of the package's types.
const { Color, flattenColors, getContrast } = (
  axe as unknown as {
    commons: {
      color: {
        Color: new () => Color
        flattenColors(over: Color, under: Color): Color
        getContrast(ground: Color, text: Color): number
      }
    }
  }
).commons.color

/**
 * With `under`, a translucent color is laid over that ground. A fully transparent background thus
 * becomes the ground itself, and the contrast is measured against what is seen.
 */
function readColor(css: string, under?: Color) {
  const parsed = new Color()
  parsed.parseString(css)
  return under ? flattenColors(parsed, under) : parsed
}

/**
 * The same six names that `addReadableShades` goes through.
 */
const colorNames = ['primary', 'secondary', 'error', 'warning', 'info', 'success'] as const
const names = Object.keys(themePalettes) as ThemeName[]

const show = (name: ThemeName, children: ReactNode) =>
  render(<ThemeProvider theme={themesByName[name]}>{children}</ThemeProvider>)

describe.each(names)('in the %s theme', (name) => {
  const { palette } = themesByName[name]
  const plain = [palette.background.default, palette.background.paper].map((css) => readColor(css))
  // Four surfaces in all: page and paper, each plain and under 9 percent of the primary color.
  // `addReadableShades` reckons with a stronger tint of 20 percent.
  const surfaces = [...plain, ...plain.map((surface) => readColor(alpha(palette.primary.main, 0.09), surface))]

  test('texts can be read on the page, on paper and on the tinted top of a card', () => {
    show(
      name,
      <>
        <Typography sx={{ color: 'text.primary' }}>Body</Typography>
        <Typography color="textSecondary">Secondary</Typography>
        <Link href="/">Link</Link>
        <Tabs value={0}>
          <Tab label="Selected tab" />
          <Tab label="Other tab" />
        </Tabs>
        <TextField label="Label" helperText="Help" defaultValue="Value" />
        <TextField label="Focused label" focused />
        <TextField label="Faulty label" error helperText="Fault" />
      </>,
    )
    // The list is split at the commas, so no text in it may contain one. Spans are ignored because
    // an outlined field repeats its label in a span inside its outline, which would give two
    // matches.
    const texts = 'Body, Secondary, Link, Selected tab, Other tab, Label, Help, Focused label, Faulty label, Fault'
    const elements: Element[] = texts.split(', ').map((text) => screen.getByText(text, { ignore: 'span' }))
    // A field's value is no text node, and its background lies on the element around the input, so
    // that one is measured.
    elements.push(screen.getByDisplayValue('Value').parentElement as Element)

    const unreadable = elements.filter((element) => {
      const { color, backgroundColor } = getComputedStyle(element)
      return surfaces.some((surface) => getContrast(readColor(backgroundColor, surface), readColor(color)) < 4.5)
    })
    // Comparing texts instead of a count lets a failure name the elements that cannot be read.
    expect(unreadable.map((element) => element.textContent)).toEqual([])
  })

  test('buttons of every colour can be read, also under the pointer', () => {
    show(
      name,
      colorNames.map((button) => (
        <Button key={button} color={button}>
          {button}
        </Button>
      )),
    )
    const unreadable = colorNames.filter((button) => {
      const style = getComputedStyle(screen.getByText(button))
      // The button carries the colors of its text, outlined and contained variants as custom
      // properties, so drawing it once is enough to check all three.
      const part = (variable: string) => readColor(style.getPropertyValue(`--variant-${variable}`))
      const label = part('containedColor')
      // Ten pairs for each button: two label colors on four surfaces, then the contained label on
      // its fill and on `dark`. The latter comes from the palette, as no pointer is over the
      // button here.
      const pairs = [
        ...surfaces.flatMap((surface) => [
          [surface, part('textColor')] as const,
          [surface, part('outlinedColor')] as const,
        ]),
        [part('containedBg'), label] as const,
        [readColor(palette[button].dark), label] as const,
      ]
      return pairs.some(([ground, text]) => getContrast(ground, text) < 4.5)
    })
    expect(unreadable).toEqual([])
  })
})

test('every dark palette has its plain surfaces, and no light one', () => {
  // Both sides are sorted because the two tables list their names in different orders.
  expect(Object.keys(darkSurfaces).sort()).toEqual(names.filter((name) => themePalettes[name][0] === 'dark').sort())
})

test('a dark palette has plain inputs and tinted dialogs', () => {
  show(
    'navy',
    <Dialog open>
      <TextField label="Reason" />
    </Dialog>,
  )
  const input = getComputedStyle(screen.getByRole('textbox').parentElement as Element)
  // This is #0a192f, the `input` color of `navy`, in decimals.
  expect(input.backgroundColor).toBe('rgb(10, 25, 47)')
  expect(input.backgroundImage).not.toContain('gradient')
  expect(getComputedStyle(screen.getByRole('dialog')).backgroundImage).toContain('gradient')
})

test('a name that is no theme has none', () => {
  // On an ordinary object this would find the inherited method; `themesByName` has no prototype.
  expect(themesByName.toString).toBeUndefined()
  // Counts the rows of `themePalettes` and has to change with them. Listing the keys builds no
  // theme.
  expect(Object.keys(themesByName)).toHaveLength(24)
})
