#pragma once
// The unmatched generals: a chain of stages with a shop of its own.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_UnmatchedShopInfo {
  OrderedMap<std::int32_t, std::int32_t> DictCanBuy;  // what each offer has left; an absent one has its full limit
};

struct C2G_Unmatched_Info {
  static constexpr auto ProtocolId = EProtocolId::C2G_UNMATCHED_INFO;
};

struct G2C_Unmatched_Info {
  static constexpr auto ProtocolId = EProtocolId::G2C_UNMATCHED_INFO;
  std::vector<std::int32_t> ListDone;  // stages cleared
};

struct C2G_Unmatched_Battle {
  static constexpr auto ProtocolId = EProtocolId::C2G_UNMATCHED_BATTLE;
  std::int32_t ConfigId{};
};

struct G2C_Unmatched_Battle {
  static constexpr auto ProtocolId = EProtocolId::G2C_UNMATCHED_BATTLE;
  std::int32_t ConfigId{};
};

struct C2G_Unmatched_BattleEnd {
  static constexpr auto ProtocolId = EProtocolId::C2G_UNMATCHED_BATTLEEND;
  std::int32_t ConfigId{};
  std::int64_t BattleKey{};  // BattleCode of G2C_Pve_GoBattle
  std::int32_t State{};      // EBattleResult
};

struct G2C_Unmatched_BattleEnd {
  static constexpr auto ProtocolId = EProtocolId::G2C_UNMATCHED_BATTLEEND;
  std::int32_t ConfigId{};
  std::int32_t State{};  // EBattleResult
  std::vector<std::int32_t> ListDone;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Unmatched_ShopInfo {
  static constexpr auto ProtocolId = EProtocolId::C2G_UNMATCHED_SHOPINFO;
};

struct G2C_Unmatched_ShopInfo {
  static constexpr auto ProtocolId = EProtocolId::G2C_UNMATCHED_SHOPINFO;
  CLS_UnmatchedShopInfo ShopInfo;
};

struct C2G_Unmatched_ShopBuy {
  static constexpr auto ProtocolId = EProtocolId::C2G_UNMATCHED_SHOPBUY;
  std::int32_t ConfigId{};
  std::int32_t Amount{};
};

struct G2C_Unmatched_ShopBuy {
  static constexpr auto ProtocolId = EProtocolId::G2C_UNMATCHED_SHOPBUY;
  std::int32_t ConfigId{};
  std::int32_t Amount{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_UnmatchedShopInfo ShopInfo;
};
