import type { ComponentProps } from 'react'
import { richHtmlToInlineHtml } from '../shared/richText'
import { RichTypography } from './RichTypography'

/** A rich text of a section; nothing where the owner left it empty, which the editor may store as an empty paragraph. */
export const GivenText = (props: ComponentProps<typeof RichTypography>) =>
  richHtmlToInlineHtml(props.children) ? <RichTypography {...props} /> : null
