/*
 * Shows the shared `EXAMPLE_QUOTE` text in a `Tag`, taking no props.
 */
import { EXAMPLE_QUOTE } from '../exampleQuote'
import { Tag } from './Tag'

export const ExampleMark = () => <Tag>{EXAMPLE_QUOTE}</Tag>
