/*
 * Draws guides from plain data and shows them in a drawer at the side. HelpButton holds the open
 * state and hands everything else to HelpDrawer, which puts the Guide before any children and may
 * add a closing button at the foot. Guide turns each section into a heading, paragraphs and lists,
 * whose texts go through TaggedText.
 */
import HelpOutlined from '@mui/icons-material/HelpOutlineOutlined'
import Box from '@mui/material/Box'
import Button, { type ButtonProps } from '@mui/material/Button'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { useState } from 'react'
import { useReadyTexts } from '../../i18n/readyTexts'
import { kitTexts } from '../../i18n/resources/en/kit'
import { TaggedText } from '../../i18n/TaggedText'
import { Heading } from '../layout/Heading'
import { DetailDrawer, type DetailDrawerProps } from './DetailDrawer'

/** One topic of a guide. Texts may hold `<strong>`, `<em>` and `<code>`. */
export interface GuideSection {
  title?: string
  /**
   * One paragraph or several: "a" and ["a"] give the same, and left out it gives none. A paragraph
   * is also its own React key, so those of one section must differ.
   */
  text?: string | readonly string[]
  /**
   * A numbered list, drawn after the text and before the points.
   */
  steps?: readonly string[]
  points?: readonly string[]
}

/** A guide's topics, from data. */
export const Guide = ({ sections }: { sections: readonly GuideSection[] }) =>
  sections.map(({ title, text = [], steps, points }, index) => (
    <Stack key={index} spacing={0.75}>
      {title && <Heading variant="subtitle1">{title}</Heading>}
      {[text].flat().map((paragraph) => (
        <Typography key={paragraph} variant="body2">
          <TaggedText text={paragraph} />
        </Typography>
      ))}
      {steps && <TextList items={steps} numbered />}
      {points && <TextList items={points} />}
    </Stack>
  ))

/**
 * Items are keyed by their position, so two may read the same; that suits lists that are not
 * reordered while shown.
 */
export const TextList = ({ items, numbered }: { items: readonly string[]; numbered?: boolean }) => (
  <Box
    component={numbered ? 'ol' : 'ul'}
    sx={{ m: 0, paddingInlineStart: 2.5, typography: 'body2', '& li + li': { mt: 0.5 } }}
  >
    {items.map((item, index) => (
      <li key={index}>
        <TaggedText text={item} />
      </li>
    ))}
  </Box>
)

interface HelpProps extends DetailDrawerProps {
  /**
   * May be left out when the children are the whole guide.
   */
  sections?: readonly GuideSection[]
  /** A button at the foot that closes the guide, before any other `actions`. */
  closeText?: string
}

/**
 * The width stands before the caller's props and can be overridden, but `actions` stands after
 * them, as it is put together here. With neither closeText nor actions it stays undefined, and
 * PanelBody draws no foot.
 */
export const HelpDrawer = ({ sections = [], closeText, actions, children, ...drawer }: HelpProps) => (
  <DetailDrawer
    width={460}
    {...drawer}
    actions={
      closeText ? (
        <>
          <Button variant="outlined" onClick={drawer.onClose}>
            {closeText}
          </Button>
          {actions}
        </>
      ) : (
        actions
      )
    }
  >
    <Guide sections={sections} />
    {children}
  </DetailDrawer>
)

/**
 * Leaves out `open` and `onClose`, because the button keeps that state itself.
 */
interface HelpButtonProps extends Omit<HelpProps, 'open' | 'onClose'>, Pick<ButtonProps, 'variant'> {
  label?: string
  /** The button's tooltip. */
  hint?: string
}

/** A button with the guide that it opens. */
export function HelpButton({ label, hint, variant, ...help }: HelpButtonProps) {
  const texts = useReadyTexts(kitTexts)
  // The drawer is rendered from the start with open false; useOpensAfterPaint then lets the press
  // be painted before the drawer is built.
  const [isOpen, setIsOpen] = useState(false)
  return (
    <>
      <Button size="small" variant={variant} title={hint} startIcon={<HelpOutlined />} onClick={() => setIsOpen(true)}>
        {label ?? texts.help}
      </Button>
      <HelpDrawer {...help} open={isOpen} onClose={() => setIsOpen(false)} />
    </>
  )
}
