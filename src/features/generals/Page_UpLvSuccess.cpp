/*
 * Opens the level-up screen and fills it with a general's old and new base attributes. Open() has
 * to open the screen before it passes both records to refreshUI(), whose data arrives in
 * refresh().
 */
#include "features/generals/Page_UpLvSuccess.h"

#include "resources/MusicManager.h"
#include "ui/UIManager.h"

static const Screen<Page_UpLvSuccess> screen{EUIOderType::TopUI};

void Page_UpLvSuccess::Open(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after) {
  MainManager::UI().open<Page_UpLvSuccess>();
  MainManager::UI().refreshUI<Page_UpLvSuccess>(WarriorUpLvInfo{before, after});
}

void Page_UpLvSuccess::OnLoadedUIObj() { setOnClick(closer(), Img_Shade); }

void Page_UpLvSuccess::refresh(const WarriorUpLvInfo& info) {
  Txt_Info.say("LangIns_0222_14", info.after.Level);
  // Takes floats so that one lambda serves all four lines. The conversion to int cuts off
  // decimals: 12.7 is shown as 12.
  const auto show = [](const Line& line, float before, float after) {
    line.old->setText(std::to_string(int(before)));
    line.now->setText(std::to_string(int(after)));
  };
  show(attack, info.before.BaseAtk, info.after.BaseAtk);
  show(defense, info.before.BaseDef, info.after.BaseDef);
  show(strategy, info.before.BaseInte, info.after.BaseInte);
  show(troops, float(info.before.BaseHp), float(info.after.BaseHp));
  MainManager::Music().Play("shengjichenggong");
}
