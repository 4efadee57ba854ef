#pragma once
// Keys of the flags in CLS_Info_Misc. They have their own header, so that a new flag only recompiles code that uses flags.

// Types of the flags that the client stores on the server. The key of a flag is type * 10000 + index.
enum class EUserInfoMiscFlag {
  新手引导 = 0,          // beginner's guide
  地图收藏 = 1,          // bookmarked cities
  战斗引导 = 2,          // guide for battles
  自动战斗 = 3,          // automatic battles
  系统引导 = 4,          // guides for features
  剧情播放 = 5,          // conversations of the story that were already shown
  类型基础数值 = 10000,  // not a type, but the factor 10000 in the keys of the flags
};

enum class EFlagInt {
  未读邮件数目 = 1,          // number of unread mails
  长安夺宝活动状态 = 2,      // 1 while the Chang'an event takes place
  武将背包当前已买ID = 3,    // last purchase that raised the maximum number of generals (ConfigWarriorBag::id)
  当前武将数目 = 4,          // number of generals
  武将背包上限 = 5,          // maximum number of generals
  福利完成数目 = 6,          // number of claimable awards in welfare events
  章节宝箱可领的章节ID = 7,  // chapter of the story with a claimable chest; 0: none
  最大关卡ID = 8,            // furthest level won in the story on normal difficulty (ConfigStation::Id)
  最大困难关卡ID = 9,        // furthest level won in the story on hard difficulty (ConfigStation::Id)
  军务数目进行中 = 10,       // number of military affairs in progress
  军务数目已完成可领 = 11,   // number of military affairs with a claimable award
  累计充值领取标识 = 12,     // award for the total of all purchases: 1 claimable, -1 all claimed
  首充奖励领取标识 = 13,     // award for the first purchase: 1 claimable, -1 claimed
};

enum class EFlagBool {
  木材已满 = 1,               // wood storage is full
  铁矿已满 = 2,               // iron storage is full
  粮草已满 = 3,               // grain storage is full
  可以签到 = 4,               // daily sign-in award is claimable
  好友提示 = 5,               // player has friend requests
  好友体力提示 = 6,           // friends have sent stamina
  私聊提示 = 7,               // player has unread private messages
  福利开启 = 8,               // welfare events are open
  七日试炼开启 = 9,           // seven-day tasks are open
  七日试炼可领 = 10,          // seven-day task award is claimable
  七日登录开启 = 11,          // seven-day login awards are open
  七日登录可领 = 12,          // seven-day login award is claimable
  日常任务可领 = 13,          // daily task award is claimable
  日常任务活跃奖励可领 = 14,  // award for daily or weekly activity is claimable
  章节任务可领 = 15,          // chapter task award is claimable
  体力领取标识 = 16,          // free stamina is claimable
  每日礼包领取标识 = 17,      // free daily gift bag is claimable
  开服第一活动标识 = 18,      // first event on a new server; the client doesn't use this flag
  荆州急报是否开启 = 19,      // Jingzhou event is open
  等级礼包领取标识 = 20,      // player can buy a gift bag for his level
  限时礼包领取标识 = 21,      // timed gift bag is claimable
  成长基金领取标识 = 22,      // growth fund award is claimable
  限时累计充值领取标识 = 23,  // player can claim an award for the total of his purchases during a timed offer
  冲榜活动奖励可领取 = 24,    // award of a competition for ranks is claimable
  冲榜活动是否开启 = 25,      // competitions for ranks are open
  特色活动是否开启 = 26,      // special events are open
  是否显示势力邀请按钮 = 27,  // a clan has invited the player
  伤兵补偿标识 = 28,          // compensation for wounded soldiers is claimable
};
