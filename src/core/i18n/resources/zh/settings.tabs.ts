import type { Translation } from '../../section'
import type { settingsTabTexts } from '../en/settings.tabs'

export default {
  settings: '设置',
  workspace: '工作区',
  profession: '行业',
  embed: '嵌入',
  reviews: '评价与小费',
  artistVisibility: '服务人员可见性',
  clientVideo: '客户视频',
  billing: '账单',
  integrations: '集成活动',
  stripe: 'Stripe 中心',
  checkout: 'Checkout 与支付',
} satisfies Translation<typeof settingsTabTexts>
