// Tests the screens of the smithy, where players make and improve equipment. Uses the game's real layouts.
#include "data/UserDataManagerServer.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "engine/input.h"
#include "features/smithy/EnhancePanel.h"
#include "features/smithy/RecastPanel.h"
#include "features/smithy/recipes.h"
#include "handlers_fixture.h"
#include "tables_fixture.h"
#include "ui/EquipList.h"
#include "ui/UIManager.h"

namespace {

// Opens the real page of the smithy for a player who owns one sword with the id 9, three pieces of
// ore and 1000 silver. Each test then opens the panel it needs and plays the part of the server.
class Smithy : public WithHandlers {
protected:
  Smithy() {
    giveTable("ConfigEquip",
              "['1'] = {Id = 1, Name = 'sword', Icon = 'icon_equip_weapon', EquipType = 11, Quality = 2, "
              "IntensifyMax = 20}");
    giveTable("ConfigItem", "['5'] = {Id = 5, Name = 'ore', Icon = 'icon_ore', Quality = 1}");
    auto& player = UserDataManager::Instance();
    player.UserInfoBase = CLS_Info_Base{.Silver = 1000};
    player.UserBagClsItemInfos = {{5, 3}};
    MainManager::UI().OpenUI("Page_WorkShop", EUIOderType::StackUI);
    frames(3);
    // Just the empty path passes the comparison, so the root stays active and both panels start
    // hidden.
    for (const auto* panel : {"", "/Tran_EquipDetail", "/Tran_WashPractice"}) find(panel).setActive(*panel == 0);
    const auto equip = std::make_shared<CLS_EquipInfo>(CLS_EquipInfo{.Id = 9, .ConfigId = 1});
    player.WarriorEquip.insert(9, equip);
    // The piece and the player's equipment share one object, so a change through piece.mInfo also
    // changes what the player owns. The row comes from the table given above, which must therefore
    // be filled first.
    piece = {.mInfo = equip, .row = ConfigUtil::mConfigEquipData[1]};
  }

  // Paths start at Tran_Intensify, and an empty path returns that node itself. The result page
  // lies beside it, so result() goes through the parent.
  static Node& find(const std::string& path) {
    return *MainManager::UI().GetTargetUI("Page_WorkShop")->mUIShowObj->find("Tran_Intensify" + path);
  }
  static Node& result() { return *find("").parent()->find("Tran_Result/Tran_StrengSuccess"); }
  // The frames before the tap let the layout settle, and those after it let the panel react.
  void tap(const std::string& path) {
    frames(2);
    input().tap(find(path));
    frames(10);
  }
  // Describes a piece that has reached a level. IntensityId is the next level, so level(4)
  // contains 5 and an attack of 40. An attempt costs 100 silver and as many pieces of ore as need
  // says.
  static CLS_EquipIntensifyInfo level(int reached, int need = 1) {
    return {.IntensityId = reached + 1,
            .Atk = float(10 * reached),
            .IntensityAtk = 10,
            .Gold = 100,
            .ListItemNeedInfo = {{5, 3, need}}};
  }
  void answer(int reached, EIntensifyResult result = EIntensifyResult::成功) {
    receive(G2C_Equip_Intensify{.EquipUid = 9, .IntensityInfo = level(reached), .IntensifyResult = int(result)});
    frames(2);
  }

  WorkShopEquipInfo piece;
};

TEST_F(Smithy, EnhancementRepeatsWhileThePieceIsSafe) {
  const Names once{"C2G_EQUIP_INTENSIFY"};
  find("/Tran_EquipDetail").get<EnhancePanel>()->show(&piece);
  receive(G2C_Equip_IntensifyInfo{level(4)});
  // Forgets what opening the panel has sent, so that the checks count attempts alone.
  sent.clear();
  tap("/Tran_EquipDetail/Tran_buttons/Btn_OneKeyIntensify");
  EXPECT_EQ(sent, once);
  answer(4, EIntensifyResult::强化等级不发生变化);
  EXPECT_EQ(sent, once);  // the attempt has failed; the next one starts after a pause
  frames(60);
  // Two requests are the first attempt and its repetition. The exchange also empties the record,
  // so the next check starts from zero.
  EXPECT_EQ(std::exchange(sent, {}).size(), 2u);
  answer(5);
  frames(60);
  EXPECT_EQ(std::exchange(sent, {}), once);
  answer(6);  // from level 6 on, a failed attempt can damage equipment of this quality, so the client doesn't try again
  frames(60);
  EXPECT_EQ(sent, Names{});
  // The repetition must also end its own state, not merely stop sending.
  EXPECT_FALSE(UIDataManager::OneKeyIntensifing);
  tap("/Tran_EquipDetail/Tran_buttons/Btn_Intensify");
  frames(30);
  EXPECT_EQ(sent, Names{}) << "a question warns the player that the piece can be damaged";
}

// On a slow connection, the remaining materials can arrive after the answer.
TEST_F(Smithy, RepeatedEnhancementEndsWithTheLastMaterial) {
  find("/Tran_EquipDetail").get<EnhancePanel>()->show(&piece);
  // Each attempt needs three pieces of ore, which is the whole supply. Another attempt is possible
  // only if the materials that arrive later are enough.
  receive(G2C_Equip_IntensifyInfo{level(1, 3)});
  tap("/Tran_EquipDetail/Tran_buttons/Btn_OneKeyIntensify");
  // Waits for the pause between attempts, delivers a success and then updates the bag late. Right
  // after the answer nothing may be sent, because the bag still shows the amount from before the
  // attempt.
  const auto succeed = [this](int reached, std::vector<CLS_ItemInfo> left) {
    frames(60);
    sent.clear();
    receive(
        G2C_Equip_Intensify{.EquipUid = 9, .IntensityInfo = level(reached, 3), .IntensifyResult = int(EIntensifyResult::成功)});
    frames(5);
    EXPECT_EQ(sent, Names{});
    MessageDispatcher::SendMessage(MessageDispatcher::EventOf<BelongingsChanged>());  // the silver arrives before the materials
    frames(2);
    UserDataManager::Instance().UserBagClsItemInfos = std::move(left);
    MessageDispatcher::SendMessage(MessageDispatcher::EventOf<BelongingsChanged>());
  };
  succeed(2, {{5, 3}});
  frames(8);
  EXPECT_EQ(sent, Names{"C2G_EQUIP_INTENSIFY"});  // waits no longer than necessary
  // Now the bag arrives empty, so the repetition must stop although the attempt itself succeeded.
  succeed(3, {});
  frames(60);
  EXPECT_EQ(sent, Names{});
}

TEST_F(Smithy, AfterCancellingRepeatedEnhancementNoResultPageOpens) {
  find("/Tran_EquipDetail").get<EnhancePanel>()->show(&piece);
  receive(G2C_Equip_IntensifyInfo{level(1)});
  tap("/Tran_EquipDetail/Tran_buttons/Btn_OneKeyIntensify");
  // The first attempt is already on its way when the player cancels, so its answer still arrives.
  // It mustn't start another attempt or open the result page.
  tap("/Tran_EquipDetail/Tran_buttons/Btn_CancleIntensify");
  sent.clear();
  answer(2);
  frames(60);
  EXPECT_EQ(sent, Names{});
  EXPECT_FALSE(result().active());
}

TEST_F(Smithy, ABrokenLastPieceIsReported) {
  find("/Tran_EquipDetail").get<EnhancePanel>()->show(&piece);
  receive(G2C_Equip_IntensifyInfo{level(1)});
  tap("/Tran_EquipDetail/Tran_buttons/Btn_Intensify");
  // The piece leaves the player's equipment before the answer says that it broke. The panel must
  // still handle that answer, close itself and let the result page open.
  UserDataManagerServer::UpdateWarriorEquip({std::uint8_t(EInfoUpdateMode::Remove), {.Id = 9, .EquipType = 11}});
  answer(0, EIntensifyResult::装备碎裂);
  frames(60);
  EXPECT_FALSE(find("/Tran_EquipDetail").active());
  EXPECT_TRUE(result().active());
}

TEST_F(Smithy, NoPieceIsChosenAfterOneBreaks) {
  auto& player = UserDataManager::Instance();
  // A second piece keeps the list from becoming empty, so there is something that could be
  // selected by mistake.
  player.WarriorEquip.insert(10, std::make_shared<CLS_EquipInfo>(CLS_EquipInfo{.Id = 10, .ConfigId = 1}));
  auto& list = *find("/Tran_EquipList").get<EquipList>();
  list.open(EquipList::Arms, 9);
  EXPECT_TRUE(find("/Tran_EquipDetail").active());
  // Removes the selected piece directly from the player's data. refresh() has to notice that the
  // selection no longer exists.
  player.WarriorEquip.erase(9);
  list.refresh();
  EXPECT_EQ(list.pieces().size(), 1u);
  // Improving a piece of equipment can break it. If this happens, the list selects no other piece, so that the player doesn't
  // improve the wrong one by mistake.
  EXPECT_FALSE(list.selected() || find("/Tran_EquipDetail").active());
}

TEST_F(Smithy, EnhancingIsDisabledWithoutMaterialsAndAtTheHighestLevel) {
  find("/Tran_EquipDetail").get<EnhancePanel>()->show(&piece);
  const auto canEnhance = [](const CLS_EquipIntensifyInfo& state) {
    receive(G2C_Equip_IntensifyInfo{state});
    frames(2);
    return find("/Tran_EquipDetail/Tran_buttons/Btn_Intensify").get<ui::Button>()->interactable();
  };
  // The bag contains three pieces of ore, so a need of four disables the button. With enough ore,
  // level 19 can still be improved, but 20 is the sword's IntensifyMax.
  EXPECT_FALSE(canEnhance(level(0, 4)));
  EXPECT_TRUE(canEnhance(level(19)));
  EXPECT_FALSE(canEnhance(level(20)));
}

TEST_F(Smithy, OnlyUnlockedAttributesAreRecast) {
  giveTable("GlobalConfig",
            R"(['305'] = {Id = 305, Value = '5|10|15|20'}, ['309'] = {Id = 309, Value = '5'}, ['310'] = {Id = 310, Value = '1'},
                               ['311'] = {Id = 311, Value = '1|2'}, ['312'] = {Id = 312, Value = '10|20'})");
  // The piece has one attribute in each of its two lists, so one lock still leaves something to
  // recast and two locks leave nothing.
  piece.mInfo->ListSuffix = {{.ConfigId = 1, .PassiveType = 101, .SuffixValue = 5}};
  piece.mInfo->ListSuffix2 = {{.ConfigId = 1, .PassiveType = 102, .SuffixValue = 5}};
  find("/Tran_WashPractice").get<RecastPanel>()->show(&piece);
  const auto lock = [&](const char* row) {
    tap(std::string("/Tran_WashPractice/Tran_HighAttributeDetails/") + row + "/Img_lock");
  };
  // Returns just the requests that this tap causes, because the earlier ones are cleared first.
  const auto recast = [&] {
    sent.clear();
    tap("/Tran_WashPractice/Btn_BeginHighWp");
    return sent;
  };
  lock("Tran_HAInitAffix1");
  EXPECT_EQ(recast(), Names{"C2G_EQUIP_RESETSUFFIX"});
  // The request names the locked attribute by its position, counted from 0.
  EXPECT_EQ((refuse<C2G_Equip_ResetSuffix, G2C_Equip_ResetSuffix>().ListResetLock), std::vector{0});
  lock("Tran_HAIntensifyAffix1");
  EXPECT_EQ(recast(), Names{});  // too many attributes are locked
}

TEST_F(Smithy, RecipesUpToTheNextLevelAreListedIfTheirProductExists) {
  giveTable("ConfigSmith", R"(
      ['1'] = {Id = 1, EquipType = 11, BuildingLevel = 6, Oder = 2, Templet = '5'},
      ['2'] = {Id = 2, EquipType = 11, BuildingLevel = 1, Oder = 1, Templet = '5'},
      ['3'] = {Id = 3, EquipType = 11, BuildingLevel = 7, Oder = 3, Templet = '5'},
      ['4'] = {Id = 4, EquipType = 12, BuildingLevel = 1, Templet = '5'},
      ['5'] = {Id = 5, EquipType = 11, BuildingLevel = 1, Templet = '6'})");  // no item has the id 6
  // The smithy has level 5, so recipes up to level 6 are listed and number 3 is left out. Number 4
  // has another type of equipment, the product of number 5 doesn't exist, and number 6 has no row
  // in the table. The remaining two are sorted by Oder, which puts 2 before 1.
  Recipes recipes;
  for (int id = 1; id <= 6; ++id) recipes[id] = {.Id = id};
  std::vector<int> ids;
  for (const auto& recipe : GetMakeGoodsListByGoodsType(recipes, W_Arms, 5)) ids.push_back(recipe.row->Id);
  EXPECT_EQ(ids, (std::vector{2, 1}));
}

}  // namespace
