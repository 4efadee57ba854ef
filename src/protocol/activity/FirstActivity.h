#pragma once
// The Jingzhou event, which takes place during the game's spring season: daily sign-in, a series of battles (Dispatch), a
// difficult battle (WuSheng), and a shop.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/StationRecords.h"
#include "protocol/message.h"

struct CLS_FirstActivity_SignInfo {
  bool bSign{};
  std::int32_t SignTotal{};
  std::vector<std::int32_t> ListAwardFlag;  // ids of the award boxes that the player has claimed
};

struct CLS_DispatchSection_Info {
  std::int32_t SectionId{};
  OrderedMap<std::int32_t, CLS_Station_InfoExt> DicStation;
  std::int64_t BoxState{};  // chests that the player has received, one bit for each chest
};

struct CLS_FirstActivity_DispatchInfo {
  bool bGetLastAward{};          // the player has claimed the award for winning all battles of the series
  std::int32_t DispatchTimes{};  // number of attempts left
  std::int32_t BuyTimes{};
  DateTime DtRecoverTime;  // when the player gets the next attempt
  OrderedMap<std::int32_t, CLS_DispatchSection_Info> DictInfo;
};

struct CLS_FirstActivity_WuShengInfo {
  std::int32_t FirstWinAward{};  // 0: not earned, 1: claimable, 2: claimed
  std::int32_t WuShengTimes{};   // number of attempts left
};

struct CLS_FirstActivity_ShopInfo {
  OrderedMap<std::int32_t, std::int32_t> DictInfo;  // number of purchases, keyed by ConfigActivityShop::Id
};

struct C2G_FirstActivity_Info : EmptyMessage<7500> {};

struct G2C_FirstActivity_Info {
  static constexpr EProtocolId ProtocolId{7501};
  std::int32_t state{};  // 1: open without a time limit, 2: closed, other values: open until TimeEnd
  DateTime TimeEnd;
  CLS_FirstActivity_SignInfo SignInfo;
  CLS_FirstActivity_DispatchInfo DispatchInfo;
  CLS_FirstActivity_WuShengInfo WuShengInfo;
  CLS_FirstActivity_ShopInfo ShopInfo;
};

struct C2G_FirstActivity_SignDaily : EmptyMessage<7502> {};

struct G2C_FirstActivity_SignDaily {
  static constexpr EProtocolId ProtocolId{7503};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_SignInfo SignInfo;
};

struct C2G_FirstActivity_SignAward {
  static constexpr EProtocolId ProtocolId{7504};
  std::int32_t Id{};
};

struct G2C_FirstActivity_SignAward {
  static constexpr EProtocolId ProtocolId{7505};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_SignInfo SignInfo;
};

struct C2G_FirstActivity_DispatchBattle {
  static constexpr EProtocolId ProtocolId{7506};
  std::int32_t StationId{};
};

struct G2C_FirstActivity_DispatchBattle {
  static constexpr EProtocolId ProtocolId{7507};
  std::int32_t StageId{};
};

struct C2G_FirstActivity_DispatchBalance {
  static constexpr EProtocolId ProtocolId{7508};
  std::int64_t BattleKey{};     // identifies the battle (G2C_Pve_GoBattle::BattleCode)
  std::int64_t StationState{};  // number of stars; the client always sends 3
  std::int32_t State{};         // 0: defeat, 1: victory (EBattleResult)
};

struct G2C_FirstActivity_DispatchBalance {
  static constexpr EProtocolId ProtocolId{7509};
  bool bWin{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_DispatchInfo DispatchInfo;
  CLS_FirstActivity_WuShengInfo WuShengInfo;
};

struct C2G_FirstActivity_DispatchBuyTimes : EmptyMessage<7510> {};

struct G2C_FirstActivity_DispatchBuyTimes {
  static constexpr EProtocolId ProtocolId{7511};
  CLS_FirstActivity_DispatchInfo DispatchInfo;
};

struct C2G_FirstActivity_DispatchBuyItem {
  static constexpr EProtocolId ProtocolId{7512};
  std::int32_t Num{};
};

struct G2C_FirstActivity_DispatchBuyItem {
  static constexpr EProtocolId ProtocolId{7513};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_FirstActivity_DispatchAward : EmptyMessage<7514> {};

struct G2C_FirstActivity_DispatchAward {
  static constexpr EProtocolId ProtocolId{7515};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_DispatchInfo DispatchInfo;
};

struct C2G_FirstActivity_DispatchFirstAward : EmptyMessage<7516> {};

struct G2C_FirstActivity_DispatchFirstAward {
  static constexpr EProtocolId ProtocolId{7517};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_WuShengInfo WuShengInfo;
};

struct C2G_FirstActivity_Buy {
  static constexpr EProtocolId ProtocolId{7518};
  std::int32_t Id{};
  std::int32_t Amount{};
};

struct G2C_FirstActivity_Buy {
  static constexpr EProtocolId ProtocolId{7519};
  std::int32_t Id{};
  std::vector<CLS_AwardItem> ListAward;
  CLS_FirstActivity_ShopInfo ShopInfo;
};
