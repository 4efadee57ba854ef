// Widget gallery (./run --gallery): samples of icons, with data from the design tables.
#include <fmt/format.h>
#include <fmt/ranges.h>

#include "data/WarriorHelper.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/ui/layout.h"
#include "engine/ui/layouts.h"
#include "tools/GalleryPage.h"
#include "ui/Com_BustHeadIcon.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/Com_LockLevelTips.h"
#include "ui/Com_PropIcon.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/Page_BoxShow.h"
#include "ui/SolAwordItem.h"

namespace {

constexpr glm::vec2 iconSize{104, 104};

// Collects the ids of the generals that aren't material, in table order. Callers take front() or
// back() of the result, so the table needs at least one such row.
std::vector<int> generals() {
  std::vector<int> ids;
  for (const auto& row : ConfigUtil::mConfigWarriorData)
    if (row.IsMaterial == 0) ids.push_back(row.Id);
  return ids;
}

const GalleryItem propIcons{
    "Com_PropIcon", [](GalleryPage& page) {
      const auto icon = [&](std::string_view caption) -> Com_PropIcon& { return page.show<Com_PropIcon>(caption, iconSize); };
      // Remembers the icons used so far, so that items with the same picture appear once. insert()
      // comes after the size check and has already counted the new icon when the amount is worked
      // out: the amounts run 10, 20, up to 70.
      std::set<std::string> shown;
      for (const auto& item : ConfigUtil::mConfigItemData)
        if (shown.size() < 7 && shown.insert(item.Icon).second)
          icon("item").SetIcon(item.Id, EAwardType::道具, Com_PropIcon::ClickType::click, 10 * int(shown.size()));
      // Silver is named by its type alone, with 0 as the id.
      icon("silver").SetIcon(0, EAwardType::银两, Com_PropIcon::ClickType::click, 1'250'000);

      const int equip = firstId(ConfigUtil::mConfigEquipData), warrior = generals().front();
      auto& worn = icon("worn, strengthened");
      worn.SetIcon(equip, EAwardType::装备);
      worn.AddTipInfo(Com_PropIcon::eAddInfo::Strenth, 5);
      worn.SetEquiped(true);
      worn.SetEquipedName("赵云");
      icon("bound general").SetIcon(warrior, EAwardType::绑定武将);
      auto& selected = icon("selected, new");
      selected.SetIcon(equip, EAwardType::装备);
      selected.ShowSelectedFrame(true);
      selected.ShowRedHot(true);
      auto& state = icon("with a state");
      state.SetIcon(warrior, EAwardType::武将);
      state.SetState("已上架");
      icon("missing material").SetIconInUpgrade(firstId(ConfigUtil::mConfigItemData), EAwardType::道具);
      icon("empty").SetEmpty();
    }};

const GalleryItem heads{
    "Com_HeroHeadIcon", [](GalleryPage& page) {
      CLS_WarriorInfo general{
          .ConfigId = generals().front(), .Level = 25, .MarkName = "常山赵子龙", .Binding = true, .AdvanceLv = 3};
      const auto head = [&](std::string_view caption) -> Com_HeroHeadIcon& {
        return page.show<Com_HeroHeadIcon>(caption, {116, 130});
      };
      // Counts the generals and sets their levels, from 5 for the first to 35 for the seventh. The
      // loop runs on after that without adding heads.
      int shown = 0;
      for (const int id : generals())
        if (++shown <= 7) head("level " + std::to_string(5 * shown)).SetHeroHeadIcon(id, 5 * shown);
      head("his own").SetHeroHeadIcon(general, true, true);
      for (const auto state :
           {WarriorState::ForcesInsufficient, WarriorState::War, WarriorState::ForcesMax, WarriorState::Lock}) {
        auto& icon = head("with a state");
        icon.SetHeroHeadIcon(general, false, true);
        icon.SetIconState(state);
      }
      // Set this late so that the heads above are filled without it; the last head and the bust
      // get it.
      general.InGrab = true;
      head("with an army").SetHeroHeadIcon(general, true, true);
      page.show<Com_BustHeadIcon>("Com_BustHeadIcon", {140, 190}).SetBustHeadIcon(general);
    }};

const GalleryItem narrowHeads{
    "Com_HeadIconNarrow", [](GalleryPage& page) {
      const CLS_WarriorInfo general{
          .Id = 9999, .ConfigId = generals().front(), .Level = 25, .MarkName = "常山赵子龙", .Binding = true};
      const auto head = [&](std::string_view caption) -> Com_HeadIconNarrow& {
        return page.show<Com_HeadIconNarrow>(caption, {116, 150});
      };
      int shown = 0;
      // The id comes from the table itself, so the lookup finds its row and can be dereferenced.
      for (const int id : generals())
        if (++shown <= 6) head("of the design data").SetHeroHeadIcon(*ConfigUtil::mConfigWarriorData[id], true, {}, -1, true);
      auto& chosen = head("chosen, bound");
      chosen.SetHeroHeadIcon(general, false, true, {}, -1, true);
      chosen.SetChooseFrame(true);
      chosen.DoBoundImageShowCheck();
      for (const auto state : {WarriorState::ForcesInsufficient, WarriorState::ForcesMax, WarriorState::CondNo}) {
        auto& icon = head("with a state");
        icon.SetHeroHeadIcon(general, false, true, {}, -1, true);
        icon.SetIconState(state);
      }
      head("the lord").SetHeroHeadIcon({}, false, true);
      head("in a shop").SetHeroHeadIcon(general, false, true);
    }};

const GalleryItem cards{
    "Com_WarriorAttributeShow", [](GalleryPage& page) {
      using enum Com_WarriorAttributeShow::ComWarriorUiType;
      const int id = generals().front();
      // Creates a new card at each click. The handlers below copy this lambda, which keeps its
      // reference to the page, so the page has to outlive its buttons.
      const auto open = [&page]() -> Com_WarriorAttributeShow& {
        return MainManager::UI().createUI<Com_WarriorAttributeShow>(page);
      };
      page.button("to look at", [=] { open().SetWarriorInUi(id, true); });
      // One handler serves both cards: type is copied into it and also picks sellMoney, 5000 for
      // CancelSell and 0 for SellWarrior, with a maximum of 100,000 in both.
      for (const auto& [caption, type] : {std::pair("to sell", SellWarrior), {"to take off the market", CancelSell}})
        page.button(caption, [=, &page] {
          // GenerateWarriorInfo may give no general for an id; the click then does nothing.
          if (const auto general = WarriorHelper::GenerateWarriorInfo(id))
            open().SetWarriorInUi(*general, page.node(), type,
                                  {.sellMoneyMax = 100'000, .sellMoney = type == CancelSell ? 5000 : 0});
        });
    }};

const GalleryItem awardRows{
    "SolAwordItem", [](GalleryPage& page) {
      // Writes an award as type, id and count joined by underscores, so 20,000 silver ends in
      // _0_20000.
      const auto award = [](EAwardType type, int id, int count) { return fmt::format("{}_{}_{}", int(type), id, count); };
      // The same five texts serve the single icons and the box.
      const std::vector all{award(EAwardType::道具, firstId(ConfigUtil::mConfigItemData), 5),
                            award(EAwardType::装备, firstId(ConfigUtil::mConfigEquipData), 1),
                            award(EAwardType::武将, generals().front(), 30), award(EAwardType::绑定武将, generals().back(), 1),
                            award(EAwardType::银两, 0, 20'000)};
      for (const auto& text : all) CommonAward::OnCreatRewardComUI(text, page, page.place(text, {110, 130}));
      // Here the award is passed as data instead of text.
      page.show<SolAwordItem>("in a mail", {110, 130})
          .setItem({.Type = EAwardType::武将, .ConfigId = generals().front(), .Count = 1});
      // The list is copied into the handler, because the click comes after this function has
      // returned. The box gets one string with the five awards separated by |.
      page.button("Page_BoxShow", [all] {
        MainManager::UI().open<Page_BoxShow>();
        MainManager::UI().refreshUI<Page_BoxShow>(fmt::format("{}", fmt::join(all, "|")));
      });
    }};

// Shows the icons of all items, equipment and skills side by side.
const GalleryItem pictures{
    "Pictures", [](GalleryPage& page) {
      // A set, because rows can share an icon: each name then appears once, in sorted order.
      std::set<std::string> names;
      for (const auto& row : ConfigUtil::mConfigItemData) names.insert(row.Icon);
      for (const auto& row : ConfigUtil::mConfigEquipData) names.insert(row.Icon);
      for (const auto& row : ConfigUtil::mConfigSkillData) names.insert(row.Icon);
      Node& shelf = ui::layouts().add("grid", "shelf", page.place("items, equipment, skills", {900, 560}));
      shelf.setRect(Rect::fill());
      // A cell and its gap take 74 units, so at most 12 pictures fit across the 900 of the place:
      // 12 * 74 - 10 = 878.
      shelf.get<ui::Layout>()->change([](auto& settings) { settings.cell = glm::vec2(64), settings.spacing = glm::vec2(10); });
      // The icon's name serves as the node's name and as the sprite to show.
      for (const auto& name : names) ui::layouts().add("image", name, shelf).get<ui::Image>()->setSprite(name);
    }};

const GalleryItem marks{"Com_LittleRedDot", [](GalleryPage& page) {
                          // The second dot gets a count as well; the first does without one.
                          Com_LittleRedDot::Show(page, page.place("something new", {90, 90}), true);
                          Com_LittleRedDot::Show(page, page.place("12 new", {90, 90}), true, 12);
                          page.show<Com_LockLevelTips>("opens later", {104, 104}).InitData(15);
                          page.show<Com_LockLevelTips>("with a lock", {104, 104}).InitData(15, true, true);
                        }};

}  // namespace
