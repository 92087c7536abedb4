/*
 * Supplies the Simplified Chinese labels of the theme designer: the colour, corner, font and
 * heading-weight fields, the save messages, the JSON view and the live preview.
 */
import type { Translation } from '../../section'
import type { themeDesignerTexts } from '../en/management.themeDesigner'

/**
 * The hints are display text and enforce nothing, so they must be kept in step with whatever
 * limits the form applies. Read literally, 300–900 in steps of 100 gives seven weights: 300, 400,
 * and so on up to 900. The saveFailed template has no closing full stop because the reason brings
 * its own: with unknownReason it reads “保存失败：未知错误。”
 */
export default {
  title: '主题设计',
  primary: '主色',
  secondary: '辅色',
  borderRadius: '圆角',
  borderRadiusHint: '0–24',
  fontFamily: '字体',
  headingWeight: '一级标题粗细',
  headingWeightHint: '300–900，每档 100',
  save: '保存主题更改',
  saved: '主题更改已保存。',
  saveFailed: '保存失败：{{reason}}',
  unknownReason: '未知错误。',
  json: '主题更改（JSON）',
  preview: '实时预览',
  previewFailed: '预览加载失败。',
} satisfies Translation<typeof themeDesignerTexts>
