/*
 * Short general-purpose Chinese words, checked against the English set at compile time.
 */
import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

/**
 * never reads as "never expires", so it suits expiry values only.
 */
export default {
  yes: '是',
  no: '否',
  never: '永不过期',
  unlimited: '不限',
  rowsPerPage: '每页行数',
  none: '未选择',
  previous: '上一页',
  next: '下一页',
  enabled: '已启用',
  disabled: '未启用',
} satisfies Translation<typeof commonTexts>
