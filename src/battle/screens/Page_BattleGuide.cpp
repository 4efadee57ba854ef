/*
 * Leads the player through the tutorial as one coroutine, teach(), which alternates talk(),
 * pointAt() and pauses. Both methods wait in untilTapped(), which halts the battle until a tap
 * handler sets tapped_. Meanwhile onUpdate() moves the pointer along with target_ and stops the
 * coroutine when the battle is over. The explained actions are carried out by Page_BattleUI and
 * its parts.
 */
#include "battle/screens/Page_BattleGuide.h"

#include "battle/control/BattleManager.h"
#include "battle/screens/Page_BattleUI.h"
#include "data/ConfigUtil.h"
#include "data/tables/battles.h"
#include "engine/log.h"
#include "engine/split.h"
#include "features/guide/SystemGuideManager.h"
#include "resources/MusicManager.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"
#include "ui/scene_objects.h"
#include "ui/world_anchor.h"

static const Screen<Page_BattleGuide> screen{EUIOderType::SupUI};

namespace {

constexpr double MaxTime = 3;  // seconds between two lessons

std::vector<std::string> listOf(const std::string& text) {
  const auto parts = split(text, '|');
  return {parts.begin(), parts.end()};
}

std::string entry(const std::vector<std::string>& list, std::size_t index) { return index < list.size() ? list[index] : ""; }

}  // namespace

void Page_BattleGuide::OnLoadedUIObj() {
  // Comes before the early return, so that the guide stays hidden if there is no battle screen or
  // lesson.
  hideAll();
  battleUI_ = MainManager::UI().GetTargetUI<Page_BattleUI>();
  const auto* lesson = ConfigUtil::mConfigTeachStageData[1];
  if (!battleUI_ || !lesson) return logs::info("Page_BattleUI == null");
  mStoryList = listOf(lesson->StoryBattle);
  mSoundEffectList = listOf(lesson->BattleVoice);
  mTipsList = listOf(lesson->TipsBattle);
  setOnClick([this] { tapped_ = true; }, Btn_click);
  // Taps on the dialogue are silent, but setOnClick() would play a sound.
  EventTriggerListener::Get(Tran_talk.node()).click.add(scope(), [this](const ui::PointerEvent&) { tapped_ = true; });
  lessons_ = teach();
}

Task<> Page_BattleGuide::teach() {
  // The player's first battle begins with another tour. Waits for its end, because two advisers would overlap.
  const auto& tours = SystemGuideManager::Instance();
  while (tours.IsDoSysGuide() && tours.mCurGuideType == int(EFirstSysTech::战斗对话)) co_await nextFrame();
  co_await seconds(MaxTime);
  co_await talk();
  co_await seconds(MaxTime);
  battleUI_->generals().enrage();

  co_await talk();
  if (co_await pointAt(battleUI_->generals().firstFighter())) battleUI_->generals().UseSkill();
  co_await seconds(MaxTime);

  co_await talk();
  if (co_await pointAt(battleUI_->generals().firstReserve())) battleUI_->generals().BackupSelectWarrior();
  // landingZone() must be asked after the previous action, because it is null until a general is
  // picked. If there was no reserve to pick, this step is skipped too.
  if (co_await pointAt(battleUI_->generals().landingZone())) battleUI_->generals().BackupSelectPosition();
  co_await seconds(MaxTime);

  co_await talk();
  if (co_await pointAt(battleUI_->buffs().focusButton())) battleUI_->buffs().UseFocus();
  if (co_await pointAt(battleUI_->barOfStrongestEnemy())) battleUI_->UseFocusSelectWarrior();
  co_await seconds(MaxTime);

  co_await talk();
  if (co_await pointAt(battleUI_->buffs().inspireButton())) battleUI_->buffs().UseInspire();
  co_await seconds(MaxTime);

  co_await talk();
  if (co_await pointAt(battleUI_->controls().automaticButton())) battleUI_->controls().ClickAutomatic();
  co_await seconds(MaxTime);

  co_await talk();
  battleUI_->EndGuide();
}

Task<> Page_BattleGuide::talk() {
  // Voice and text share one index, which advances only when the text is shown below. A voice
  // entry of at most one character isn't played.
  if (const auto voice = entry(mSoundEffectList, mTalkIndex); voice.size() > 1)
    MainManager::Music().PlayMutexEffect(MutexEffectType::BattleGuide, voice, true);
  Txt_Story.say(entry(mStoryList, mTalkIndex++));
  Tran_talk.setActive(true);
  Tran_Spine.setActive(true);
  co_await untilTapped();
}

Task<bool> Page_BattleGuide::pointAt(Ref<Node> target) {
  // Advances even if the target is null, so that later tips still match their steps: if the second
  // step is skipped, the third still gets mTipsList[2].
  Txt_des.say(entry(mTipsList, mTipsIndex++));
  if (!target) co_return false;
  target_ = target;
  place();
  Tran_click.setActive(true);
  co_await untilTapped();
  target_ = nullptr;
  co_return true;
}

void Page_BattleGuide::place() {
  if (target_->rect()) moveTo(Btn_click.node(), Util::GetWidgetWorldPoint(*target_));
  else placeOver(Btn_click.node(), target_->worldPosition());
  keepInParent(Btn_click.node());  // the player must be able to tap Btn_click, even if the target is outside the screen
  // Shows the text beside the button, on the side towards the middle of the screen.
  const float side = Btn_click.node().position().x > 0 ? -1 : 1;
  // A button at x = 300 gets side -1 and its text at -230, to the left; at x = 0 or less, the text
  // goes to the right.
  Img_desc.node().setPosition({side * 230, 0, 0});
}

Task<> Page_BattleGuide::untilTapped() {
  if (BattleManager::Instance) BattleManager::Instance->PauseGame();
  // Clears tapped_ first, or a tap made between two steps would end this one at once.
  for (tapped_ = false; !tapped_;) co_await nextFrame();
  hideAll();
  // Checks again, because the battle may have disappeared during the wait.
  if (BattleManager::Instance) BattleManager::Instance->ContinueGame();
}

void Page_BattleGuide::onUpdate() {
  if (target_) place();  // follows the target, because the camera may still be moving
  // A missing battle screen or manager also counts as the end of the battle.
  if (!lessons_ || (battleUI_ && BattleManager::Instance && BattleManager::Instance->IsBattleIng())) return;
  lessons_->stop();
  hideAll();
}

void Page_BattleGuide::hideAll() {
  for (const auto* part : {&Tran_talk, &Tran_Spine, &Tran_click}) part->setActive(false);
}
