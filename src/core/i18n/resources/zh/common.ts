import type { Translation } from '../../section'
import type { commonTexts } from '../en/common'

export default {
  yes: '是',
  no: '否',
  never: '从不',
  allServices: '全部服务',
  unlimited: '不限',
  rowsPerPage: '每页行数',
  none: '无',
  previous: '上一页',
  next: '下一页',
  enabled: '已启用',
  disabled: '已停用',
  cancel: '取消',
  close: '关闭',
} satisfies Translation<typeof commonTexts>
