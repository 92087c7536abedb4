import { Component, type ReactNode } from 'react'

interface Props {
  /** The record that is being drawn; a changed one gets a new try. */
  section: unknown
  children: ReactNode
}

/** A record that its renderer cannot draw costs the page that section and nothing else. */
export class SectionBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidUpdate({ section }: Props) {
    if (this.state.hasFailed && section !== this.props.section) this.setState({ hasFailed: false })
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
