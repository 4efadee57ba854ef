// His talents, two in each of three ranks, and which advance brings each.
#include <algorithm>
#include <array>

#include "app/Util.h"
#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/SolGiftIcon.h"
#include "ui/Page_help.h"
#include "ui/Rows.h"

namespace {

using WarriorHelper::Talent;

struct SolGiftItem : UIBase {  // a rank
  Image Img_GiftDes{this, "Img_GiftDes"};
  Widget<SolGiftIcon> icons[2]{{this, "Tran_GiftIcon/Sol_GiftIcon1"}, {this, "Tran_GiftIcon/Sol_GiftIcon2"}};
};

class GiftTab : public GeneralPanel {
public:
  explicit GiftTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::Gift) {}

  void load() override {
    screen.setOnClick([this] { screen.RightTogEvent(EGeneralToggle::WarriorAdvance); }, Btn_GotoAdvance);
    screen.setOnClick([] { Page_help::Open("901050"); }, Btn_WarriorGiftTips);
  }

  void open(const CLS_WarriorInfo& general) override {
    chosen_ = 0;
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Gift/{}", control); }
  static std::string detail(std::string_view control) { return path(fmt::format("Tran_HaveGift/Tran_GiftDetail/{}", control)); }

  Tran Tran_HaveGift{&screen, path("Tran_HaveGift")}, Tran_NotHaveGift{&screen, path("Tran_NotHaveGift")};
  Button Btn_WarriorGiftTips{&screen, path("Btn_WarriorGiftTips")};
  RowTemplate<SolGiftItem> Sol_GiftItem{&screen, path("Tran_HaveGift/Tran_GiftList/Sol_GiftItem")};
  Widget<SolGiftIcon> Tran_GiftIcon{&screen, detail("Tran_GiftIcon")};
  Text Txt_GiftName{&screen, detail("Txt_GiftName")}, Txt_GiftLevel{&screen, detail("Txt_GiftLevel")};
  Text Txt_GiftDes{&screen, detail("Txt_GiftDes")}, Txt_UnlockConditions{&screen, detail("Txt_UnlockConditions")};
  Button Btn_GotoAdvance{&screen, detail("Btn_GotoAdvance")};

  Rows<SolGiftItem> ranks_{Sol_GiftItem};
  int chosen_ = 0;  // a slot; 0: the first that holds a talent

  void LoadGiftDetail(const Talent& talent, int advanceLevel);
};

void GiftTab::show(const CLS_WarriorInfo& general) {
  constexpr std::array captions{"ui_wjtf_cjtf", "ui_wjtf_zjtf", "ui_wjtf_gjtf"};
  const auto talents = WarriorHelper::GetGiftList(general.ConfigId);
  Tran_HaveGift.setActive(!talents.empty());
  Tran_NotHaveGift.setActive(talents.empty());

  int slot = 0;
  ranks_.show(captions, [&](SolGiftItem& rank, const auto& entry) {
    rank.Img_GiftDes.show(entry, true);
    for (const auto& icon : rank.icons) {
      const auto talent = std::ranges::find(talents, ++slot, &Talent::slot);
      icon.setActive(talent != talents.end());
      if (talent == talents.end()) continue;
      icon->InitData(talent->id, general.AdvanceLv, talent->unlockLevel, [this, slot] {
        chosen_ = slot;
        show(this->general());
      });
      if (chosen_ == 0) chosen_ = slot;
      icon->Select(slot == chosen_);
      if (slot == chosen_) LoadGiftDetail(*talent, general.AdvanceLv);
    }
  });
}

void GiftTab::LoadGiftDetail(const Talent& talent, int advanceLevel) {
  const auto* row = ConfigUtil::mConfigAdvanceTalentData[talent.id];
  if (!row) return;
  Tran_GiftIcon->InitData(talent.id, advanceLevel, talent.unlockLevel);
  Txt_GiftName.say(row->Name);
  Txt_GiftLevel.say("herotalent_7", row->Level);
  Txt_GiftDes.say(row->Des);
  Txt_UnlockConditions.say("LangTenlt_001", "+" + std::to_string(talent.unlockLevel));
  Txt_UnlockConditions.setActive(advanceLevel < talent.unlockLevel);
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::gifts(Page_General& screen) { return std::make_unique<GiftTab>(screen); }
