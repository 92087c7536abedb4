import type { Translation } from '../../section'
import type { settingsCommonTexts } from '../en/settings.common'

export default {
  saving: '正在保存...',
  saveFailed: '保存失败',
  optional: '可选',
  refresh: '刷新',
  save: '保存',
  close: '关闭',
  yes: '是',
  no: '否',
  notMapped: '未映射',
  notSet: '未设置',
} satisfies Translation<typeof settingsCommonTexts>
