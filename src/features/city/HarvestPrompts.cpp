// After the harvest of a single building, shows the amount for a moment below the resource's number in the top bar.
#include <fmt/format.h>

#include "app/GameSceneManager.h"
#include "data/building_types.h"
#include "features/city/Page_CityUI.h"
#include "protocol/economy/BuildingPlayer.h"
#include "ui/Com_Prompt.h"
#include "ui/UIManager.h"

namespace {

// Waits for the server's reply to a harvest and creates a short prompt at the text control that
// belongs to the building's resource. anchorOf() chooses that control, and ReciveMsgGet() decides
// whether a prompt is shown at all.
class HarvestPrompts : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.listen([this](const G2C_BuildingPlayer_Harvest& harvest) { ReciveMsgGet(harvest); });
  }

private:
  // Two building types can share one control, as 农田 and 农田2 do. Null means that the building has
  // no prompt.
  const Text* anchorOf(EBuildingType type) const {
    using enum EBuildingType;
    switch (type) {
      case 铸币厂: return &screen.Txt_Addyinbi;
      case 农田:
      case 农田2: return &screen.Txt_Addliangshi;
      case 伐木场:
      case 伐木场2: return &screen.Txt_Addmucai;
      case 铁矿场:
      case 铁矿场2: return &screen.Txt_Addtiekuang;
      default: return nullptr;
    }
  }

  void ReciveMsgGet(const G2C_BuildingPlayer_Harvest& harvest) {
    const auto* anchor = anchorOf(EBuildingType(harvest.Building.BuildingType));
    // Shows nothing for other buildings, for an amount below 1, or when IsField() is false for the
    // current scene.
    if (!anchor || harvest.CountHarvest < 1 || !MainManager::Scene().IsField()) return;
    MainManager::UI()
        .createUI<Com_Prompt>(screen, anchor->node())
        .SetPromptStr(fmt::format("<color=#9CF33FFF>+{}</color>", harvest.CountHarvest));
  }
};

const CityPanel::Registration<HarvestPrompts> registration{CityPanel::Place::HarvestPrompts};

}  // namespace
