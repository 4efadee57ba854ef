#pragma once
// The Chang'an event: clans sign up for a war zone and conquer its strongholds. Before the war, players can fight bandits.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"
#include "protocol/message.h"

enum class EBankState { 未开放 = 0, 报名前 = 1, 报名阶段 = 2, 正式阶段 = 3, 已结束 = 4 };

enum class EBankDefend { 未解锁 = 1, 已解锁 = 2, 已攻陷 = 3 };

struct CLS_BankTimeConf {
  std::int32_t BankVersion{};
  DateTime TimeVersionStart;
  DateTime TimeVersionEnd;
  DateTime TimeSignIn;  // start of the sign-up, which ends at TimeBegin
  DateTime TimeBegin;   // start of the war, which ends at TimeEnd
  DateTime TimeEnd;
  EBankState BankState{};
};

struct CLS_BankConf {
  std::int32_t BankPowerId{};  // level of difficulty
  std::int32_t PlayerRatio{};
  std::int64_t GoldShow{};
  std::int64_t GoldWall{};
  std::int64_t GoldArmy{};
  std::int64_t GoldAuction{};
  std::int64_t GoldShop{};
  std::int64_t GoldGift{};
  std::int64_t GoldDraw{};
};

struct CLS_BankInfo {
  bool IsCanFight{};
  bool IsSignUp{};
  std::int64_t GoldCoin{};
  std::int64_t GoldAuction{};
  std::int64_t GoldShop{};
  std::int64_t GoldGift{};
  std::int64_t GoldDraw{};
  std::int32_t ActiveTick{};     // number of fights against bandits that are left today
  std::int32_t ActiveAllTick{};  // number of the player's victories over bandits since the last war
  CLS_BankConf BankConf;
  CLS_BankTimeConf BankTimeConf;
};

struct CLS_WarZoneInfo {
  std::int32_t ConfigID{};
  EBankDefend BankDefend{};
  std::int64_t Hp{};
  std::int64_t ArmyHp{};
  float GoldWall{};
  float GoldArmy{};
};

struct CLS_BankTop {
  std::int64_t Uid{};     // player id or clan id
  std::int64_t HurtHp{};  // total damage to strongholds and their defenders
  std::int32_t Level{};
  std::string PlayerName;
  std::string GuildName;
  std::int32_t Country{};
  std::int32_t WarZone{};
};

struct CLS_BankCountryTop {
  std::int32_t Countryid{};
  std::int64_t HurtHp{};
  std::vector<CLS_PlayerData> TopThree;
  std::vector<CLS_BankTop> ListPlayerTop;
};

struct C2G_Bank_Info : EmptyMessage<8400> {};

struct G2C_Bank_Info {
  static constexpr EProtocolId ProtocolId{8401};
  CLS_BankInfo BankInfo;
};

struct C2G_Bank_SignIn {
  static constexpr EProtocolId ProtocolId{8402};
  std::int32_t WarZone{};
};

struct G2C_Bank_SignIn {
  static constexpr EProtocolId ProtocolId{8403};
  CLS_BankInfo BankInfo;
};

struct C2G_Bank_WarZone : EmptyMessage<8405> {};

struct G2C_Bank_WarZone {
  static constexpr EProtocolId ProtocolId{8406};
  std::vector<CLS_WarZoneInfo> ListWarZone;  // strongholds, which must be conquered in this order; the last one is the treasury
  std::vector<CLS_BankCountryTop> ListContribution;
  std::int32_t CountryId{};
  std::vector<bool> ListWelfareState;  // for each award box: true if the player has claimed it
  std::int64_t RecoveryTime{};         // ticks of 100 ns until the player gets another attempt; 0 or less: he has the maximum
  std::int64_t Ticks{};                // number of attempts left; each attack on a stronghold uses one
  std::int32_t BankPowerId{};
};

struct C2G_Bank_WarZoneAward {
  static constexpr EProtocolId ProtocolId{8407};
  std::int32_t ConfigID{};
};

struct G2C_Bank_WarZoneAward {
  static constexpr EProtocolId ProtocolId{8408};
  std::vector<CLS_AwardItem> ListAward;
  std::vector<bool> ListWelfareState;
};

struct C2G_Bank_WarZoneFight {
  static constexpr EProtocolId ProtocolId{8409};
  std::int32_t StrongHold{};  // the stronghold to attack (ConfigBankNew::Id)
};

struct G2C_Bank_WarZoneFight : EmptyMessage<8410> {};

struct C2G_Bank_WarZoneBalance {
  static constexpr EProtocolId ProtocolId{8411};
  std::int64_t HurtHp{};                                // damage to the wall
  std::int64_t HurtArmyHp{};                            // number of soldiers that the defenders have lost
  std::int64_t BattleKey{};                             // the battle's code, which the server sent in G2C_Pve_GoBattle
  OrderedMap<std::int64_t, std::int32_t> DictExpendHp;  // number of soldiers that the player has lost, keyed by general id
  std::int32_t State{};                                 // 1: the player has won, 0: he has lost (EBattleResult)
};

struct G2C_Bank_WarZoneBalance {
  static constexpr EProtocolId ProtocolId{8412};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Bank_RobberFight : EmptyMessage<8413> {};

struct G2C_Bank_RobberFight : EmptyMessage<8414> {};

struct C2G_Bank_RobberBalance {
  static constexpr EProtocolId ProtocolId{8415};
  std::int64_t BattleKey{};
  std::int32_t State{};  // 1: the player has won, 0: he has lost (EBattleResult)
};

struct G2C_Bank_RobberBalance {
  static constexpr EProtocolId ProtocolId{8416};
  std::vector<CLS_AwardItem> ListAward;
};

struct C2G_Bank_Top {
  static constexpr EProtocolId ProtocolId{8418};
  std::int32_t WarZoneID{};
};

struct G2C_Bank_Top {
  static constexpr EProtocolId ProtocolId{8419};
  std::vector<CLS_BankTop> ListGuildTop;
  std::vector<CLS_BankTop> ListPlayerTop;
};

struct C2G_Bank_TopCountry : EmptyMessage<8421> {};

struct G2C_Bank_TopCountry {
  static constexpr EProtocolId ProtocolId{8422};
  std::vector<CLS_BankCountryTop> ListTop;
};
