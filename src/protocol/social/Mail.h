#pragma once
// The player's mails: messages, battle reports and scouting reports. Mails can have attached items.
#include "protocol/core/ItemRecords.h"
#include "protocol/core/MapRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

enum class EMailType {
  系统邮件 = 0,                     // from the system
  普通邮件 = 1,                     // from a player
  势力邮件 = 2,                     // from the clan
  战报邮件 = 31,                    // battle report
  战报邮件征讨匪寇胜利 = 32,        // fight against bandits: won
  战报邮件征讨匪寇失败 = 33,        // fight against bandits: lost
  战报邮件流亡军进攻胜利 = 34,      // attack on another player's base: won
  战报邮件流亡军进攻失败 = 35,      // attack on another player's base: lost
  战报邮件流亡军防守胜利 = 36,      // defence of the player's base: won
  战报邮件流亡军防守失败 = 37,      // defence of the player's base: lost
  战报邮件流亡军进攻支援胜利 = 38,  // attack on a base that other players help to defend: won
  战报邮件流亡军进攻支援失败 = 39,  // attack on a base that other players help to defend: lost
  战报邮件流亡军支援胜利 = 40,      // defence of a base by its owner and other players: won
  战报邮件流亡军支援失败 = 41,      // defence of a base by its owner and other players: lost
  侦查邮件被侦查 = 51,              // another player has sent scouts to this player's base
  侦查邮件侦查成功 = 52,            // the player's scouts have succeeded
  侦查邮件侦查失败 = 53,            // the player's scouts have failed
};

struct CLS_MailInfo {
  std::int64_t Id{};
  EMailType MailType{};
  std::string Title;
  bool HasAttachments{};
  bool Readed{};
  bool Got{};  // the player has already received the attached items
  bool Saved{};
  DateTime CreateTime;
  bool Sended{};  // true if the player has sent this mail, false if he has received it
  std::string ReceiveName;
  std::string SenderName;
};

struct CLS_MailInfoBattleRole {
  std::int64_t Uid{};
  std::string Name;
  std::int32_t StateId{};  // this player's home state on the world map (ConfigState::Id)
  std::int32_t StateIdPersonal{};
  std::int32_t HeadIndex{};
  std::int32_t Level{};
  std::string GuildName;
  bool IsWin{};
  std::int32_t Soldier{};       // soldiers before the battle
  std::int32_t SoldierAlive{};  // soldiers after the battle
  std::int32_t CombatPower{};
  std::int64_t LostWood{};
  std::int64_t LostIron{};
  std::int64_t LostFood{};
};

struct CLS_MailInfoBattle {
  CLS_MailInfoBattleRole RoleAtt;
  CLS_MailInfoBattleRole RoleDef;
};

struct CLS_MailInfoScout {
  std::int64_t Uid{};
  std::string Name;
  std::int32_t StateId{};  // this player's home state on the world map (ConfigState::Id)
  std::int32_t HeadIndex{};
  std::int32_t Level{};
  std::string GuildName;
  CLS_ExileIndex ExileIndex;
  std::int32_t ScoutLevel{};  // 2: the report contains CombatPower, 3: also the resources, 4: also the generals
  std::int32_t Soldier{};
  std::int32_t CombatPower{};
  // UnsafeWood, UnsafeIron, UnsafeFood: resources that attackers can plunder
  std::int64_t UnsafeWood{};
  std::int64_t UnsafeIron{};
  std::int64_t UnsafeFood{};
  OrderedMap<std::int32_t, CLS_WarriorInfo> DictWarrior;
};

struct CLS_MailInfoDetails {
  std::int64_t Id{};
  CLS_MailInfo MailInfo;
  std::string Body;                            // the mail's text, or its key in the language table
  std::vector<CLS_AwardItem> listAward;        // attached items; in a battle report, the awards of the battle
  std::vector<CLS_MailInfoBattle> ListBattle;  // one entry in battle reports, otherwise empty
  std::vector<CLS_MailInfoScout> ListScout;    // one entry in scouting reports, otherwise empty
};

struct CLS_MailInfoSend {
  EMailType MailType{};
  std::string Title;
  std::string Body;
  std::string SenderName;
  std::string ReceiveName;
};

struct C2G_Mail_List : EmptyMessage<1300> {};

struct G2C_Mail_List {
  static constexpr EProtocolId ProtocolId{1301};
  std::vector<CLS_MailInfo> ListMail;
};

struct C2G_Mail_Read {
  static constexpr EProtocolId ProtocolId{1302};
  std::int64_t Id{};
};

struct G2C_Mail_Read {
  static constexpr EProtocolId ProtocolId{1303};
  std::int64_t Id{};
  CLS_MailInfoDetails Details;
};

struct C2G_Mail_Get {
  static constexpr EProtocolId ProtocolId{1304};
  std::int64_t Id{};
};

struct G2C_Mail_Get {
  static constexpr EProtocolId ProtocolId{1305};
  std::int64_t Id{};
  std::vector<CLS_AwardItem> listAward;
};

struct C2G_Mail_GetAll : EmptyMessage<1306> {};

struct G2C_Mail_GetAll {
  static constexpr EProtocolId ProtocolId{1307};
  std::vector<CLS_AwardItem> listAward;
};

struct C2G_Mail_Delete {
  static constexpr EProtocolId ProtocolId{1308};
  std::int64_t Id{};
};

struct G2C_Mail_Delete {
  static constexpr EProtocolId ProtocolId{1309};
  std::int64_t Id{};
};

struct C2G_Mail_DeleteReaded {
  static constexpr EProtocolId ProtocolId{1310};
  std::int16_t MailType{};
};

struct G2C_Mail_DeleteReaded {
  static constexpr EProtocolId ProtocolId{1311};
  std::vector<CLS_MailInfo> ListMail;
};

struct C2G_Mail_Save {
  static constexpr EProtocolId ProtocolId{1312};
  std::int64_t Id{};
};

struct G2C_Mail_Save {
  static constexpr EProtocolId ProtocolId{1313};
  std::int64_t Id{};
};

struct C2G_Mail_Send {
  static constexpr EProtocolId ProtocolId{1314};
  CLS_MailInfoSend MailInfoSend;
};

struct G2C_Mail_Send {
  static constexpr EProtocolId ProtocolId{1315};
  CLS_MailInfo MailInfo;
};
