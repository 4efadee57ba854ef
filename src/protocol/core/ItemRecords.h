#pragma once
// Items, awards and offers of shops.
#include <cstdint>
#include <vector>

enum class EAwardType {
  银两 = 1,               // silver
  元宝 = 2,               // ingots
  经验 = 3,               // experience
  军务积分 = 5,           // points of affairs
  武神令 = 6,             // tokens of the tower
  体力 = 8,               // stamina
  竞技次数 = 9,           // arena fights
  木材 = 11,              // wood
  铁矿 = 13,              // iron
  粮草 = 15,              // grain
  金币 = 20,              // gold
  道具 = 21,              // an item
  武将 = 22,              // a general
  装备 = 23,              // a piece of equipment
  绑定武将 = 24,          // a bound general
  声望 = 30,              // renown
  个人贡献 = 31,          // own merit in the clan
  势力资金 = 32,          // the clan's funds
  武将经验 = 33,          // experience for generals
  势力经验 = 34,          // for the clan
  势力豪礼宝箱经验 = 35,  // for its chests
  势力金币 = 36,          // its gold
  军功 = 37,              // military merit
  充值势力宝箱 = 38,      // clan chest for a charge
  活跃度 = 41,            // activity
  功勋 = 42,              // deeds
  武神积分 = 61,          // tower points
  匪寇次数 = 91,          // bandit fights
  资源点次数 = 92,        // resource point fights
  攻城集结次数 = 93,      // calls to a siege
  全兵种兵力 = 100,       // soldiers of all arms
  步兵兵力 = 101,         // infantry
  骑兵兵力 = 102,         // cavalry
  弓兵兵力 = 103,         // archers
  城池均分金币 = 200,     // share of a city's gold
  活动货币 = 300,         // event money
  老无双令 = 301,         // tokens of the matchless, old
  新无双令 = 302,         // new
  积分春季 = 401,         // season points: spring
  积分夏季 = 402,         // summer
  积分秋季 = 403,         // autumn
  积分冬季 = 404,         // winter
  郡城积分 = 501,         // points of a county
  王城积分 = 502,         // of the royal city
};

// What using an item does: UseEffect of ConfigItem, as far as the client asks for it.
enum class EUseEffect {
  行军加速道具 = 34,     // hurries a march
  银两 = 201,            // silver
  木材 = 211,            // wood
  石料 = 212,            // stone
  铁矿 = 213,            // iron
  布匹 = 214,            // cloth
  粮草 = 215,            // grain
  主角技能书碎片 = 411,  // pieces of a lord's skill
  武将技能书碎片 = 429,  // of a general's
  随机迁城令 = 901,      // moves the base anywhere
  充值势力宝箱 = 1001,   // clan chest
};

enum class EGoodsType {
  武器 = 101,      // weapons
  铠甲 = 102,      // armour
  头盔 = 103,      // helmets
  战靴 = 104,      // boots
  武将 = 201,      // generals
  武将将魂 = 301,  // their souls
  装备材料 = 401,  // materials
  神装材料 = 501,  // for divine pieces
  道具 = 601,      // items
  宝箱 = 1001,     // chests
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
