// Dialog in which the player changes his name.
#include "layouts/Page_ChangeName.h"

#include "app/prompt.h"
#include "app/random.h"
#include "data/LanguageManager.h"
#include "data/TVCharacterDataPro.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "handlers/Profile.h"
#include "ui/UIBase.h"

namespace {
class Page_ChangeName : public layout::Page_ChangeName<> {
protected:
  void OnLoadedUIObj() override {
    const auto close = closer();
    ShowErjiTitle(*Tran_Title, "LangIns_changeName");
    setOnClick(close, Btn_closeChangeName);
    setOnClick(close, Btn_cancel);
    setOnClick([this] { randomNameClick(); }, Btn_randomName);
    setOnClick([this] { changedClick(); }, Btn_changed);
    // Closes the dialog only when the lord's name differs from the one at opening, which is copied
    // into the listener. LordChanged is also sent for other changes, and those must not close the
    // dialog while the player is typing.
    listen<LordChanged>([close, before = lord().Name] {
      if (lord().Name != before) close();
    });
    // The input enforces the maximum length itself, so changedClick() checks only for an empty
    // name and for bad words.
    Ipt_changName->setLimit(UIDataManager::constant(EGlobalId::昵称长度最大));
    const auto currency = EAwardType(UIDataManager::constant(EGlobalId::玩家改名花费货币类型));
    Img_costType.show(UIDataManager::GetIconNameByAwardType(currency));
    Txt_costNum.show(UIDataManager::GetGlobalConfigData(EGlobalId::玩家改名花费货币值));
  }

private:
  void randomNameClick() {
    auto& names = TVCharacterDataPro::Instance();
    names.Gender = Util::Random(0, 100) > 50 ? 0 : 1;  // suggests male and female names, whatever the player's sex is
    // Only fills the input. The player can still edit the suggestion, and nothing is sent until he
    // taps Btn_changed.
    Ipt_changName->setText(names.GetRoundName());
  }

  void changedClick() {
    const auto& name = Ipt_changName->text();
    if (name.empty()) return prompt("输入的字符长度为0");
    if (LanguageManager::HaveBadwords(name)) return prompt("包含敏感字！");
    // Leaves the dialog open. If the server refuses the name, the player can try another one.
    GameMsgHandler::Send_ModifyName(name);
  }
};

const Screen<Page_ChangeName> screen{EUIOderType::SupUI};

}  // namespace
