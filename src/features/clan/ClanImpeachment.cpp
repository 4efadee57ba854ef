// Panel where clan members can vote to remove an inactive leader. One member starts the vote, and others support it.
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/server_clock.h"
#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "layouts/ClanWindows.h"
#include "ui/Com_Time.h"
#include "ui/item_looks.h"

using namespace clan;
using Offer = Impeaching::Offer;

class ClanImpeachment : public layout::ClanImpeachment<ClanPanel> {
  Widget<Com_Time> _comtime{this, "Tran_Progress/Txt_Time"};

  // What the button does at the moment. ClanAccuseInfo sets it with each update, and accept()
  // reads it on a click, so the label and the action stay in step.
  Offer offer_ = Offer::Nothing;

  void OnLoadedUIObj() override {
    using namespace DispatcherName;
    makeWindow(*this, node(), "Tanhe2");
    setOnClick([this] { accept(); }, Btn_AnswerOrUnAnswer);
    // The answers to opening, starting and supporting a vote share one handler, which redraws the
    // whole panel from the info it receives.
    for (const auto* event : {UI_C2G_Guild_ImpeachInfo, UI_C2G_Guild_ImpeachStart, UI_C2G_Guild_ImpeachEchoes})
      listen(event, &ClanImpeachment::ClanAccuseInfo);
  }

  void opened() override {
    // Draws the panel from empty info first, so that the state from an earlier visit is not shown
    // while the request is on its way.
    ClanAccuseInfo({});
    GameMsgHandler::SendAccuseInfo();
  }

  void ClanAccuseInfo(const CLS_GuildImpeachInfo& info) {
    // A leader gets no offer, and the panel shows him the general rules even while a vote is
    // running.
    const auto seen = ClanDataManager::isLeader() ? Impeaching{Offer::Nothing, false}
                                                  : Impeaching::seenBy(UserDataManagerClient::GetPuid(), info);
    offer_ = seen.offer;
    Btn_AnswerOrUnAnswer.setActive(offer_ != Offer::Nothing);
    Txt_AnswerOrUnAnswer.say(offer_ == Offer::Second ? "Tanhe8" : offer_ == Offer::Seconded ? "Tanhe9" : "Tanhe2");
    // Seconded keeps the button visible with its own label, but it gets false here and accept()
    // sends nothing for it.
    UIDataManager::SetButtonToGrey(*Btn_AnswerOrUnAnswer, ButtonType::yellow5, offer_ == Offer::Start || offer_ == Offer::Second);
    ShowAccuseTimeAndMember(info, seen.running);
  }

  void ShowAccuseTimeAndMember(const CLS_GuildImpeachInfo& info, bool running) {
    using enum EGlobalId;
    using UIDataManager::GetEGlobalData;
    const auto hours = GetEGlobalData(发起弹劾等待时间);
    // Without a count in the info, as in the empty info from opened(), the number comes from the
    // global constants. A count of 5 in the info is used as it is.
    const auto needed = info.ImpeachCountNeed > 0 ? info.ImpeachCountNeed : UIDataManager::constant(弹劾响应人数);
    const auto supporters = info.ListImpeachPuid.size();
    Txt_AccuseDes1.show(running ? Util::StringFormat("Tanhe7", ui::plain(info.ImpeachName), hours, supporters, hours)
                                : Util::StringFormat("Tanhe3", GetEGlobalData(势力诸侯未上线弹劾时间), hours, needed, hours));
    Txt_AccuseDes2.say(running ? "Tanhe4" : "LangIns_0225_32");
    Txt_AccuseDes3.say(running ? "Tanhe10" : "LangIns_0225_33");
    Tran_Progress.setActive(running);
    if (!running) return;
    Txt_MemberNum.show(formatText("{0}/{1}", supporters, info.ImpeachCountNeed));
    // The clock counts up from the start of the vote: 90 seconds after the start it begins at 90.
    // If the start lies slightly ahead of the local estimate of the server's time, the difference
    // is negative, and max makes it begin at 0.
    _comtime->SetIncreaseTime(std::max(0.0, (UIDataManager::ServerDateTime() - DateTime(info.ImpeachTicks)).TotalSeconds()));
  }

  void accept() {
    if (offer_ == Offer::Start) GameMsgHandler::SendApplyAccuse();
    else if (offer_ == Offer::Second) GameMsgHandler::SendAnswerAccuse();
  }
};

const ClanPanel::Registration<ClanImpeachment> registration{"Tran_Accuse"};
