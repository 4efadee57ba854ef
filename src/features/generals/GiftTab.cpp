// His talents, and which advance brings each.
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/SolGiftIcon.h"
#include "ui/Page_help.h"
#include "ui/Rows.h"

namespace {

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

  void show(const CLS_WarriorInfo& general) override {
    auto talents = WarriorHelper::GetGiftList(general.ConfigId);
    std::ranges::stable_sort(talents, {}, &WarriorHelper::Talent::slot);
    Tran_HaveGift.setActive(!talents.empty());
    Tran_NotHaveGift.setActive(talents.empty());
    if (talents.empty()) return;
    chosen_ = std::min(chosen_, int(talents.size()) - 1);
    icons_.show(int(talents.size()), [&](SolGiftIcon& icon, int index) {
      const auto& talent = talents[std::size_t(index)];
      icon.InitData(talent.id, general.AdvanceLv < talent.unlockLevel, talent.unlockLevel, [this, index] {
        chosen_ = index;
        show(this->general());
      });
      icon.Select(index == chosen_);
    });
    LoadGiftDetail(talents[std::size_t(chosen_)], general.AdvanceLv);
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Gift/{}", control); }

  Tran Tran_HaveGift{&screen, path("Tran_HaveGift")}, Tran_NotHaveGift{&screen, path("Tran_NotHaveGift")};
  Button Btn_WarriorGiftTips{&screen, path("Btn_WarriorGiftTips")};
  RowTemplate<SolGiftIcon> Sol_GiftIcon{&screen, path("Tran_HaveGift/Tran_GiftList/Sol_GiftIcon")};
  Text Txt_GiftName{&screen, path("Tran_HaveGift/Tran_GiftDetail/Txt_GiftName")};
  Text Txt_GiftLevel{&screen, path("Tran_HaveGift/Tran_GiftDetail/Txt_GiftLevel")};
  Text Txt_GiftDes{&screen, path("Tran_HaveGift/Tran_GiftDetail/Txt_GiftDes")};
  Text Txt_UnlockConditions{&screen, path("Tran_HaveGift/Tran_GiftDetail/Txt_UnlockConditions")};
  Button Btn_GotoAdvance{&screen, path("Tran_HaveGift/Tran_GiftDetail/Btn_GotoAdvance")};

  Rows<SolGiftIcon> icons_{Sol_GiftIcon};
  int chosen_ = 0;

  void LoadGiftDetail(const WarriorHelper::Talent& talent, int advanceLevel) {
    const auto* row = ConfigUtil::mConfigAdvanceTalentData[talent.id];
    if (!row) return;
    Txt_GiftName->setText(LanguageManager::GetTextByKey(row->Name));
    Txt_GiftLevel->setText(Util::StringFormat("herotalent_7", row->Level));
    Txt_GiftDes->setText(LanguageManager::GetTextByKey(row->Des));
    Txt_UnlockConditions->setText(Util::StringFormat("LangTenlt_001", "+" + std::to_string(talent.unlockLevel)));
    const bool locked = advanceLevel < talent.unlockLevel;
    Txt_UnlockConditions.setActive(locked);
    Btn_GotoAdvance.setActive(locked);
  }
};

}  // namespace

std::unique_ptr<GeneralPanel> panels::gifts(Page_General& screen) { return std::make_unique<GiftTab>(screen); }
