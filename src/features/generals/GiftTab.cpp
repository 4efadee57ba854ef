// Tab with the general's talents, and the advancement levels that unlock them.
#include <algorithm>
#include <array>

#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/SolGiftIcon.h"
#include "ui/Page_help.h"
#include "ui/Rows.h"

namespace {

using WarriorHelper::Talent;

// Lays out a general's talents in three rows of two icons, with the details of one selected talent
// beside them. show() numbers the icons from 1 to 6 and looks up the talent with that slot, so a
// missing talent leaves its own place hidden and doesn't shift the others. The selection lives in
// chosen_: open() clears it, show() fills it in if it is 0, and a tap sets it and runs show()
// again.
struct SolGiftItem : UIBase {  // row for the talents of one rank: low, middle or high
  Image Img_GiftDes{this, "Img_GiftDes"};
  Widget<SolGiftIcon> icons[2]{{this, "Tran_GiftIcon/Sol_GiftIcon1"}, {this, "Tran_GiftIcon/Sol_GiftIcon2"}};
};

class GiftTab : public GeneralPanel {
public:
  explicit GiftTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::Gift) {}

  void load() override {
    screen.setOnClick([this] { screen.RightTogEvent(EGeneralToggle::WarriorAdvance); }, screen.Btn_GotoAdvance);
    screen.setOnClick([] { Page_help::Open("901050"); }, screen.Btn_WarriorGiftTips);
  }

  void open(const CLS_WarriorInfo& general) override {
    // Only opening the tab or changing the general resets the choice. Updates call show() directly
    // and so keep the talent the player is reading.
    chosen_ = 0;
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Gift/{}", control); }
  static std::string detail(std::string_view control) { return path(fmt::format("Tran_HaveGift/Tran_GiftDetail/{}", control)); }

  RowTemplate<SolGiftItem> Sol_GiftItem{&screen, path("Tran_HaveGift/Tran_GiftList/Sol_GiftItem")};
  Widget<SolGiftIcon> Tran_GiftIcon{&screen, detail("Tran_GiftIcon")};

  // Takes the template declared above it. Members are constructed in the order of declaration, so
  // keep that order.
  Rows<SolGiftItem> ranks_{Sol_GiftItem};
  int chosen_ = 0;  // Talent::slot of the selected talent; 0: show() selects the first one

  void LoadGiftDetail(const Talent& talent, int advanceLevel);
};

void GiftTab::show(const CLS_WarriorInfo& general) {
  constexpr std::array captions{"ui_wjtf_cjtf", "ui_wjtf_zjtf", "ui_wjtf_gjtf"};
  const auto talents = WarriorHelper::GetGiftList(general.ConfigId);
  screen.Tran_HaveGift.setActive(!talents.empty());
  screen.Tran_NotHaveGift.setActive(talents.empty());
  const auto* advances = ConfigUtil::mConfigWarriorAdvanceData[general.ConfigId];
  // Offers the way to the advancement tab only while the general can still advance from his level.
  screen.Btn_GotoAdvance.setActive(advances && advances->canAdvance(general.AdvanceLv));

  int slot = 0;
  ranks_.show(captions, [&](SolGiftItem& rank, const auto& entry) {
    rank.Img_GiftDes.show(entry, true);
    for (const auto& icon : rank.icons) {
      // The number goes up for each icon, whether or not a talent is found: the second icon of the
      // second row is always slot 4.
      const auto talent = std::ranges::find(talents, ++slot, &Talent::slot);
      icon.setActive(talent != talents.end());
      if (talent == talents.end()) continue;
      // Copies `slot`, a local that keeps counting after this line. The handler asks for the
      // selected general again through this->general(), because the parameter belongs only to the
      // current call.
      icon->InitData(talent->id, general.AdvanceLv, talent->unlockLevel, [this, slot] {
        chosen_ = slot;
        show(this->general());
      });
      // Slots are visited in ascending order, so this picks the first existing talent: with
      // talents in slots 2 and 5, slot 2 is selected. It must come before Select(), which compares
      // with chosen_.
      if (chosen_ == 0) chosen_ = slot;
      icon->Select(slot == chosen_);
      if (slot == chosen_) LoadGiftDetail(*talent, general.AdvanceLv);
    }
  });
}

void GiftTab::LoadGiftDetail(const Talent& talent, int advanceLevel) {
  const auto* row = ConfigUtil::mConfigAdvanceTalentData[talent.id];
  // Without a table row, the details of the previous talent stay in place.
  if (!row) return;
  Tran_GiftIcon->InitData(talent.id, advanceLevel, talent.unlockLevel);
  screen.Txt_GiftName.say(row->Name);
  screen.Txt_GiftLevel.say("herotalent_7", row->Level);
  screen.Txt_GiftDes.say(row->Des);
  screen.Txt_UnlockConditions.say("LangTenlt_001", "+" + std::to_string(talent.unlockLevel));
  // The condition disappears once it is met. For a talent unlocked at 3, "+3" shows at advancement
  // level 2 and is hidden from level 3 on.
  screen.Txt_UnlockConditions.setActive(advanceLevel < talent.unlockLevel);
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::gifts(Page_General& screen) { return std::make_unique<GiftTab>(screen); }
