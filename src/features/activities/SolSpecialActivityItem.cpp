/*
 * Fills an activity card from two sources: the design table gives the picture and texts, while the
 * server's record gives the times and the state. The state then chooses the countdown, the label
 * and the colours. A card can be filled again for another activity, so SetData first removes what
 * belongs to the previous one.
 */
#include "features/activities/SolSpecialActivityItem.h"

#include "data/tables/events.h"
#include "features/activities/activity_lists.h"
#include "ui/TextColorManager.h"

void SolSpecialActivityItem::SetData(const CLS_AcitvityInfo& activity, std::function<void()> tapped) {
  // Comes before the check of the row, so that a card without a row or without a new handler
  // doesn't keep reacting for its former activity.
  ReleaseClick(node());
  const auto* row = ConfigUtil::mConfigActivityData[activity.Id];
  // If the activity isn't in the design table, hides the card's content, which may still belong to another activity.
  for (const auto& part : node().children()) part->setActive(row);
  if (!row) return;
  if (tapped) setOnClick(std::move(tapped), node());
  Img_ActiveItembg.show(row->Resource);
  Txt_Name.say(row->Name);
  Txt_Des.say(row->Desc);
  LoadStateDes(activity);
}

void SolSpecialActivityItem::LoadStateDes(const CLS_AcitvityInfo& activity) {
  using enum EActivityState;
  const auto state = activities::stateOf(activity);
  // Counts to the end of an open activity, but to the start of an upcoming one.
  if (state == Opening) Txt_TimeDes.countTo(activity.TimeEnd, {.prefix = "shop_basic_shengyushijian"});
  else if (state == WillOpen) Txt_TimeDes.countTo(activity.TimeOpen, {.prefix = "ActivityStatus_Time"});
  else Txt_TimeDes.say(state == Closed ? "JZJB_DecTip7" : "ActivityStatus_forever");
  Txt_TimeDes->setAlignment(state == Opening || state == WillOpen ? ui::Align::Left : ui::Align::Center);
  Img_LoadingIcon.setActive(state != WillOpen);
  Txt_LoadingTxt.say(state == Closed ? "tower_ActiveFinish" : "LangIns20190521_122");
  ChangeSpriteToGray(Img_ActiveItembg.node(), state == Closed);
  for (ui::Text* text : {Txt_TimeDes.get(), Txt_Des.get()})
    text->setColor(TextColorManager::GetColorByIndex(state == Closed ? textColor::gray : textColor::cream));
}
