// Panel with advice on the selected general: how to develop and use him, and which other generals fit well with him.
#include <algorithm>

#include "data/UserDataManagerClient.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/general_looks.h"
#include "ui/Com_HeroHeadIconBig.h"

namespace {

class RaiderPanel : public GeneralPanel {
public:
  using GeneralPanel::GeneralPanel;

  void load() override {
    screen.setOnClick(
        [this] {
          screen.Scrr_Partners->setVerticalPosition(1);
          screen.Tran_Raider.setActive(true);
        },
        screen.Btn_Raiders);
    screen.setOnClick([this] { close(); }, Img_RaidersBg);
  }

  void show(const CLS_WarriorInfo& general) override {
    const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
    screen.Btn_Raiders.setActive(row && row->IsMaterial == 0);
    if (row) SetRaiderInfoByData(*row);
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Raider/{}", control); }

  Image Img_RaidersBg{&screen, path("Img_RaidersBg")};
  RowTemplate<Com_HeroHeadIconBig> partner_{&screen, path("Scrr_Partners/Tran_Partners/Com_HeroHeadIconBig")};

  Rows<Com_HeroHeadIconBig> partners_{partner_};

  void SetRaiderInfoByData(const ConfigWarrior& row);
  void close() { screen.Tran_Raider.setActive(false); }
};

// Shows the advice from the general's table row. Other generals that fit well with him are grey if the player doesn't have
// them.
void RaiderPanel::SetRaiderInfoByData(const ConfigWarrior& row) {
  screen.Txt_RaiderName.say(row.Name);
  screen.Txt_TrainDes.say(row.TrainOrder);
  screen.Txt_PostionDes.show(textsOf(row.WarriorPosition2));
  screen.Txt_MainAttributesDes.show(textsOf(row.WarriorProperty));
  screen.Txt_SpeAttributesDes.say(row.WarriorSpecialProperty);
  screen.Txt_PartnerDescDetails.say(row.CollocationTips);

  auto ids = splitInts(row.RecommendCollocation, '|');
  std::erase_if(ids, [](int id) { return !ConfigUtil::mConfigWarriorData.find(id); });
  partners_.show(ids, [&](Com_HeroHeadIconBig& head, const auto& entry) {
    const int id = entry;
    const auto isHe = [id](const Warrior& one) { return one->ConfigId == id; };
    const auto tapped = [this](const ui::PointerEvent&, Node&) { close(); };  // a tap anywhere closes the panel
    head.SetHeroHeadIcon(id, tapped, std::ranges::any_of(UserDataManagerClient::GetWarriorData(), isHe));
  });
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::raider(Page_General& screen) { return std::make_unique<RaiderPanel>(screen); }
