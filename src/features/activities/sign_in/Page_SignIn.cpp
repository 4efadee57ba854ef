/*
 * Shows the list of sign-in awards and sends the player's sign-ins and paid make-ups to the
 * server. Nothing is changed locally: each of the three answers carries a full CLS_SignInfo, which
 * replaces mdata, and CreateData then redraws everything from it. The helpers today() and
 * missedDays() derive from that data which row reacts to a tap and whether the make-up button
 * works.
 */
#include "features/activities/sign_in/Page_SignIn.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/tables/events.h"
#include "handlers/Sign.h"
#include "net/Refused.h"
#include "rules/prices.h"
#include "ui/Com_PropIcon.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"
#include "ui/item_looks.h"

static const Screen<Page_SignIn> screen{EUIOderType::SupUI};

namespace {

int today(const CLS_SignInfo& signs) { return signs.SignDays + (signs.IsSigned ? 0 : 1); }  // number of today's award
// With SignIndex 10, SignDays 4 and no sign-in today, today() is 5 and 5 days are missed. With
// SignDays 5 and IsSigned set, the result is still 5, so today's sign-in doesn't alter the count.
int missedDays(const CLS_SignInfo& signs) { return signs.SignIndex - today(signs); }

}  // namespace

void SolSignInItem::setData(const ConfigSign& day, const CLS_SignInfo& signs) {
  Txt_SignInItemIndex.say("LangIns_0225_135", day.Id);
  Img_Sign.setActive(day.Id <= signs.SignDays);
  Img_OnTheDay.setActive(day.Id == today(signs));
  // Unlike the marker above, this moves on after the sign-in: with SignDays 5 and IsSigned set,
  // the marker is on 5 and the effect on 6.
  eff_ui_qiandao.setActive(day.Id == signs.SignDays + 1);
  Img_VipLive.setActive(day.NeedVip != 0);
  Txt_VipLive.show(formatText("V{0}{1}", day.NeedVip, LanguageManager::GetTextByKey(day.VipShow)));

  const auto awards = existingAwards(parseAwards(day.Award));
  Tran_SignInItemIcon.setActive(!awards.empty());
  Txt_SignInItemNumber.show(awards.empty() ? "" : std::to_string(awards[0].Count));
  if (awards.empty()) return;
  // The icon is created at the first award and reused when the row is filled again.
  if (!solIconItem) solIconItem = MainManager::UI().createUI<Com_PropIcon>(*this, *Tran_SignInItemIcon);
  solIconItem->SetIcon(awards[0].ConfigId, awards[0].Type, Com_PropIcon::ClickType::None, 0, {}, false);
}

double Page_SignIn::getSugre(double timesBefore) {
  using enum EGlobalId;
  using UIDataManager::constant;
  return rules::missedDayPrice(constant<double>(补签初始消耗分糖), constant<double>(补签次数计算系数),
                               constant<double>(补签单次最大消耗分糖), int(timesBefore));
}

template <class Answer>
void Page_SignIn::showOnAnswer() {
  // Only answers that have a ListAward member open the award window; for the others this line
  // compiles to nothing.
  listen([this](const Answer& answer) {
    if constexpr (requires { answer.ListAward; }) MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
    mdata = answer.SignInfo;
    CreateData();
  });
}

void Page_SignIn::OnLoadedUIObj() {
  showOnAnswer<G2C_Sign_Info>();
  showOnAnswer<G2C_Sign_Sign>();
  showOnAnswer<G2C_Sign_ReSign>();
  ShowErjiTitle(*Tran_SignInTitel, "sign_btn_sign");
  setOnClick([this] { Btn_RetroactiveClick(); }, Btn_Retroactive);
  setOnClick([] { Page_help::Open("901013"); }, Btn_Help);
  setOnClick(closer(), Btn_Close);
  Tran_SignIn.setActive(false);
  listen([this](const Refused& refused) {
    // The content stays hidden until the first answer. If that first request is refused, there is
    // nothing to show and the screen closes; a later refusal leaves it open.
    if (refused.of<G2C_Sign_Info>() && !Tran_SignIn.node().active()) MainManager::UI().CloseUI(*this);
  });
  GameMsgHandler::sendSign_Info();
}

void Page_SignIn::CreateData() {
  Tran_SignIn.setActive(true);
  UIDataManager::SetButtonToGrey(*Btn_Retroactive, ButtonType::yellow5, missedDays(mdata) >= 1);
  Txt_Time.count(mdata.AliveTime, {.prefix = "sign_label_surplus", .showZero = false});
  Txt_NumberOfTimes.say("LangIns_0225_134", mdata.SignDays, missedDays(mdata));
  const auto& days = ConfigUtil::mConfigSignData;
  mScroll.show(int(days.size()), [this, first = days.begin()](SolSignInItem& row, int index) {
    row.setData(first[index], mdata);
    row.tapped = [this, day = first[index].Id] { ItemOnClick(day); };
  });
}

void Page_SignIn::ItemOnClick(int day) {
  // Taps on other days are ignored. After the sign-in today() still names the day just claimed, so
  // a second tap gets the message.
  if (day != today(mdata)) return;
  if (mdata.IsSigned) prompt("Ins_20190829_037");
  else GameMsgHandler::sendSign();
}

void Page_SignIn::Btn_RetroactiveClick() {
  if (missedDays(mdata) < 1) return;
  const double cost = getSugre(mdata.ReSignDays);
  MainManager::UI().ShowPopUp(Util::StringFormat("sign_label_SureSupplement", numberText(cost)), ePopUpType::TypeCancelOK,
                              [cost] {
                                // The price is fixed when the question opens, but the balance is
                                // read at the confirmation, since it may have changed in between.
                                if (double(UserDataManagerClient::GetUserGem()) >= cost) GameMsgHandler::sendReSign();
                                else prompt("LangIns_0225_133");
                              });
}
