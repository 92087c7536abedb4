/*
 * Holds the Chinese texts for adding Jitsi video links to clients' bookings. `{{domain}}` stands
 * for an example domain that is filled in on display.
 */
import type { Translation } from '../../section'
import type { clientVideoTexts } from '../en/settings.clientVideo'

export default {
  title: '客户视频通话（Jitsi）',
  description: '自动在客户的预约中加入 Jitsi 视频会议链接',
  beta: '测试版',
  enabled: '在客户的预约中加入 Jitsi 链接',
  domain: { label: 'Jitsi 域名', helperText: '例如 {{domain}}' },
  prefix: { label: '房间名前缀', helperText: '用在会议房间名的开头' },
  stableRoom: '每个预约使用固定房间',
  sharedLink: '团体预约共用一个会议链接（推荐）',
  inEmails: '在发给客户的邮件中加入视频链接',
  loadFailed: '无法加载客户视频通话设置。',
} satisfies Translation<typeof clientVideoTexts>
