#pragma once
// Items, awards and shop goods, which many messages contain.
#include <cstdint>
#include <vector>

enum class EAwardType {
  银两 = 1,               // silver
  元宝 = 2,               // ingots
  经验 = 3,               // experience
  军务积分 = 5,           // points from military affairs
  武神令 = 6,             // tower tokens
  体力 = 8,               // stamina
  竞技次数 = 9,           // arena attempts
  木材 = 11,              // wood
  铁矿 = 13,              // iron
  粮草 = 15,              // grain
  金币 = 20,              // gold
  道具 = 21,              // an item
  武将 = 22,              // a general
  装备 = 23,              // a piece of equipment
  绑定武将 = 24,          // a general who can't be traded
  声望 = 30,              // renown
  个人贡献 = 31,          // the player's contribution points in his clan
  势力资金 = 32,          // clan funds
  武将经验 = 33,          // experience for generals
  势力经验 = 34,          // experience for the clan
  势力豪礼宝箱经验 = 35,  // progress towards the player's next luxury chest
  势力金币 = 36,          // clan gold
  军功 = 37,              // military merit
  充值势力宝箱 = 38,      // a chest for each member of the player's clan
  活跃度 = 41,            // activity points
  功勋 = 42,              // merit points
  武神积分 = 61,          // tower points
  匪寇次数 = 91,          // attempts to fight bandits
  资源点次数 = 92,        // attempts to fight for resource points (places on the world map that yield resources)
  攻城集结次数 = 93,      // number of times that the player can ask his clan to join a siege
  全兵种兵力 = 100,       // infantry, cavalry and archers
  步兵兵力 = 101,         // infantry
  骑兵兵力 = 102,         // cavalry
  弓兵兵力 = 103,         // archers
  城池均分金币 = 200,     // a city's gold, divided equally between players
  活动货币 = 300,         // currency of the Jingzhou event
  老无双令 = 301,         // old tokens for the shop of the matchless generals
  新无双令 = 302,         // new tokens for the shop of the matchless generals
  积分春季 = 401,         // season points for spring
  积分夏季 = 402,         // season points for summer
  积分秋季 = 403,         // season points for autumn
  积分冬季 = 404,         // season points for winter
  郡城积分 = 501,         // points in the contest for a county city
  王城积分 = 502,         // points in the contest for the royal city
};

// Some of the effects that an item can have when the player uses it (ConfigItem::UseEffect).
enum class EUseEffect {
  行军加速道具 = 34,     // speeds up a march
  银两 = 201,            // silver
  木材 = 211,            // wood
  石料 = 212,            // stone
  铁矿 = 213,            // iron
  布匹 = 214,            // cloth
  粮草 = 215,            // grain
  主角技能书碎片 = 411,  // fragments of a lord's skill book
  武将技能书碎片 = 429,  // fragments of a general's skill book
  随机迁城令 = 901,      // moves the player's exile base to a random position
  充值势力宝箱 = 1001,   // gives each member of the player's clan a chest
};

enum class EGoodsType {
  武器 = 101,      // weapons
  铠甲 = 102,      // armour
  头盔 = 103,      // helmets
  战靴 = 104,      // boots
  武将 = 201,      // generals
  武将将魂 = 301,  // souls; enough souls can be combined into a general
  装备材料 = 401,  // materials for equipment
  神装材料 = 501,  // materials for divine equipment
  道具 = 601,      // other items
  宝箱 = 1001,     // chests
};

struct CLS_ItemInfo {
  std::int32_t Id{};  // kind of item (ConfigItem::Id)
  std::int32_t Count{};
};

struct CLS_AwardItem {
  EAwardType Type{};
  std::int32_t ConfigId{};  // table row of the item, general or piece of equipment
  std::int64_t Count{};
  std::int32_t Level{};
};

struct CLS_ListAwardItem {
  std::vector<CLS_AwardItem> ListAward;
};

struct CLS_ShopGoodsInfo {
  std::int32_t Id{};
  std::int32_t Count{};  // amount of items; in the shops of clans and cities: number of purchases left
  // Number of purchases left; -1: no limit. In the shops of clans and cities: the total number of purchases allowed.
  std::int32_t AmoutCanBuy{};
};

struct CLS_ItemNeedInfo {
  std::int32_t Id{};
  std::int32_t Count{};  // amount that the player has
  std::int32_t CountNeed{};
};
