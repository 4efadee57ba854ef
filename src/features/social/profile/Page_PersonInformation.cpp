// The player's profile: his data, his bonuses, and the settings.
#include "layouts/Page_PersonInformation.h"

#include <utility>

#include "data/screen_state.h"
#include "features/social/profile/BuffList.h"
#include "features/social/profile/LordInfo.h"
#include "features/social/profile/Settings.h"
#include "handlers/Notice.h"
#include "handlers/Profile.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"

namespace {
class Page_PersonInformation : public layout::Page_PersonInformation<> {
protected:
  void OnLoadedUIObj() override {
    ShowTitle(*Tran_TopBg, "title_Function_info");
    const std::pair<const Toggle*, const ControlBase*> tabs[]{
        {&Tog_Info, &Tran_PersonalInfo}, {&Tog_Buff, &Tran_PersonalBuff}, {&Tog_SetUp, &Tran_SetUp}};
    for (const auto& [tab, panel] : tabs) {
      // Copies the pointers to the panel and the label, because the handler outlives `tabs`, which
      // is local to this method.
      const auto show = [panel = panel, label = tab->node().getBelow<ui::Text>()](bool on) {
        panel->setActive(on);
        label->setColor(TextColorManager::GetColorByIndex(on ? textColor::white : textColor::gray));
      };
      // Puts each tab into its "off" state first, so that a panel whose toggle reports no change
      // stays hidden.
      show(false);
      (*tab)->changed.add(scope(), show);
    }
    // Requests the bonuses each time one of these tabs is switched on. BuffList listens for the
    // answer and fills its rows.
    for (const auto* tab : {&Tog_Buff, &Tog_SetUp})
      (*tab)->changed.add(scope(), [](bool on) {
        if (on) GameMsgHandler::SendRequestPersonBuffInfo();
      });
    // Comes after the handlers are added, so that they receive the change when the first tab
    // opens.
    openTab(*this, {&Tog_Info, &Tog_Buff, &Tog_SetUp});
    followLink(UIDataManager::takeLink().tab);
  }

private:
  // The actions work on top of the opened profile. A text that matches none of them just leaves
  // the profile open.
  static void followLink(const std::string& action) {
    if (action == "notice") GameMsgHandler::SendSystemNotice();
    if (action == "account") LordButtons::ChangeAccountClick();
    if (action == "feedback") LordButtons::FeedbackClick();
  }
};

const Screen<Page_PersonInformation> screen;

}  // namespace
