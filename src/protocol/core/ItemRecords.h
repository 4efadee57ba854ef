#pragma once
// Items, awards and offers of shops.
#include <cstdint>
#include <vector>

enum class EAwardType {
  银两 = 1,
  元宝 = 2,
  经验 = 3,
  军务积分 = 5,
  武神令 = 6,
  体力 = 8,
  竞技次数 = 9,
  木材 = 11,
  铁矿 = 13,
  粮草 = 15,
  金币 = 20,
  道具 = 21,
  武将 = 22,
  装备 = 23,
  绑定武将 = 24,
  声望 = 30,
  个人贡献 = 31,
  势力资金 = 32,
  武将经验 = 33,
  势力经验 = 34,
  势力豪礼宝箱经验 = 35,
  势力金币 = 36,
  军功 = 37,
  充值势力宝箱 = 38,
  活跃度 = 41,
  功勋 = 42,
  武神积分 = 61,
  匪寇次数 = 91,
  资源点次数 = 92,
  攻城集结次数 = 93,
  全兵种兵力 = 100,
  步兵兵力 = 101,
  骑兵兵力 = 102,
  弓兵兵力 = 103,
  城池均分金币 = 200,
  活动货币 = 300,
  老无双令 = 301,
  新无双令 = 302,
  积分春季 = 401,
  积分夏季 = 402,
  积分秋季 = 403,
  积分冬季 = 404,
  郡城积分 = 501,
  王城积分 = 502,
};

// What using an item does: UseEffect of ConfigItem, as far as the client asks for it.
enum class EUseEffect {
  行军加速道具 = 34,
  银两 = 201,
  木材 = 211,
  石料 = 212,
  铁矿 = 213,
  布匹 = 214,
  粮草 = 215,
  主角技能书碎片 = 411,
  武将技能书碎片 = 429,
  随机迁城令 = 901,
  充值势力宝箱 = 1001,
};

enum class EGoodsType {
  武器 = 101,
  铠甲 = 102,
  头盔 = 103,
  战靴 = 104,
  武将 = 201,
  武将将魂 = 301,
  装备材料 = 401,
  神装材料 = 501,
  道具 = 601,
  宝箱 = 1001,
};

// A stack in the bag.
struct CLS_ItemInfo {
  std::int32_t Id{};  // row of ConfigItem
  std::int32_t Count{};
};

struct CLS_AwardItem {
  EAwardType Type{};
  std::int32_t ConfigId{};  // of the item, general or piece of equipment
  std::int64_t Count{};
  std::int32_t Level{};
};

struct CLS_ListAwardItem {
  std::vector<CLS_AwardItem> ListAward;
};

struct CLS_ShopGoodsInfo {
  std::int32_t Id{};
  std::int32_t Count{};
  std::int32_t AmoutCanBuy{};  // -1: no limit
};

struct CLS_ItemNeedInfo {
  std::int32_t Id{};
  std::int32_t Count{};  // held
  std::int32_t CountNeed{};
};
