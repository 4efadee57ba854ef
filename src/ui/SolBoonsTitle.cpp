/*
 * Fills a tab for an offer or a rank race and keeps its colours and red dot up to date. SetData()
 * or Init() stores the id that SetSelect() later compares with the chosen one. _isCutDownTime is
 * shared state: it decides which colour the time text gets in colour().
 */
#include "ui/SolBoonsTitle.h"

#include "app/UTLog.h"
#include "data/lord.h"
#include "data/tables/events.h"
#include "data/tables/offers.h"
#include "engine/format.h"
#include "protocol/activity/Preference.h"
#include "protocol/core/player_flags.h"
#include "ui/TextColorManager.h"

namespace {

// Returns whether the player can claim something from the offer. Returns false if the server has no flag for this offer.
bool somethingToClaim(EPreferenceId offer, const CLS_Info_Misc& flags) {
  using enum EPreferenceId;
  // Some flags are booleans, but the two recharge flags are integers, and only the value 1 means
  // that a reward is waiting.
  switch (offer) {
    case 体力领取: return flags[EFlagBool::体力领取标识];
    case 每日礼包: return flags[EFlagBool::每日礼包领取标识];
    case 等级礼包: return flags[EFlagBool::等级礼包领取标识];
    case 首冲礼包: return flags[EFlagInt::首充奖励领取标识] == 1;
    case 累计充值礼包: return flags[EFlagInt::累计充值领取标识] == 1;
    case 基金: return flags[EFlagBool::成长基金领取标识];
    case 限时累计充值礼包: return flags[EFlagBool::限时累计充值领取标识];
    case 袁绍来袭: return flags[EFlagBool::限时礼包领取标识];
    default: return false;
  }
}

}  // namespace

void SolBoonsTitle::SetData(const CLS_PreferenceInfo& offer) {
  mConfigId = offer.Id;
  const auto* row = ConfigUtil::mConfigPreferenceData.find(mConfigId);
  if (!row) return UTLog::Warn("特惠配置表配置错误，缺少 mConfigId : {}", mConfigId);
  Txt_Name.say(row->Name);
  const bool lasting = parseInt(row->Tips) == 1;
  // Must be set before colour() runs below. A lasting offer, or one that isn't open, gets a fixed
  // text instead of a countdown.
  _isCutDownTime = !lasting && offer.IsOpen;
  if (_isCutDownTime) Txt_Time.countTo(offer.TimeEnd, {.showZero = false});
  else Txt_Time.say(lasting ? "GiftActivity_desc_003" : "GiftActivity_desc_005");
  colour(false);
  Img_BoonIcon.show(row->Icon);
  LoadRedHot();
}

bool SolBoonsTitle::LoadRedHot() {
  const bool news = somethingToClaim(EPreferenceId(mConfigId), lordMisc());
  // The dot itself holds the previous state, so no separate field is needed to detect a change.
  if (news == Img_Redot.node().activeSelf()) return false;
  Img_Redot.setActive(news);
  return true;
}

void SolBoonsTitle::Init(const ConfigActivityRank& race) {
  mConfigId = race.ActivityRankType;
  Txt_Name.say(race.LabelName);
  Img_BoonIcon.show("ui_fl_icon01");
}

void SolBoonsTitle::LoadScrambleState() {
  _isCutDownTime = false;
  Txt_Time.say("GiftActivity_desc_003");
}

void SolBoonsTitle::SetSelect(std::int32_t id) {
  Img_BGHighLight.setActive(id == mConfigId);
  colour(id == mConfigId);
}

void SolBoonsTitle::colour(bool chosen) {
  const int index = chosen ? 0 : 2;
  Txt_Name->setColor(TextColorManager::GetColorByIndex(index));
  // A running countdown stays sand whether or not the tab is chosen; other texts switch between
  // white (0) and gray (2).
  Txt_Time->setColor(TextColorManager::GetColorByIndex(_isCutDownTime ? textColor::sand : index));
}
