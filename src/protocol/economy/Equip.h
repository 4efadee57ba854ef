#pragma once
// Equipment: wearing, dismantling, selling, enhancing and re-rolling it.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EIntensifyResult { 成功 = 0, 强化等级不发生变化 = 1, 强化等级减1 = 2, 装备碎裂 = 3 };

struct CLS_EquipIntensifyInfo {
  std::int32_t IntensityId{};  // the level that the next attempt reaches, or the top level
  float Atk{};
  float Def{};
  std::int32_t Hp{};
  float Inte{};
  float Break{};
  float IntensityAtk{};  // what the next level adds, as the four that follow
  float IntensityDef{};
  float IntensityInte{};
  std::int32_t IntensityHp{};
  float IntensityBreak{};
  std::int64_t Score{};
  std::int32_t Gold{};                             // the cost in silver
  std::vector<CLS_ItemNeedInfo> ListItemNeedInfo;  // empty at the top level
};

struct C2G_Equip_List {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_LIST;
};

struct G2C_Equip_List {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_LIST;
  std::int32_t PageIndex{};
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
};

struct C2G_Equip_WarriorList {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_WARRIORLIST;
  std::int64_t Id{};  // general
};

struct G2C_Equip_WarriorList {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_WARRIORLIST;
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;  // worn, by EEquipType
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;    // held, by their ids
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_WarriorAll {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_WARRIORALL;
};

struct G2C_Equip_WarriorAll {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_WARRIORALL;
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
};

struct C2G_Equip_WarriorWield {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_WARRIORWIELD;
  std::int64_t WarriorId{};
  std::vector<std::int64_t> ListEquipId;
};

struct G2C_Equip_WarriorWield {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_WARRIORWIELD;
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_WarriorRemove {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_WARRIORREMOVE;
  std::int64_t WarriorId{};
  std::vector<std::int32_t> ListEquipType;  // EEquipType
};

struct G2C_Equip_WarriorRemove {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_WARRIORREMOVE;
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_Resolve {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_RESOLVE;
  std::vector<std::int64_t> Id;
};

struct G2C_Equip_Resolve {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_RESOLVE;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_ResolveQuality {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_RESOLVEQUALITY;
  std::vector<std::int32_t> ListQuality;
};

struct G2C_Equip_ResolveQuality {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_RESOLVEQUALITY;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_Sell {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_SELL;
  std::vector<std::int64_t> Id;
};

struct G2C_Equip_Sell {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_SELL;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_Rename {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_RENAME;
  std::string MarkName;
};

struct G2C_Equip_Rename {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_RENAME;
};

struct C2G_Equip_IntensifyInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_INTENSIFYINFO;
  std::int64_t EquipUid{};
};

struct G2C_Equip_IntensifyInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_INTENSIFYINFO;
  CLS_EquipIntensifyInfo IntensityInfo;
};

struct C2G_Equip_Intensify {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_INTENSIFY;
  std::int64_t EquipUid{};
  bool UseProtect{};  // spend a protection rune
};

struct G2C_Equip_Intensify {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_INTENSIFY;
  std::int64_t EquipUid{};
  bool UseProtect{};
  CLS_EquipIntensifyInfo IntensityInfo;
  std::int32_t IntensifyResult{};  // EIntensifyResult
  std::vector<CLS_AwardItem> AwardItem;
};

struct C2G_Equip_ResetBase {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_RESETBASE;
  std::int64_t EquipUid{};
};

struct G2C_Equip_ResetBase {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_RESETBASE;
  CLS_EquipInfo EquipInfo;
};

struct C2G_Equip_ResetSuffix {
  static constexpr auto ProtocolId = EProtocolId::C2G_EQUIP_RESETSUFFIX;
  std::int64_t EquipUid{};
  std::vector<std::int32_t> ListResetLock;   // positions in ListSuffix that stay
  std::vector<std::int32_t> ListResetLock2;  // positions in ListSuffix2 that stay
};

struct G2C_Equip_ResetSuffix {
  static constexpr auto ProtocolId = EProtocolId::G2C_EQUIP_RESETSUFFIX;
  CLS_EquipInfo EquipInfo;
};
