/*
 * Plays a conversation whose lines have consecutive ids in ConfigStory. showLine() draws a line
 * and starts two timers: one allows the player to click, the other moves on without a click. They
 * share line_ with the portrait's movement, so ending it stops all of them together. The
 * conversation finishes in end(), after the last line or when the player skips it, and the
 * caller's callback runs there.
 */
#include "features/story/Page_StoryLine.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/tables/levels.h"
#include "engine/tween.h"
#include "features/guide/GuideManager.h"
#include "resources/LoadSpriteManager.h"
#include "resources/MusicManager.h"
#include "ui/UIManager.h"

static const Screen<Page_StoryLine> screen{EUIOderType::SupUI};

void Page_StoryLine::OnLoadedUIObj() {
  setOnClick([this] { StoryLineClick(); }, Img_Click);
  setOnClick([this] { end(); }, Btn_Skip);
  GuideManager::Instance().HideGuideUI();
}

void Page_StoryLine::refresh(const StoryLineInterfaceData& data) {
  m_rFunc = data.m_rFunc;
  Btn_Skip.setActive(data.m_showBtn_Skip);
  if (const auto* first = ConfigUtil::mConfigStoryData.find(data.m_StoryLineID);
      first && !first->Bgm.empty() && first->Bgm != "0")
    MainManager::Music().PlayBacksound(first->Bgm);
  showLine(data.m_StoryLineID);
}

// Shows the line with this id. The conversation ends at the first id that has no row in ConfigStory.
void Page_StoryLine::showLine(int id) {
  const auto* line = ConfigUtil::mConfigStoryData.find(id);
  if (!line) return end();
  // Stops the timers of the previous line, which would otherwise cut the new one short after a
  // click.
  line_.end();
  m_click = false;
  m_CurStoryID = id;
  StoryLineStart(*line);
  const auto after = [this](int milliseconds, std::function<void()> call) {  // the time is rounded down to whole seconds
    tween::sequence(line_, {tween::pause(milliseconds / 1000)}).onDone(std::move(call));
  };
  after(line->ProtectionTime, [this] { m_click = true; });
  // Waits at least for ProtectionTime, because StoryLineClick() does nothing until m_click is
  // true.
  after(std::max(line->PlayTime, line->ProtectionTime), [this] { StoryLineClick(); });
}

// Shows a line. When the left or the right speaker speaks for the first time, his portrait moves in from the edge.
void Page_StoryLine::StoryLineStart(const ConfigStory& line) {
  auto& sprites = MainManager::LoadSprite();
  if (!line.Background.empty() && line.Background != "0") {
    Img_BG.show(line.Background);
    Img_BG.setActive(true);
  }
  const bool left = line.Position == 1;
  auto& side = left ? left_ : right_;
  const char* const ownPortrait = lord().HeadIndex == 0 ? "ui_story_character_nan" : "ui_story_character_nv";
  // On the left, "0" as the character stands for the player's own portrait.
  sprites.setImageSprite(*side.portrait, left && line.Character == "0" ? ownPortrait : line.Character);
  const auto name = line.CharacterName == "story_name_player" ? lord().Name : LanguageManager::GetTextByKey(line.CharacterName);
  side.name->setText(left ? name + ":" : name);
  CommonTool::SetString(*side.content, line.Dialogue);

  for (const auto* each : {&left_, &right_}) {
    each->portrait.setActive(each == &side);
    each->texts.setActive(false);
  }
  Tran_ChatBG.setActive(true);
  const auto speak = [&side] { side.texts.setActive(true); };
  const bool first = !std::exchange(side.spoke, true);
  side.portrait.node().setWorldPosition((first ? side.entryPlace : side.restingPlace)->worldPosition());
  // The text waits until the portrait has arrived. A speaker who has spoken before stands in his
  // place at once.
  if (first) tween::move(line_, side.portrait.node(), side.restingPlace->worldPosition(), 0.5).onDone(speak);
  else speak();
}

void Page_StoryLine::StoryLineClick() {
  if (m_click) showLine(m_CurStoryID + 1);
}

void Page_StoryLine::end() {
  line_.end();
  m_click = false;
  // Moves the callback out before closing, so that it doesn't depend on this screen afterwards and
  // can't run twice.
  const auto then = std::exchange(m_rFunc, {});
  MainManager::UI().CloseUI(*this);
  if (then) then();
}
