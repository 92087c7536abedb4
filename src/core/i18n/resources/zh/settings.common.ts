/*
 * Holds short Chinese words for common states and actions, such as saving and refreshing.
 */
import type { Translation } from '../../section'
import type { settingsCommonTexts } from '../en/settings.common'

export default {
  saving: '正在保存…',
  saveFailed: '保存失败',
  optional: '可选',
  refresh: '刷新',
  notMapped: '未映射',
  notSet: '未设置',
} satisfies Translation<typeof settingsCommonTexts>
