/*
 * Provides the Chinese wording for managing services: the list, the edit dialog, booking type and
 * capacity, packages, images and a help guide. Booking types and packages are explained twice,
 * briefly beside the settings and again under help.sections, so both need the same edit when the
 * rules change.
 */
import type { Translation } from '../../section'
import type { serviceTexts } from '../en/manager.service'

/**
 * The deletion texts cover two separate effects: named packages stop being sold, and credits
 * customers already bought no longer work for the service. The help example counts credits, not
 * money: a package of 5 loses 1 per booking, leaving 4 after the first. The names slots take a
 * finished list, as the sentence adds only the closing full stop.
 */
export default {
  title: '服务管理',
  buttons: { add: '添加服务', packages: '套餐' },
  table: { empty: '未找到服务', group: '团体' },
  columns: {
    name: '名称',
    duration: '分钟',
    mode: '预约类型',
    capacity: '人数上限',
    price: '价格（{{sign}}）',
  },
  dialog: {
    editTitle: '编辑服务',
    duration: '时长（分钟）',
    price: '基础价格（{{sign}}）',
    ownTerms: '以下员工有单独的时长或价格，不受影响：{{names}}。',
    description: '描述',
    confirmDelete: '删除此服务？',
  },
  deletion: {
    packages: '以下套餐将停止销售：{{names}}。',
    credits: '客户已购买的套餐次数将无法再用于此服务。',
  },
  booking: {
    title: '预约设置',
    titleHelp: '选择此服务的预约方式，以及是否可使用套餐。',
    modes: { one_to_one: '一对一', group: '团体 / 课程' },
    modeHelp: '一对一：每个时段一位客户。团体/课程：在人数上限内可接待多位客户。',
    capacity: '默认人数上限',
    capacityHelp: '此团体服务每个时段的最多名额。',
  },
  packages: {
    allow: '允许使用套餐',
    allowHelp: '客户可用预付套餐的剩余次数预约此服务。',
    on: '客户可用预付套餐预约此服务。',
    off: '客户每次单独付款，不能使用套餐。',
    manage: '管理套餐',
    missing: '此服务还没有套餐模板，请在“套餐”中创建。',
  },
  help: {
    title: '服务设置帮助',
    intro: '服务可用于预约、课程和工作坊。请让每项服务清晰、易于预约。',
    sections: [
      {
        title: '快速开始',
        text: ['1) 填写客户易懂的服务名称和类别。', '2) 设置预约时显示的时长和基础价格。', '3) 选择预约类型并保存。'],
      },
      { title: '预约类型', text: ['一对一：每个时段一位客户。', '团体/课程：多位客户可预约同一时段，直至满员。'] },
      { title: '默认人数上限', text: ['为团体服务设置每个时段的名额。'] },
      {
        title: '允许使用套餐',
        text: ['客户可用套餐次数预约，无需每次付款。', '示例：“5 次面部护理 $400”套餐含 5 次，每次预约扣 1 次。'],
      },
      { title: '图片与描述', text: ['添加 1–3 张图片和简短描述，让客户了解服务内容。'] },
    ],
  },
  images: { title: '服务图片', empty: '暂无图片' },
  unassigned: {
    text: '以下服务尚未分配给任何员工，客户无法预约：{{names}}。',
    assign: '分配服务',
  },
  messages: {
    loadError: '服务加载失败',
    added: '服务已添加',
    updated: '服务已更新',
    deleted: '服务已删除',
  },
} satisfies Translation<typeof serviceTexts>
