// Tests that messages have the lengths and ids that the servers expect.
#include <gtest/gtest.h>

#include <map>

#include "protocol/NetBitStream.h"
#include "protocol/activity/AcitvityRank.h"
#include "protocol/activity/Purchase.h"
#include "protocol/activity/Sign.h"
#include "protocol/activity/Task.h"
#include "protocol/core/Base.h"
#include "protocol/core/Buff.h"
#include "protocol/core/Info.h"
#include "protocol/core/Login.h"
#include "protocol/core/ServerTools.h"
#include "protocol/core/player_flags.h"
#include "protocol/economy/Auction.h"
#include "protocol/economy/City.h"
#include "protocol/economy/Draw.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Help.h"
#include "protocol/economy/Recruit.h"
#include "protocol/economy/Science.h"
#include "protocol/economy/Smith.h"
#include "protocol/economy/Wall.h"
#include "protocol/economy/Warrior.h"
#include "protocol/world/Affairs.h"
#include "protocol/world/Bandits.h"
#include "protocol/world/Bank.h"
#include "protocol/world/Metro.h"
#include "protocol/world/Season.h"
#include "protocol/world/SeasonCity.h"
#include "protocol/world/Theater.h"
#include "protocol/world/Thunt.h"

namespace {

// Writes a record with default values and compares the number of bytes. An empty text still takes
// two bytes for its length and an empty list or map four for its count, so the size is that of the
// fixed fields plus these prefixes. The message header isn't included. __PRETTY_FUNCTION__ puts
// the record's type into the output of a failure.
template <class Record>
void hasSize(std::size_t size) {
  NetBitStream stream;
  stream.Write(Record{});
  EXPECT_EQ(stream.BodyLength(), size) << __PRETTY_FUNCTION__;
}

// A changed length reveals a field that was added, removed or given another width, after which the
// fields behind it would be read from the wrong place. Two fields of the same width that trade
// places don't change it. Parts of messages need lines of their own, since a change inside a
// list's elements doesn't show in the length of a message whose list is empty.
TEST(Messages, EmptyMessagesHaveTheExpectedLength) {
  hasSize<CLS_WarriorInfo>(96);
  hasSize<CLS_EquipInfo>(50);
  hasSize<CLS_SkillInfo>(12);
  hasSize<CLS_EquipSuffix>(12);
  hasSize<CLS_WarriorCollect>(9);
  hasSize<CLS_AwardItem>(18);
  hasSize<CLS_PlayerData>(46);
  hasSize<CLS_Info_Base>(232);
  hasSize<CLS_Info_Misc>(270);
  hasSize<CLS_StrategyCityInfo>(72);
  hasSize<CLS_Station_InfoExt>(22);
  hasSize<CLS_UpdateInfoItem>(9);
  hasSize<CLS_GameNotify>(6);
  hasSize<CLS_ServerInfo>(38);
  hasSize<CLS_LoginStateInfo>(12);
  hasSize<CLS_BuffInfo>(12);
  hasSize<CLS_GtServerInfo>(29);
  hasSize<CLS_GtCityInfoCamp>(28);

  hasSize<CLS_EquipIntensifyInfo>(60);
  hasSize<CLS_SmithSimple>(13);
  hasSize<CLS_BuildingPlayerInfo>(151);
  hasSize<CLS_CampWallInfo>(44);
  hasSize<CLS_WallInfo>(12);
  hasSize<CLS_CityBuildingInfo>(16);
  hasSize<CLS_CityInfoBase>(26);
  hasSize<CLS_ResourcesInfo>(12);
  hasSize<CLS_MapEnemyInfo>(17);

  hasSize<CLS_BankTimeConf>(46);
  hasSize<CLS_BankConf>(64);
  hasSize<CLS_BankInfo>(160);
  hasSize<CLS_WarZoneInfo>(30);
  hasSize<CLS_BankCountryTop>(20);
  hasSize<CLS_SeasonInfoNotify>(60);
  hasSize<CLS_SeasonTop>(22);
  hasSize<CLS_MetroPvpInfo>(26);
  hasSize<CLS_Affairs>(36);
  hasSize<CLS_TheaterInfo>(30);
  hasSize<CLS_ThuntInfoTreasure>(33);
  hasSize<CLS_BanditsInfo>(12);
  hasSize<CLS_BanditsArmyInfo>(39);

  hasSize<CLS_AcitvityRank_Info>(41);
  hasSize<CLS_SignInfo>(29);
  hasSize<CLS_TaskInfo>(31);
  hasSize<CLS_PurchaseData>(13);

  hasSize<All_Base_Ping>(8);
  hasSize<G2C_Info_GetAll>(506);
  hasSize<G2C_Info_PushUpdate>(12);
  hasSize<G2C_Info_NotifyLevelUp>(52);
  hasSize<C2G_Info_ChangeFlagClient>(8);
  hasSize<G2C_Auction_Onsale>(12);
  hasSize<G2C_Draw_GetInfo>(8);
  hasSize<G2C_Warrior_UpLevelNew>(16);
  hasSize<G2C_Science_Learn>(29);
  hasSize<G2C_Recruit_Info>(25);
  hasSize<G2C_Recruit_Start>(29);
  hasSize<G2C_Recruit_NotifyComplete>(151);
  hasSize<G2C_Wall_Info>(16);
  hasSize<G2C_Help_Fast>(79);
  hasSize<G2C_Bank_WarZone>(36);
  hasSize<C2G_Bank_WarZoneBalance>(32);
  hasSize<G2C_Season_Top>(6);
  hasSize<C2G_SeasonCity_GetAward>(4);
}

TEST(Messages, MissingFlagsAreReadAsUnset) {
  CLS_Info_Misc misc;
  EXPECT_EQ(misc[EFlagInt::未读邮件数目], 0);
  EXPECT_FALSE(misc[EFlagBool::木材已满]);
  // Setting a flag again must replace its entry: 3 and then 2 leave one entry with the value 2.
  misc.set(EFlagInt::未读邮件数目, 3);
  misc.set(EFlagInt::未读邮件数目, 2);
  EXPECT_EQ(misc[EFlagInt::未读邮件数目], 2);
  EXPECT_EQ(misc.DictFlagInt.size(), 1u);
}

// The client adds 1 to a request's id to find the answer that belongs to it.
TEST(Messages, AnAnswersIdIsItsRequestsPlusOne) {
  std::map<std::string, int> ids;
  // If two types had the same name, the later one would replace the earlier here.
  for (const auto& type : messageTypes()) ids[type.name] = int(type.id);
  int answers = 0;
  for (const auto& [name, id] : ids) {
    if (name.substr(1, 3) != "2C_") continue;  // skips messages that aren't sent to the client
    // Swaps the two sides in the name: G2C_FRIEND_APPLY gives "C2" + "G" + "_FRIEND_APPLY". That
    // request has the id 1506, so its answer would need 1507.
    const auto request = ids.find("C2" + name.substr(0, 1) + name.substr(3));
    if (request == ids.end()) continue;  // not an answer: the server sends this message without a request
    EXPECT_EQ(id, request->second + 1) << name;
    ++answers;
  }
  // Guards against a loop that compares nothing, for example because the names are spelt in
  // another way.
  EXPECT_GT(answers, 400);
}

}  // namespace
