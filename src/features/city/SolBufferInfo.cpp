/*
 * Fills a row with a bonus and then shows either a fixed text, if the bonus has no end, or a
 * countdown that is created on first need.
 */
#include "features/city/SolBufferInfo.h"

#include "data/OutsideBuffMgr.h"
#include "data/tables/buffs.h"
#include "ui/UIManager.h"

void SolBufferInfo::SetBufferInfo(const OutsideBuff& buff, UIBase& page, bool lastOfItsKind) {
  const auto& row = *buff.mConfigBuff;
  Img_BufferIcoon.show(row.Icon);
  Txt_BufferName.say(row.Name);
  Txt_BufferDes.say(row.Des);
  Img_Line.setActive(lastOfItsKind);

  const bool forEver = buff.mAliveTime == -1;
  Txt_TextDes.setActive(forEver);
  if (forEver) {
    if (mTime) mTime->node().destroy();  // removes the countdown of the bonus that this row showed before
    return;
  }
  // A row can be filled again, so an existing countdown is reused and only gets a new time.
  if (!mTime) {
    mTime = MainManager::UI().createUI<Com_Time>(page, Tran_TimeParent.node());
    mTime->SetFontSize(22);
  }
  mTime->SetTime(buff.left());
}
