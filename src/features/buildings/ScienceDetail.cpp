/*
 * Fills the panel for one science and sends the player's choices to the server. show() copies the
 * science into science_, which the other methods and the button callbacks read. An idle science
 * shows its requirements, one in research shows a countdown, and one without a next level shows
 * the note for the maximum. The two main buttons change their meaning with IsInLearning: learn or
 * speed up, and finish at once or cancel.
 */
#include "features/buildings/ScienceDetail.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/building_rows.h"
#include "data/number_texts.h"
#include "data/tables/buildings.h"
#include "features/buildings/sciences.h"
#include "handlers/Science.h"
#include "handlers/Speedup.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void SolScienceDes::SetScience(const ConfigScience& level) {
  Txt_DesLevel.show(level.Level);
  Txt_DesPassive.show(
      fmt::format("{} <color=#9cf33f>{}</color>", LanguageManager::GetTextByKey(level.Desc), scienceValue(level)));
}

void ScienceDetail::OnLoadedUIObj() {
  node().setActive(false);
  Tran_ScienceInfoDes.setActive(false);
  setOnClick([this] { node().setActive(false); }, Img_ScienceBg);
  setOnClick([this] { node().setActive(false); }, Btn_close);
  setOnClick([this] { ClickScienceLearn(); }, Btn_Learn);
  // IsInLearning is read at the time of the tap, so the button follows the science that was shown
  // last.
  setOnClick([this] { science_.IsInLearning ? cancel() : learnAtOnce(); }, Btn_LearnFast);
  setOnClick([this] { ScienceDes(); }, Btn_Des);
  setOnClick([this] { Tran_ScienceInfoDes.setActive(false); }, Btn_DesClose);
}

void ScienceDetail::show(const CLS_ScienceInfo& science) {
  const auto* level = scienceLevel(science);
  // Without a table row, the panel keeps its previous content and visibility.
  if (!level) return;
  // Must come before showNeeds() and showResearch(), which read the price, the type and the end
  // time from the copy.
  science_ = science;
  node().setActive(true);
  const auto name = LanguageManager::GetTextByKey(level->Name);
  Img_InfoScience.show(level->Icon);
  Txt_InfoScience.show(fmt::format("{}({}/{})", name, level->Level, level->Maxlevel));
  Txt_InfoSciencePro.show(scienceValue(*level));
  Txt_InfoScienceDes.say(level->Desc);

  // Null if the level can't be raised or its next row isn't in the table. Both cases are displayed
  // as the maximum level, without the two main buttons.
  const auto* next = level->CanUp != 0 ? ConfigUtil::mConfigScienceData.find(level->NextId) : nullptr;
  const bool idle = next && !science.IsInLearning;
  Txt_InfoScienceProUp.show(next ? fmt::format("<color=#9cf33f>{}</color>", scienceValue(*next)) : "");
  Img_InfoScienceUp.setActive(next != nullptr);
  Tran_Effect.play(science.IsInLearning);
  Tran_UpdateMax.setActive(!next);
  Tran_UpdateInfo.setActive(idle);
  Tran_Updateing.setActive(science.IsInLearning);
  for (const auto* mark : {&Img_Time, &Img_Money}) mark->setActive(idle);
  for (const auto* button : {&Btn_Learn, &Btn_LearnFast}) button->setActive(next != nullptr);
  if (idle) showNeeds(*level);
  if (science.IsInLearning) showResearch(*level);
}

void ScienceDetail::showNeeds(const ConfigScience& level) {
  const auto needs = GetScienceNeeds(level);
  mUpdateList.show(
      needs,
      [this](SolScienceUpdate& row, const auto& need) { row.SetUpdateRes(need, need.mBreakCall ? need.mBreakCall : toAcademy); },
      mUpdateList.switchTo(type()));
  Txt_Time.show(UIDataManager::GetExpendableTime(UIDataManager::researchSeconds(level), false, TimeState::HH_MM_SS, false));
  Txt_Money.show(science_.CompleteNeed > 0 ? std::to_string(science_.CompleteNeed)
                                           : LanguageManager::GetTextByKey("LangIns_20190628_018"));
  Txt_Money->setColor(TextColorManager::GetColorByIndex(
      UserDataManagerClient::GetUserGold() < science_.CompleteNeed ? textColor::red : textColor::white));
  Txt_LearnLeft.say("LangIns20190521_79");
  Txt_LearnRight.say("LangIns20190521_80");
  // Learning needs all requirements met and a free place for research. The gold price only affects
  // the colour of the number above.
  const bool busy = CheckIsScienceLearningMax(), offered = CanLearn(level) && !busy;
  Txt_Busy.setActive(busy);
  UIDataManager::SetButtonToGrey(*Btn_Learn, ButtonType::yellow5, offered);
  UIDataManager::SetButtonToGrey(*Btn_LearnFast, ButtonType::yellow5, offered);
}

void ScienceDetail::showResearch(const ConfigScience& level) {
  const int all = UIDataManager::researchSeconds(level);
  Txt_LearnLeft.say("LangIns_0225_34");
  Txt_LearnRight.say("LangIns_0222_07");
  // showNeeds() may have greyed both buttons for a science shown earlier, so they are enabled
  // again.
  UIDataManager::SetButtonToGrey(*Btn_Learn, ButtonType::yellow5, true);
  UIDataManager::SetButtonToGrey(*Btn_LearnFast, ButtonType::yellow5, true);
  // LearnEndMs is in milliseconds, and the integer division drops the fraction: 1500900 becomes
  // 1500 seconds. The full duration gives the slider its scale.
  mTimeCom->SetTime(double(science_.LearnEndMs / 1000), {.allTime = double(all), .slider = &*Sld_Learning});
}

void ScienceDetail::ClickScienceLearn() {
  if (science_.IsInLearning) GameMsgHandler::Send_Player_SpeedupInfo(type(), ESpeedup::兵法);
  else GameMsgHandler::SendMsgToSeverByFiefScienceLearn(type());
}

// Asks for confirmation, then sends two requests in order: the first starts the research and the
// second finishes it. The callback holds a copy of the type, so it still means the same science if
// the panel shows another one by then.
void ScienceDetail::learnAtOnce() {
  GameHelper::ShowComPurchaseWindow()
      .LoadTitle("QuickPurchase_tips_9")
      .LoadWarningTips("QuickPurchase_tips_10")
      .LoadIngotInfo(science_.CompleteNeed)
      .SetSureBtnClickCallback([type = type()] {
        GameMsgHandler::SendMsgToSeverByFiefScienceLearn(type);
        GameMsgHandler::SendMsgToSeverByFiefScienceFast(type);
      });
}

void ScienceDetail::cancel() {
  MainManager::UI().ShowPopUp("LangIns_266", ePopUpType::TypeCancelOK,
                              [type = type()] { GameMsgHandler::SendMsgToSeverByFiefScienceCancel(type); });
}

void ScienceDetail::ScienceDes() {
  // Collects every level of this science except level 0. Sorting makes the list independent of the
  // order of the table.
  auto levels =
      ConfigUtil::mConfigScienceData.rows([this](const auto& level) { return level.ScienceType == type() && level.Level > 0; });
  std::ranges::stable_sort(levels, {}, &ConfigScience::Level);
  Tran_ScienceInfoDes.setActive(true);
  mSolScienceDesList.show(levels, [](SolScienceDes& row, const auto& entry) { row.SetScience(*entry); }, true);
}
