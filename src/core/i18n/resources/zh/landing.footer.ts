import type { Translation } from '../../section'
import type { footerTexts } from '../en/landing.footer'

export default {
  showLinks: '显示页脚链接',
  hideLinks: '隐藏页脚链接',
  changeTheme: '更换主题',
  copyright: '© {{year}} {{company}} 保留所有权利。',
  company: '公司',
  compare: '对比',
  legal: '法律条款',
  versus: 'Korvanta 与 {{vendor}} 对比',
  pages: {
    about: '关于我们',
    careers: '招聘（即将开放）',
    press: '媒体',
    compareHub: '全部对比',
    alternatives: '全部替代方案',
    terms: '服务条款',
    userAgreement: '用户协议',
    privacy: '隐私政策',
    accountDeletion: '账号注销',
    cookies: 'Cookie 政策',
    acceptableUse: '可接受使用政策',
    dataProcessing: '个人信息处理附录',
    security: '安全',
  },
} satisfies Translation<typeof footerTexts>
