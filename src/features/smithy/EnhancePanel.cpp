/*
 * Runs the enhancement of the selected piece as a conversation with the server. show() stores a
 * copy of the piece and requests its data; the answer lands in mUpData, from which fill() derives
 * the costs, stars, buttons and _canIntensify. IntensifyEquip() records the attempt and sends it
 * after a short delay, and ReciveIntenifyResult() pairs the answer with that record. Repeated
 * attempts are a coroutine that uses the same two methods and waits on answered_ in between.
 * fill() must run before the coroutine continues, because its loop reads _canIntensify.
 */
#include "features/smithy/EnhancePanel.h"

#include <map>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/items.h"
#include "engine/engine.h"
#include "handlers/Equip.h"
#include "handlers/Login.h"
#include "net/Refused.h"
#include "net/other_choice.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"
#include "ui/play_effect.h"

using LanguageManager::GetTextByKey;

namespace {

using UIDataManager::constant;

// Returns the number of half stars for a chance of success (in 1/10000). A gold star is a whole star, a silver star half a star.
int halfStars(std::string_view rate) {
  // The lookup compares the exact text, so a rate that isn't listed gives 0, and showStars() then
  // hides all five stars.
  static const std::map<std::string_view, int> halves{{"10000", 10}, {"9000", 10}, {"8000", 10}, {"7000", 9}, {"6000", 8},
                                                      {"5500", 7},   {"5000", 7},  {"4500", 6},  {"4000", 5}, {"3500", 4},
                                                      {"3000", 3},   {"2500", 1},  {"2000", 1}};
  const auto known = halves.find(rate);
  return known == halves.end() ? 0 : known->second;
}

// `level` is the level that the attempt leads to, not the current one. Returns nullptr if the
// table has no such row.
const ConfigEquipIntensify* stepOf(std::int32_t piece, std::int32_t level) {
  for (const auto& row : ConfigUtil::mConfigEquipIntensifyData)
    if (row.EquipId == piece && row.IntensityId == level) return &row;
  return nullptr;
}

}  // namespace

void EnhancePanel::OnLoadedUIObj() {
  listen(DispatcherName::Net_CameBack, [this] { stopRepeating(); });
  listen([this](const Refused& refused) {
    if (refused.of<G2C_Equip_Intensify>()) stopRepeating();
  });
  setOnClick([this] { OnIntensifyBtnClick(); }, Btn_Intensify);
  setOnClick([this] { ClickOneKeyIntensify(); }, Btn_OneKeyIntensify);
  setOnClick([this] { setRepeating(false); }, Btn_CancleIntensify);
  listen([this](const G2C_Equip_IntensifyInfo& answer) {
    // An answer can arrive after the player has selected another piece. It is dropped then,
    // because mUpData must describe piece_.
    if (piece_ && isForOtherChoice(&C2G_Equip_IntensifyInfo::EquipUid, piece_->id())) return;
    mUpData = answer.IntensityInfo;
    fill();
  });
  listen([this](const G2C_Equip_Intensify& answer) { ReciveIntenifyResult(answer); });
  listen<BelongingsChanged>([this] {  // the player's materials or silver may have changed
    // DoIntensifyIe() polls this flag before it judges whether the player can afford the next
    // attempt.
    isPaid_ = true;
    fill();
  });
  Tran_MeRes.setActive(false);
  setRepeating(false);
}

// --- state of the piece -------------------------------------------------------------------------------------------------

void EnhancePanel::show(const WorkShopEquipInfo* piece) {
  // The same piece can be passed again with newer data. Then the server's data, the choice about
  // the warning and running repeated attempts are kept, and only the display is refreshed.
  const bool same = piece && piece_ && piece->mInfo->Id == piece_->mInfo->Id;
  piece_ = piece ? std::optional(*piece) : std::nullopt;
  mUIShowObj->setActive(piece != nullptr);
  if (same) return fill();
  mUpData.reset();
  _canIntensify = false;
  // The player's choice to skip the warning lasts only while the same piece stays selected.
  _mIntensifyWarning = true;
  setRepeating(false);
  if (!piece) return;
  // The server's data is still missing here, so the level comes from the piece itself.
  showPiece(piece->mInfo->Intensify);
  GameMsgHandler::SendIntensifyInfo(piece->mInfo->Id);
}

void EnhancePanel::showPiece(int level) {
  Tran_Header->show(*piece_, level, EquipHeader::Kind::WithTroopType);
  _mEquipEle->AddText("LangIns_0225_67", equipTexts::withoutLastBreak(equipTexts::affixLines(*piece_->mInfo)));
}

// A piece of quality 2 is still without risk at level 5, but no longer at level 6. The highest
// result is 9, so ClickOneKeyIntensify() can refuse from level 9 on without looking at the
// quality.
int EnhancePanel::_intensifyStopLevel() const {
  const int quality = piece_->row->Quality;
  return quality == 1 ? 3 : quality == 2 ? 6 : 9;
}

bool EnhancePanel::hasNextLevel() const {
  return piece_ && mUpData && !mUpData->ListItemNeedInfo.empty() && levelOf(*mUpData) < piece_->row->IntensifyMax;
}

void EnhancePanel::fill() {
  if (!piece_ || !mUpData) return;
  const bool canRise = hasNextLevel();
  showPiece(levelOf(*mUpData));
  Txt_NextLevel.show(canRise ? fmt::format("+{}", mUpData->IntensityId) : "");

  // An attribute is left out if it is zero now and the next level adds nothing to it.
  std::vector<IntensifyValue> values;
  for (const auto& value : valuesOf(*mUpData))
    if (value.now != 0 || value.gain != 0) values.push_back(value);
  values_.show(values, [&](SolValue& line, const auto& entry) { line.show(entry, canRise); });

  Tran_MeRes.setActive(canRise);
  _canIntensify = canRise;
  if (canRise) {
    // front() needs a non-empty list, which hasNextLevel() has checked. Both costs are shown
    // before their results are combined, because a direct && would skip the silver whenever the
    // material is short.
    const auto& need = mUpData->ListItemNeedInfo.front();
    const bool material = Tran_Icon1->show(need.Id, need.CountNeed, MaterialCost::Written::AsProgress);
    const bool silver = Tran_Icon2->show(0, mUpData->Gold, MaterialCost::Written::AsProgress);
    _canIntensify = material && silver;
    showStars();
    Txt_RiorRuneNum.say("：{0}", UserDataManagerClient::GetNumerById(constant(EGlobalId::装备强化防爆符道具)));
  }
  showButtons();
}

void EnhancePanel::SolValue::show(const IntensifyValue& value, bool canRise) {
  const bool rises = canRise && value.gain > 0;
  Txt_name.say(value.name);
  Txt_value.show(formatText("{0:0.00}", value.now));
  Txt_gain.show(formatText("{0:0.00}", value.gain));
  Txt_gain.setActive(rises);
  Img_arrow.setActive(rises);
}

void EnhancePanel::showStars() {
  const auto* step = stepOf(piece_->row->Id, mUpData->IntensityId);
  const int halves = step ? halfStars(step->RateTips) : 0;
  // With 7 half stars, stars 0 to 3 are visible (0, 2, 4, 6 < 7). Stars 0 to 2 are gold (1, 3, 5 <
  // 7) and star 3 is silver, which makes three and a half.
  for (int i = 0; i < int(std::size(_starList)); ++i) {
    _starList[i].setActive(2 * i < halves);
    MainManager::LoadSprite().setImageSprite(*_starList[i], 2 * i + 1 < halves ? "ui_jgf_xing_jin" : "ui_jgf_xing_yin");
  }
}

void EnhancePanel::showButtons() {
  const bool isSafe = piece_ && mUpData && levelOf(*mUpData) < _intensifyStopLevel();
  const bool canRise = hasNextLevel();
  const bool many = work_ == Work::Repeated, once = work_ == Work::Once;
  Btn_Intensify.setActive(!many);
  Btn_OneKeyIntensify.setActive(!many && canRise && isSafe);
  Btn_CancleIntensify.setActive(many);
  Txt_OneKeyIntensifing.setActive(many);
  Img_Block.setActive(many || once);
  // Shows the option to protect the equipment with a rune, but only if a failed attempt can damage the equipment.
  Tran_useRiotRune.setActive(!isSafe && !many);
  // hasNextLevel() is also false while the data is pending, so mUpData is checked too. Otherwise,
  // the button would announce the maximum level too early.
  Txt_Intensify.say(canRise || !mUpData ? "smith_intensify" : "smith_intensify_intensify_max");
  // Both buttons are disabled during the delay of a single attempt, so that a second tap can't
  // start another one before the request is sent.
  UIDataManager::setButtonEnable(*Btn_Intensify, _canIntensify && !once);
  UIDataManager::setButtonEnable(*Btn_OneKeyIntensify, _canIntensify && !once);
}

// --- single attempt -----------------------------------------------------------------------------------------------------

void EnhancePanel::OnIntensifyBtnClick() {
  if (!piece_ || !mUpData) return;
  const int level = levelOf(*mUpData);
  const bool isSafe = level < _intensifyStopLevel();
  // The toggle counts only where a failure can do damage. Below that level, the request goes out
  // without a rune even if the toggle is on.
  const bool withRune = !isSafe && Tog_UseRiotRune->on();
  if (withRune && UserDataManagerClient::GetNumerById(constant(EGlobalId::装备强化防爆符道具)) < 1) return buyRune();
  if (isSafe || withRune || !_mIntensifyWarning) return IntensifyEquip(withRune);
  // The panel may be gone when the player answers the prompt, so the callback holds a Ref and
  // checks it.
  const auto chosen = [panel = Ref(*this)](int warnAgain) {
    if (!panel) return;
    panel->_mIntensifyWarning = warnAgain != 0;
    panel->IntensifyEquip(false);
  };
  MainManager::OpenUI().OpenWith("Page_UpLvPrompt", PopUpLvData{.Title = Util::StringFormat("build_smithy_warning", level),
                                                                .Tips = GetTextByKey("build_smithy_ignore"),
                                                                .ChooseButtonClick = chosen});
}

void EnhancePanel::buyRune() {
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(constant(EGlobalId::装备强化防爆符道具), EAwardType::道具, constant(EGlobalId::装备强化防爆符单次购买数))
      .LoadIngotInfo(constant(EGlobalId::装备强化防爆符价格))
      .SetSureBtnClickCallback([panel = Ref(*this)] {
        if (panel) panel->IntensifyEquip(true);
      });
}

void EnhancePanel::IntensifyEquip(bool withRune) {
  constexpr double swing = 0.1;
  if (!piece_ || !mUpData) return;
  // Copies mUpData before the answer overwrites it, because the result window compares the old
  // values with the new ones.
  attempt_ = {piece_->mInfo->Id, piece_->row, *mUpData};
  for (const auto* cost : {&Tran_Icon1, &Tran_Icon2}) playEffect(*this, "eff_ui_shengji_1", cost->node(), 1);
  playEffect(*this, "eff_ui_qh_guiji", Tran_EffParent.node(), 1);
  if (work_ != Work::Repeated) work_ = Work::Once;
  showButtons();
  // The id is captured now, because the player can select another piece during the delay.
  delay(swing, [this, piece = piece_->mInfo->Id, withRune] {
    // Only Once is cleared. Repeated and Stopped must last until the answer arrives, because
    // ReciveIntenifyResult() then plays a brief effect instead of calling finished().
    if (work_ == Work::Once) work_ = Work::None;
    showButtons();
    GameMsgHandler::SendIntenSuccessed(piece, withRune);
  });
}

void EnhancePanel::ReciveIntenifyResult(const G2C_Equip_Intensify& answer) {
  if (!attempt_) return;
  const auto [piece, row, before] = *std::exchange(attempt_, {});
  // If another piece is selected by now, its data must not be replaced with the data from this
  // answer.
  if (piece_ && mUpData && piece_->mInfo->Id == piece) mUpData = answer.IntensityInfo;
  const auto result = EIntensifyResult(answer.IntensifyResult);
  if (work_ == Work::Repeated || work_ == Work::Stopped)
    playEffect(*this, result == EIntensifyResult::成功 ? "ui_qianghua_cg" : "ui_qianghua_sb", Tran_IntensifyTips.node(), 1.2);
  else finished({*row, before, answer.IntensityInfo, result, answer.AwardItem});
  fill();
  // Comes after fill(), so the coroutine sees the new level and the new _canIntensify. answered_
  // is emptied before the call, so a new one stored by the coroutine isn't lost.
  if (answered_) std::exchange(answered_, {})->operator()(true);
}

// --- repeated attempts, while a failure can't damage the piece ----------------------------------------------------------

// Ends the repeated attempts. Called when the server has refused an attempt, and after a reconnection.
void EnhancePanel::stopRepeating() {
  if (repetition_) setRepeating(false);
}

void EnhancePanel::ClickOneKeyIntensify() {
  constexpr int neverSafe = 9;
  if (!piece_ || !mUpData) return;
  if (piece_->mInfo->Intensify >= neverSafe) return prompt(" Ins_20190829_032");
  setRepeating(true);
}

void EnhancePanel::setRepeating(bool on) {
  if (repetition_) std::exchange(repetition_, {})->stop();
  answered_.reset();
  if (on) work_ = Work::Repeated;
  else if (work_ == Work::Repeated) work_ = Work::Stopped;
  UIDataManager::OneKeyIntensifing = on;
  // work_ is already set here, because the coroutine's calls of showButtons() and IntensifyEquip()
  // read it. The coroutine updates the buttons itself.
  if (on) repetition_ = DoIntensifyIe();
  else showButtons();
}

Task<> EnhancePanel::DoIntensifyIe() {
  constexpr double pause = 0.6;
  showButtons();
  // _canIntensify is true only while mUpData is filled, so the data can be read without a further
  // check. Each answer renews both.
  while (_canIntensify && levelOf(*mUpData) < _intensifyStopLevel()) {
    // Prepared before the request is sent, so an answer that arrives during the pause isn't
    // missed.
    answered_.emplace();
    const auto answer = answered_->later();
    isPaid_ = false;
    IntensifyEquip(false);
    co_await seconds(pause);
    co_await answer;
    if (isPaid_) continue;
    // The remaining materials and silver may arrive after the answer, in several messages.
    const double latest = engine().time() + pause;
    while (!isPaid_ && engine().time() < latest) co_await nextFrame();
    // The wait above ends with the first change of the belongings. This short extra pause lets
    // further messages arrive before the loop checks the costs again.
    co_await seconds(0.1);
  }
  // The loop has ended by itself, so no answer is pending and Stopped isn't needed.
  work_ = Work::None;
  UIDataManager::OneKeyIntensifing = false;
  showButtons();
}
