/*
 * Types shared by the views of the logo section: the stored settings, and the props handed to a
 * view.
 */
import type { LogoItem } from '../../kit/logoItem'

/**
 * Values are unknown because they come as stored, so a reader must check or convert them before
 * use.
 */
export interface LogoCloudSettings {
  followSiteTheme?: unknown
  title?: unknown
  caption?: unknown
  supportingText?: unknown
  titleAlign?: unknown
  supportingTextAlign?: unknown
  logos?: unknown
  tabs?: unknown
  tabsAlign?: unknown
  variant?: unknown
  showLabels?: unknown
  monochrome?: unknown
  badgeStyle?: unknown
  cardRadius?: unknown
  imageShape?: unknown
  maxWidth?: unknown
}

/** What each way of showing the logos takes. */
export interface LogosProps {
  logos: LogoItem[]
  settings: LogoCloudSettings
  followsSiteTheme: boolean
}
