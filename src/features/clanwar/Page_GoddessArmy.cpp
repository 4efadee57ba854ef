// Lists the guards of the clan's goddess. Defeated guards return after some time.
#include "layouts/Page_GoddessArmy.h"

#include <algorithm>

#include "data/server_clock.h"
#include "data/tables/battles.h"
#include "data/tables/warriors.h"
#include "features/clanwar/goddess_levels.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Rows.h"

// One guard slot. The page passes the same stage to each row, so the rows differ only in the time
// at which their guard returns.
class SolGoddessArmy : public layout::SolGoddessArmy<> {
public:
  void SetData(DateTime reviveTime, const ConfigStage& stage) {
    Txt_Power.show(stage.Battleforce);
    if (const auto* general = ConfigUtil::mConfigWarriorData[stage.WarriorId]) {
      Txt_ArmyName.say(general->Name);
      MainManager::LoadSprite().setImageSprite(*Img_Icon, general->SmallIcon);
    }
    // A time that has passed, or the DateTime(0) that the page passes for a slot without an entry,
    // counts as not beaten.
    const bool beaten = reviveTime > UIDataManager::ServerDateTime();
    showBeaten(beaten);
    // When the countdown ends, the callback restores the normal look by itself, without a request
    // to the server.
    if (beaten)
      Txt_Time.countTo(reviveTime, {.suffix = "Goddess_Revives", .type = TimeState::HH_MM_SS, .words = false},
                       [this] { showBeaten(false); });
  }

private:
  // The countdown and the grey portrait change together, so a row can't show one without the
  // other.
  void showBeaten(bool beaten) {
    Txt_Time.setActive(beaten);
    ChangeSpriteToGray(*Img_Icon, beaten);
  }
};

class Page_GoddessArmy : public layout::Page_GoddessArmy<UIRefreshed<CLS_GoddessInfo>> {
  Rows<SolGoddessArmy> ArmyItem{Sol_GoddessArmy};

  void OnLoadedUIObj() override { ShowTitle(*Tran_TopBg, "LangIns_226"); }

  void refresh(const CLS_GoddessInfo& goddess) override {
    const auto* level = levelRowOf(goddess);
    const auto* stage = level ? ConfigUtil::mConfigStageData[level->KeeperStage] : nullptr;
    // Without a level row or a stage, the rows stay as they are.
    if (!stage) return;
    ArmyItem.show(level->KeeperNum, [&](SolGoddessArmy& row, int slot) {
      // Guards are matched by their index, so the order of ArmyInfo doesn't matter. With KeeperNum
      // 3 and one entry for index 1, rows 0 and 2 show guards that are ready.
      const auto army = std::ranges::find(goddess.ArmyInfo, slot, &CLS_GoddessArmy::index);
      row.SetData(army == goddess.ArmyInfo.end() ? DateTime(0) : army->ReviveTime, *stage);
    });
  }
};

static const Screen<Page_GoddessArmy> screen{EUIOderType::SupUI};
