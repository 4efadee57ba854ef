/*
 * Plays back the server's answer to a raid, one row of awards at a time. refresh() stores the
 * answer and starts reveal(), which calls itself again through a timer in revealing_ until all
 * rows are shown; skip() cuts this short. The count of the wanted item starts at the number held
 * before the raid and changes when the rows are done. Both close() and OnRelease() look for a
 * level-up with takeLevelUp(), which empties the store, so whichever runs first gets it.
 */
#include "features/story/Page_RushAward.h"

#include <algorithm>
#include <optional>

#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/tables/items.h"
#include "stores/StoryLevelData.h"
#include "ui/UIManager.h"

static const Screen<Page_RushAward> screen{EUIOderType::SupUI};

namespace {

constexpr double mActionTime = 0.8;  // seconds until the next row appears
constexpr int rowsInView = 3;

std::optional<GeneralAwardData> takeLevelUp() {
  // Leaves the store without news, so the same level-up isn't announced twice.
  story().mIsSweepingLevelUp = false;
  const auto news = std::exchange(story().raidLevelUp, {});
  return news.AfterLevel == 0 ? std::nullopt : std::optional(news);
}

}  // namespace

void SolRushAwrdItem::SetData(int index, const std::vector<CLS_AwardItem>& ListAward) {
  Txt_Numer.show(index);
  Tran_AwardGrid->show(ListAward);
}

void Page_RushAward::OnLoadedUIObj() {
  for (const auto* button : {&Btn_Close, &Btn_Go, &Btn_Go2}) setOnClick([this] { close(); }, *button);
  setOnClick([this] { skip(); }, Btn_Mask);
  listen<BelongingsChanged>([this] {
    if (!Btn_Mask.node().activeSelf()) showHeld();  // otherwise, the number appears after the last row
  });
  InitFrom();
}

// If the player has reached a new level and close() hasn't announced it, Page_StoryLevel announces it later.
void Page_RushAward::OnRelease() {
  revealing_.end();
  if (const auto news = takeLevelUp()) {
    story().mGeneralAwardData.join(*news);
    story().mIsNeedShowLevelUp = true;
  }
}

void Page_RushAward::InitFrom() {
  const int item = story().mJumpItemId, need = story().mJumpItemNumer;
  const bool wanted = ConfigUtil::mConfigItemData.ContainsKey(item);
  Tran_Form.setActive(wanted);
  Btn_Go.setActive(!wanted);
  if (!wanted) return;
  Tran_IconPos->setItem({.Type = EAwardType::道具, .ConfigId = item});
  Txt_ItemCount.show(need != 0 ? fmt::format("{}/{}", story().mProp, need)
                               : std::to_string(UserDataManagerClient::GetNumerById(item)));
}

void Page_RushAward::showHeld() {
  const int held = UserDataManagerClient::GetNumerById(story().mJumpItemId), need = story().mJumpItemNumer;
  // Without a needed amount, the text from InitFrom() stays.
  if (need == 0) return;
  const auto count = std::to_string(held);
  Txt_ItemCount.show(fmt::format("{}/{}", held < need ? getTextColorString(count, "FF0000") : count, need));
}

void Page_RushAward::refresh(const G2C_Station_Rush& answer) {
  // Stops the timer of an earlier answer before raids_ is replaced, because its callback would go
  // on counting rows in the new list.
  revealing_.end();
  raids_ = answer.ListListAward;
  Btn_Mask.setActive(true);
  if (raids() <= rowsInView) showHeld();
  if (raids() > 0) reveal(1, 0);
}

// Shows the given number of rows and scrolls to the last one. Further rows follow automatically.
void Page_RushAward::reveal(int rows, double scrollSeconds) {
  mCurIndex = rows;
  mRushAwardList.show(rows,
                      [this](SolRushAwrdItem& row, int index) { row.SetData(index + 1, raids_[std::size_t(index)].ListAward); });
  const bool all = rows == raids();
  Btn_Mask.setActive(!all);
  // With rows 100 high and a view of 300, five rows scroll by 200 and two rows don't scroll.
  const float beyond = std::max(0.0f, float(rows) * Sol_RushAwrdItem.node().size().y - Tran_Rect->size().y);
  auto scroll = tween::anchoredMove(revealing_, *Tran_List, {0, beyond}, scrollSeconds).ease(Ease::Linear);
  // After the last row, the count waits for the scrolling to end. Otherwise the next row follows
  // after 0.8 s and scrolls for 0.4 s.
  if (all) scroll.onDone([this] { showHeld(); });
  else tween::sequence(revealing_, {tween::pause(mActionTime)}).onDone([this] { reveal(mCurIndex + 1, mActionTime / 2); });
}

void Page_RushAward::skip() {
  // Without this, the waiting timer would still call reveal() after the jump to the end.
  revealing_.end();
  Btn_Mask.setActive(false);
  if (mCurIndex >= raids()) return;
  reveal(raids(), 1);
  showHeld();
}

void Page_RushAward::close() {
  auto& manager = MainManager::UI();
  manager.CloseUI(*this);
  if (const auto news = takeLevelUp()) {
    manager.open("Page_General_Award");
    manager.refreshUI("Page_General_Award", *news, false);
  }
}
