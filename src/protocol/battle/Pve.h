#pragma once
// Line-ups of generals for battles. The server saves one line-up for each ETeamType. The messages change a line-up, buy
// missing soldiers, and confirm the line-up before a battle.
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class ETeamType {
  剧情副本 = 1,       // story
  资源点系统 = 2,     // resource points on the world map
  势力boss = 3,       // clan boss
  武神塔 = 4,         // tower
  竞技场防守 = 5,     // arena, defence
  竞技场进攻 = 6,     // arena, attack
  城战系统 = 7,       // sieges
  长安夺宝 = 8,       // Chang'an event
  清剿匪盗 = 9,       // bandits of the Chang'an event
  征讨匪寇 = 10,      // bandits
  荆州急报 = 11,      // Jingzhou event
  荆州急报高难 = 12,  // Jingzhou event, hard
  演武厅 = 13,        // drill hall (battles between players)
  流亡军防守 = 14,    // exile map (bases of players), defence
  流亡军进攻 = 15,    // exile map, attack
  流亡军支援 = 16,    // exile map, support for an ally
  王城争夺预赛 = 17,  // royal city, preliminary stage
  王城争夺正赛 = 18,  // royal city, main stage
  挑战副本 = 19,      // challenges
  摸金寻宝 = 20,      // treasure hunt
  讨伐蛮夷 = 21,      // barbarians
  无双猛将 = 22,      // matchless generals
};

enum class EBattleResult { 失败 = 0, 胜利 = 1 };

struct CLS_PveTypeArmyInfo {
  std::int32_t PveType{};  // kind of battle (ETeamType)
  // Ids of generals, keyed by position. Generals at positions 0 to 5 fight from the start, generals at 6 to 9 can join later.
  OrderedMap<std::int32_t, std::int64_t> DictWarrior;
};

struct C2G_Pve_ArmyInfo {
  static constexpr EProtocolId ProtocolId{8003};
  std::int32_t PveType{};  // kind of battle (ETeamType)
};

struct G2C_Pve_ArmyInfo {
  static constexpr EProtocolId ProtocolId{8004};
  CLS_PveTypeArmyInfo ArmyInfo;
};

struct C2G_Pve_ArmyChange {
  static constexpr EProtocolId ProtocolId{8005};
  CLS_PveTypeArmyInfo ArmyInfo;
};

struct G2C_Pve_ArmyChange {
  static constexpr EProtocolId ProtocolId{8006};
  CLS_PveTypeArmyInfo ArmyInfo;
};

struct C2G_Pve_GoBattle {
  static constexpr EProtocolId ProtocolId{8007};
  std::int32_t PveType{};  // kind of battle (ETeamType)
  // Id of the level (story, Jingzhou event), stronghold (Chang'an event) or guard (royal city, preliminary stage); otherwise 0.
  std::int32_t BattleId{};
};

struct G2C_Pve_GoBattle {
  static constexpr EProtocolId ProtocolId{8008};
  std::int32_t PveType{};  // kind of battle (ETeamType)
  std::int32_t BattleId{};
  std::int64_t BattleCode{};                              // most results contain this code: see battle_kinds.cpp
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // keyed by position in the line-up
};

struct G2C_Pve_BattleBalance {
  static constexpr EProtocolId ProtocolId{8009};
  std::int32_t PveType{};                                 // kind of battle (ETeamType)
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;  // the player's generals after the battle
};

struct C2G_Pve_SupplyInfo {
  static constexpr EProtocolId ProtocolId{8010};
  std::int32_t PveType{};  // kind of battle (ETeamType)
};

struct G2C_Pve_SupplyInfo {
  static constexpr EProtocolId ProtocolId{8011};
  std::int32_t PveType{};  // kind of battle (ETeamType)
  std::int64_t NeedGem{};
};

struct C2G_Pve_Supply {
  static constexpr EProtocolId ProtocolId{8012};
  std::int32_t PveType{};  // kind of battle (ETeamType)
};

struct G2C_Pve_Supply {
  static constexpr EProtocolId ProtocolId{8013};
  std::int32_t PveType{};  // kind of battle (ETeamType)
};
