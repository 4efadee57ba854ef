// Shows developers the current attributes, skills and buffs of all armies in a battle.
#include "layouts/Page_BattleText.h"

#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "tools/editors/SolBattlePlayerMsg.h"
#include "ui/UIManager.h"

class Page_BattleText : public layout::Page_BattleText<> {
  // The key is the address of the army's data inside its group, so an update for one army finds
  // its row directly.
  std::map<const SoldierFormationInfo*, Ref<SolBattlePlayerMsg>> rows_;

  void OnLoadedUIObj() override {
    setOnClick([] { MainManager::UI().open("Page_BattleRelease"); }, Btn_showRecord);
    // Updates a single row when an army reports a change. An empty Ref, or an army that has no row
    // yet, is ignored.
    listen("战斗调试", [this](const Ref<Formation>& army) {
      const auto row = army ? rows_.find(army->mSolFormatInfo) : rows_.end();
      if (row != rows_.end()) row->second->refresh(*row->first, army.get());
    });
    // Fills the page at once, without waiting for the first refresh.
    onRefresh({});
  }

  void onRefresh(const Payload&) override {
    if (!BattleManager::Instance) return;
    for (const auto camp : {Battle::BattleCamp::CampYellow, Battle::BattleCamp::CampBlue})
      for (const auto& group : BattleManager::Instance->GetArmyData(camp)->mAllSoldierMap) {
        // The lookup adds an empty Ref for a new army, and only then is a row made. Later
        // refreshes reuse the row, so no army appears twice.
        auto& row = rows_[&group->soldierFormation];
        if (!row) row = Sol_BattlePlayerMsg.make(camp == Battle::BattleCamp::CampBlue ? *Tran_bluegp : *Tran_yellowgp);
        row->refresh(group->soldierFormation, group->formation.get());
      }
  }
};

static const Screen<Page_BattleText> screen{EUIOderType::TopUI};
