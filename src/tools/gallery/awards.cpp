// Widget gallery (./run --gallery): samples of awards and tips, with data from the design tables.
#include "data/tables/buffs.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "tools/GalleryPage.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/Com_DecTipItemVertical.h"
#include "ui/Com_PropTips.h"
#include "ui/Page_General_Award.h"

namespace {

// Builds sample equipment from the first row of the design table. The samples differ in attack
// alone, so equip(150) against equip(120) compares two pieces that are 30 apart in attack and
// equal in everything else.
CLS_EquipInfo equip(float attack) {
  CLS_EquipInfo equip;
  equip.ConfigId = firstId(ConfigUtil::mConfigEquipData);
  equip.Intensify = 5;
  equip.Score = 1280;
  // The spelled-out std::pair in the first entry sets the type of the list, so the second can do
  // with bare braces.
  for (const auto [attribute, value] : {std::pair(EPassiveType::攻击, attack), {EPassiveType::谋略, 25.0f}})
    equip.CombatPropertyBase.insert(std::int32_t(attribute), value);
  // Takes a suffix from each row of the table, all with the same attribute and value, so the
  // number of suffixes follows the table.
  for (const auto& row : ConfigUtil::mConfigEquipSuffixData)
    equip.ListSuffix.push_back({row.Id, std::int32_t(EPassiveType::暴击), 1250});
  return equip;
}

const GalleryItem awards{"Page_General_Award", [](GalleryPage& page) {
                           const auto button = [&page](const char* caption, AwardType type, int count) {
                             page.button(caption, [type, count] {
                               GeneralAwardData gained{.AwardType = type, .BeforeLevel = 1, .AfterLevel = 2};
                               // Items fill the list up to count, and resize pads the rest with
                               // silver if the table is too short: with 10 items and a count of
                               // 14, the last four entries are 20,000 silver each. A count of 0
                               // leaves the list empty.
                               for (const auto& item : ConfigUtil::mConfigItemData)
                                 if (int(gained.Cls_award_List.size()) < count)
                                   gained.Cls_award_List.push_back({EAwardType::道具, item.Id, 5});
                               gained.Cls_award_List.resize(std::size_t(count), {EAwardType::银两, 0, 20'000});
                               MainManager::UI().open<Page_General_Award>();
                               MainManager::UI().refreshUI<Page_General_Award>(gained, false);
                             });
                           };
                           button("three awards", AwardType::GetAward, 3);
                           button("two pages of them", AwardType::Produce, 14);
                           button("a title", AwardType::Juewei, 0);
                         }};

const GalleryItem tips{
    "Com_DecTip", [](GalleryPage& page) {
      // Static, so the click handlers below can use it without capturing it.
      static constexpr int actions =
          Com_DecTip::Streng | Com_DecTip::WashPractice | Com_DecTip::Decompose | Com_DecTip::Sell | Com_DecTip::Replace;
      page.button("equipment", [&page] { FloatingTip::open<Com_DecTip>(page, page.node()).CreatDecTip(equip(120)); });
      // Opens two tips side by side, 460 units apart. The worn piece must be filled first, because
      // the other tip takes it as the one to compare with.
      page.button("against what is worn", [&page] {
        auto& worn = FloatingTip::open<Com_DecTip>(page, page.node());
        worn.CreatDecTip(equip(120));
        worn.node().setPosition({-230, 0, 0});
        auto& other = FloatingTip::open<Com_DecTip>(page, page.node());
        other.CreatContrastDecTip(equip(150), worn, actions);
        other.node().setPosition({230, 0, 0});
      });
      page.button("unrolled equipment", [&page] {
        FloatingTip::open<Com_DecTip>(page, page.node()).CreatEquipTip(firstId(ConfigUtil::mConfigEquipData));
      });
      page.button("a skill", [&page] {
        FloatingTip::open<Com_DecTip>(page, page.node()).CreatDecTip(CLS_SkillInfo{firstId(ConfigUtil::mConfigSkillData), 3});
      });
    }};

const GalleryItem itemTips{
    "Com_DecTipItem", [](GalleryPage& page) {
      // Looked up once and copied into the handlers, because they run after this function has
      // returned.
      const int item = firstId(ConfigUtil::mConfigItemData);
      page.button("an item", [&page, item] { FloatingTip::open<Com_DecTipItem>(page, page.node()).CreatDecTip(item); });
      page.button("a lacking material", [&page, item] { FloatingTip::open<Com_DecTipItem>(page, page.node()).LoadInfo(item); });
      page.button("Com_DecTipItemVertical",
                  [&page, item] { FloatingTip::open<Com_DecTipItemVertical>(page, page.node()).LoadInfo(item); });
    }};

const GalleryItem smallTip{"Com_PropTips", [](GalleryPage& page) {
                             const int item = firstId(ConfigUtil::mConfigItemData);
                             Node& place = page.place("beside its icon", {800, 200});
                             // The icon has to exist before the tip, which gets it as an argument.
                             // Both share one place of 800 by 200, with the icon moved 200 to the
                             // left.
                             auto& icon = MainManager::UI().createUI<Com_PropIcon>(page, place);
                             icon.SetIcon(item, EAwardType::道具);
                             icon.node().setPosition({-200, 0, 0});
                             MainManager::UI().createUI<Com_PropTips>(page, place).SetTipsInfo(item, icon);
                           }};

}  // namespace
