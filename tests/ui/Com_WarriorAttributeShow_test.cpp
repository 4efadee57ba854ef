/*
 * Tests the panel that shows a general's attributes and offers him for sale. The fixture fills
 * small tables, opens an empty page and creates the panel in it, so the expected numbers come from
 * the tables written here. The tests fill the panel through SetWarriorInUi, tap its controls, and
 * read its texts or the prices passed to clickShelves.
 */
#include "ui/Com_WarriorAttributeShow.h"

#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "data/WarriorHelper.h"
#include "engine/input.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

class Page_Cards : public UIBase {};
const Screen<Page_Cards> cards;

class Com_WarriorAttributeShow_ : public WithApp {
protected:
  Com_WarriorAttributeShow& panel = make();

  // Runs as the initialiser of panel, after WithApp has been constructed. Templates are answered
  // at once, because the result of OpenUI is dereferenced immediately.
  static Com_WarriorAttributeShow& make() {
    giveTable("GlobalConfig", R"(["429"] = {Id = 429, Value = "1000"})");
    giveTable("ConfigVipPrivilege", R"(["0"] = {Id = 0, CocSellTax = 500, CocSellCost = 100})");
    giveTable(
        "ConfigWarrior",
        R"(["305"] = {Id = 305, Name = "赵云", Quality = 5, Job = 2, NormalAttack = 1001, Skill = 2001, PassiveSkill1 = 3001,
                                             MinTradePrice = 200, PriceAdvance0 = 1000})");
    giveTable("ConfigWarriorStar", R"(["305"] = {Id = 305, StarLv = 2, StarLvMax = 5, Atk1 = 1, Atk2 = 64.5, Army2 = 300})");
    giveTable("ConfigSkill", "");
    UserDataManagerServer::SetUserInfoGetAll({});
    MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
    return MainManager::UI().createUI<Com_WarriorAttributeShow>(*MainManager::UI().OpenUI<Page_Cards>(EUIOderType::SupUI));
  }
  void tap(std::string_view control) {
    frames(2);
    input().tap(*panel.node().findDeep(control));
    frames(5);
  }
  std::string text(std::string_view control) const { return panel.node().findDeep(control)->get<ui::Text>()->text(); }
};

// With StarLv = 2 the panel shows Atk2 (64.5), not Atk1 (1). The defence has no column here and
// appears as 0.
TEST_F(Com_WarriorAttributeShow_, AGeneralFromTheTablesHasHisInitialStarsAndSkills) {
  const auto general = *WarriorHelper::GenerateWarriorInfo(305, EAwardType::绑定武将);
  EXPECT_TRUE(general.Binding);
  EXPECT_EQ(general.ListSkill.size(), 3u);
  EXPECT_EQ(general.ListSkill.back().SkillId, 3);
  panel.SetWarriorInUi(305, true);
  EXPECT_EQ(text("Txt_WarAtk"), "64.5");
  EXPECT_EQ(text("Txt_WarDef"), "0");
  EXPECT_EQ(text("Txt_WarHp"), "300");
  const Ref<Com_WarriorAttributeShow> self = panel;
  tap("Btn_AttributeClose");
  EXPECT_FALSE(self);
}

// The expected values fit 5% up to 1000 and 10% above it, rounded up: 1500 gives 50 + 50 = 100,
// and 201 gives 10.05, thus 11.
TEST_F(Com_WarriorAttributeShow_, ShowsTheTaxOfASale) {
  for (const auto& [price, tax] : {std::pair(999, 50), {1000, 50}, {1001, 51}, {1500, 100}, {201, 11}})
    EXPECT_EQ(Com_WarriorAttributeShow::saleTax(price, 1000), tax) << price;
}

TEST_F(Com_WarriorAttributeShow_, ASaleNeedsTheLowestPriceAndAConfirmedTax) {
  std::vector<std::int64_t> sales;
  auto general = *WarriorHelper::GenerateWarriorInfo(305);
  auto another = general;  // a second general, because the player can't sell his only one
  another.Id = general.Id + 1;
  UserDataManagerServer::AddWarriorData(another);
  // Captures general by reference, so the next offer sees the equipment added below. Returns
  // whether the tap has opened the confirmation of the tax.
  const auto offer = [&](std::int64_t price) {
    panel.SetWarriorInUi(
        general, *panel.node().parent(), Com_WarriorAttributeShow::ComWarriorUiType::SellWarrior,
        {.sellMoneyMax = 5000, .sellMoney = price, .clickShelves = [&](std::int64_t agreed) { sales.push_back(agreed); }});
    tap("Btn_Shelves");
    return panel.node().findDeep("Tran_SalesTips")->active();
  };
  // MinTradePrice is 200 and the price must exceed it: 200 is refused, 201 is accepted.
  EXPECT_FALSE(offer(0));
  EXPECT_FALSE(offer(200));
  EXPECT_TRUE(offer(201));
  EXPECT_TRUE(sales.empty());
  tap("Btn_OK_2");
  EXPECT_EQ(sales, (std::vector<std::int64_t>{201}));
  EXPECT_FALSE(panel.node().active());
  // A general who wears equipment can't be offered, even at the price accepted before.
  general.DictEquiped = {{11, {}}};
  EXPECT_FALSE(offer(201));
}

}  // namespace
