#pragma once
// Battles against strong enemies, the "matchless generals". Victories give tokens, which the player spends in a special shop.
#include "protocol/core/ItemRecords.h"
#include "protocol/message.h"

struct CLS_UnmatchedShopInfo {
  OrderedMap<std::int32_t, std::int32_t> DictCanBuy;  // number of purchases left, keyed by ConfigShopUnmatched::Id
};

struct C2G_Unmatched_Info : EmptyMessage<8450> {};

struct G2C_Unmatched_Info {
  static constexpr EProtocolId ProtocolId{8451};
  std::vector<std::int32_t> ListDone;  // enemies that the player has defeated (ConfigUnmatchedWarriors::Id)
};

struct C2G_Unmatched_Battle {
  static constexpr EProtocolId ProtocolId{8452};
  std::int32_t ConfigId{};
};

struct G2C_Unmatched_Battle {
  static constexpr EProtocolId ProtocolId{8453};
  std::int32_t ConfigId{};
};

struct C2G_Unmatched_BattleEnd {
  static constexpr EProtocolId ProtocolId{8454};
  std::int32_t ConfigId{};
  std::int64_t BattleKey{};  // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int32_t State{};      // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_Unmatched_BattleEnd {
  static constexpr EProtocolId ProtocolId{8455};
  std::int32_t ConfigId{};
  std::int32_t State{};  // 0: defeat, 1: victory (EBattleResult)
  std::vector<std::int32_t> ListDone;
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Unmatched_ShopInfo : EmptyMessage<8457> {};

struct G2C_Unmatched_ShopInfo {
  static constexpr EProtocolId ProtocolId{8458};
  CLS_UnmatchedShopInfo ShopInfo;
};

struct C2G_Unmatched_ShopBuy {
  static constexpr EProtocolId ProtocolId{8459};
  std::int32_t ConfigId{};
  std::int32_t Amount{};
};

struct G2C_Unmatched_ShopBuy {
  static constexpr EProtocolId ProtocolId{8460};
  std::int32_t ConfigId{};
  std::int32_t Amount{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_UnmatchedShopInfo ShopInfo;
};
