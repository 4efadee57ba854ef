/*
 * Shows the player's data and lets him edit his motto. show() fills everything from lord() and
 * lordMisc(), once at loading and again whenever the lord or the generals change. The motto has a
 * label and an input field, of which one is visible at a time: Txt_SignClick() switches to the
 * input, and saveSignature() switches back when the input ends. PersonSign holds the last motto
 * received and tells both show() and saveSignature() whether something has changed.
 */
#include "features/social/profile/LordInfo.h"

#include <algorithm>

#include "app/AppMain.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/countries.h"
#include "data/global_constants.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/countries.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "engine/utf8.h"
#include "handlers/Profile.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

using LanguageManager::GetTextByKey;

namespace {

// Returns the length as the servers count it, in UTF-16 units: characters above 0xFFFF count twice.
int utf16Length(std::string_view text) {
  // Decodes first, because size() would count bytes. "a", "é" and an emoji above 0xFFFF are 7
  // bytes in UTF-8 but 3 characters, and the result is 3 + 1 = 4.
  const auto letters = utf8::decode(text);
  return int(std::ssize(letters) + std::ranges::count_if(letters, [](char32_t letter) { return letter > 0xFFFF; }));
}

}  // namespace

void LordInfo::OnLoadedUIObj() {
  setOnClick([this] { ClickVip(); }, Img_VIP);
  setOnClick([this] { Btn_JueWeiClick(); }, Btn_JW);
  setOnClick([] { MainManager::UI().open("Page_ChangeName"); }, Btn_changeName);
  setOnClick([] { prompt("LangIns_13"); }, Txt_UpLoadIcon);
  setOnClick([this] { Txt_SignClick(); }, Txt_signature);
  Ipt_signature->ended.add(scope(), [this](const std::string&) { saveSignature(); });
  Ipt_signature.setActive(false);
  listen<LordChanged, GeneralsChanged>([this] { show(); });
  show();
}

void LordInfo::show() {
  LordHead{Img_HeadFrame, Img_head, Img_VIP}.show(lord().HeadIndex, lord().VipLevel);
  Img_country.show(UIDataManager::GetCountryIconName());
  // Index 0 selects the male figure, every other index the female one.
  Tran_MaleRole.setActive(lord().HeadIndex == 0);
  Tran_FemaleRole.setActive(lord().HeadIndex != 0);
  Txt_playerIdName->setPlain(lord().Name);
  Txt_Playergrade.say("LangIns_270", lord().Level);
  Txt_nationName->setPlain(lord().GuildName.empty() ? GetTextByKey("LangIns_279") : lord().GuildName);
  if (const auto* state = ConfigUtil::mConfigStateData[lord().StateId]) Txt_ZhouStateName.say(state->Name);
  Txt_PowerNum.show(UserDataManagerClient::GetCombatPower());
  Txt_VersionNumber.show(AppMain::Instance().AppVerson);
  showLevel();
  const auto& signature = lordMisc().Signature;
  Txt_signature->setPlain(signature.empty() ? GetTextByKey("SelfInfo_tips01") : signature);
  Txt_signature->setAlignment(signature.empty() ? ui::Align::Center : ui::Align::TopLeft);
  // If the motto hasn't changed, keeps the text that the player is entering.
  if (std::exchange(PersonSign, signature) != signature) Ipt_signature->setText(signature);
  if (const auto* title = levelRow(ConfigUtil::mConfigNobilityData, lordMisc().TitleId)) {
    Txt_JW.say(title->Name);
    MainManager::LoadSprite().setImageSprite(Btn_JW.node().get<ui::Image>(), title->Icon);
  }
}

// Shows the experience within the current level. The stored experience also includes all earlier levels.
void LordInfo::showLevel() {
  const auto* level = levelRow(ConfigUtil::mConfigRoleLevelData, lord().Level);
  if (!level) return;
  // The first level has no row before it, so its experience counts from 0.
  const auto* before = ConfigUtil::mConfigRoleLevelData.find(level->Id - 1);
  // If the rows end at 100 and 300 and the player has 150, own is 50 and needed is 200: the text
  // is "50/200" and the bar is filled to 0.25. The minimum keeps own from exceeding needed when
  // the player has more than the level's total.
  const auto from = before ? before->Exp : 0, own = std::min(lord().Exp, level->Exp) - from, needed = level->Exp - from;
  // A level that needs no experience shows a full bar, which also avoids a division by zero.
  Img_blueprogress->setFill(needed > 0 ? float(own) / float(needed) : 1);
  Txt_ExpPratal.show(fmt::format("{}/{}", own, needed));
}

void LordInfo::ClickVip() {
  // A tap does nothing for players who already have VIP.
  if (!UserDataManagerClient::GetWhetherVIP()) MainManager::Goto().OnGoTo("Function_THFL_BuyVIP");
}

void LordInfo::Btn_JueWeiClick() {
  if (!UIDataManager::IsUnlock("Function_Nobility", true)) return;
  MainManager::UI().CloseUI("Page_PersonInformation");
  MainManager::OpenUI().OpenNobility();
}

// --- motto --------------------------------------------------------------------------------------------------------------

void LordInfo::Txt_SignClick() {
  // The input already contains the current motto, because show() puts it there.
  Txt_signature.setActive(false);
  Ipt_signature.setActive(true);
  Ipt_signature->focus();
}

void LordInfo::saveSignature() {
  const int longest = UIDataManager::constant(EGlobalId::签名长度上限);
  // Returns before the fields are switched, so the input stays open with its text and the player
  // can shorten it.
  if (utf16Length(Ipt_signature->text()) > longest) return prompt("LangIns_280");
  const auto signature = LanguageManager::ReplaceBadwords(Ipt_signature->text());
  Ipt_signature.setActive(false);
  Txt_signature.setActive(true);
  // Sends nothing if the motto is the same. PersonSign and the label aren't updated here: they
  // keep the old motto until LordChanged makes show() run with the stored one.
  if (signature != PersonSign) GameMsgHandler::SendPersonSignature(signature);
}
