#pragma once
// The generals' equipment: wearing, dismantling, selling, enhancing and recasting it. Recasting gives equipment new random
// attributes.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EIntensifyResult { 成功 = 0, 强化等级不发生变化 = 1, 强化等级减1 = 2, 装备碎裂 = 3 };

struct CLS_EquipIntensifyInfo {
  std::int32_t IntensityId{};  // next enhancement level, or the current level if there is no higher one
  float Atk{};
  float Def{};
  std::int32_t Hp{};
  float Inte{};
  float Break{};
  // IntensityAtk to IntensityBreak: how much the next enhancement level increases the attributes
  float IntensityAtk{};
  float IntensityDef{};
  float IntensityInte{};
  std::int32_t IntensityHp{};
  float IntensityBreak{};
  std::int64_t Score{};
  std::int32_t Gold{};                             // price in silver, despite the name
  std::vector<CLS_ItemNeedInfo> ListItemNeedInfo;  // materials for the next level; empty at the highest level
};

struct C2G_Equip_List : EmptyMessage<2100> {};

struct G2C_Equip_List {
  static constexpr EProtocolId ProtocolId{2101};
  std::int32_t PageIndex{};
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
};

struct C2G_Equip_WarriorList {
  static constexpr EProtocolId ProtocolId{2102};
  std::int64_t Id{};  // id of the general
};

struct G2C_Equip_WarriorList {
  static constexpr EProtocolId ProtocolId{2103};
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;  // equipment that the general wears, keyed by EEquipType
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;    // equipment in the bag, keyed by id
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_WarriorAll : EmptyMessage<2104> {};

struct G2C_Equip_WarriorAll {
  static constexpr EProtocolId ProtocolId{2105};
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
};

struct C2G_Equip_WarriorWield {
  static constexpr EProtocolId ProtocolId{2106};
  std::int64_t WarriorId{};
  std::vector<std::int64_t> ListEquipId;
};

struct G2C_Equip_WarriorWield {
  static constexpr EProtocolId ProtocolId{2107};
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_WarriorRemove {
  static constexpr EProtocolId ProtocolId{2108};
  std::int64_t WarriorId{};
  std::vector<std::int32_t> ListEquipType;  // types of the equipment to take off (EEquipType)
};

struct G2C_Equip_WarriorRemove {
  static constexpr EProtocolId ProtocolId{2109};
  OrderedMap<std::int32_t, CLS_EquipInfo> DictEquiped;
  OrderedMap<std::int64_t, CLS_EquipInfo> DictEquip;
  CLS_WarriorInfo WarriorInfo;
};

struct C2G_Equip_Resolve {
  static constexpr EProtocolId ProtocolId{2110};
  std::vector<std::int64_t> Id;
};

struct G2C_Equip_Resolve {
  static constexpr EProtocolId ProtocolId{2111};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_ResolveQuality {
  static constexpr EProtocolId ProtocolId{2112};
  std::vector<std::int32_t> ListQuality;
};

struct G2C_Equip_ResolveQuality {
  static constexpr EProtocolId ProtocolId{2113};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_Sell {
  static constexpr EProtocolId ProtocolId{2114};
  std::vector<std::int64_t> Id;
};

struct G2C_Equip_Sell {
  static constexpr EProtocolId ProtocolId{2115};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Equip_Rename {
  static constexpr EProtocolId ProtocolId{2116};
  std::string MarkName;
};

struct G2C_Equip_Rename : EmptyMessage<2117> {};

struct C2G_Equip_IntensifyInfo {
  static constexpr EProtocolId ProtocolId{2118};
  std::int64_t EquipUid{};
};

struct G2C_Equip_IntensifyInfo {
  static constexpr EProtocolId ProtocolId{2119};
  CLS_EquipIntensifyInfo IntensityInfo;
};

struct C2G_Equip_Intensify {
  static constexpr EProtocolId ProtocolId{2120};
  std::int64_t EquipUid{};
  bool UseProtect{};  // use a protection rune, so that a failure doesn't damage the equipment
};

struct G2C_Equip_Intensify {
  static constexpr EProtocolId ProtocolId{2121};
  std::int64_t EquipUid{};
  bool UseProtect{};
  CLS_EquipIntensifyInfo IntensityInfo;
  std::int32_t IntensifyResult{};  // success, or the effect of a failure (EIntensifyResult)
  std::vector<CLS_AwardItem> AwardItem;
};

struct C2G_Equip_ResetBase {
  static constexpr EProtocolId ProtocolId{2123};
  std::int64_t EquipUid{};
};

struct G2C_Equip_ResetBase {
  static constexpr EProtocolId ProtocolId{2124};
  CLS_EquipInfo EquipInfo;
};

struct C2G_Equip_ResetSuffix {
  static constexpr EProtocolId ProtocolId{2125};
  std::int64_t EquipUid{};
  std::vector<std::int32_t> ListResetLock;   // affixes (extra attributes) to keep: indexes in CLS_EquipInfo::ListSuffix
  std::vector<std::int32_t> ListResetLock2;  // affixes (extra attributes) to keep: indexes in CLS_EquipInfo::ListSuffix2
};

struct G2C_Equip_ResetSuffix {
  static constexpr EProtocolId ProtocolId{2126};
  CLS_EquipInfo EquipInfo;
};
