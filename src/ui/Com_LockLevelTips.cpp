/*
 * Writes the opening level into a translated text, and shows or hides that text and the lock
 * independently.
 */
#include "ui/Com_LockLevelTips.h"

#include "data/LanguageManager.h"
#include "engine/format.h"

void Com_LockLevelTips::InitData(int lockLevel, bool isShowLevelTips, bool isShowLockImage) {
  Txt_Tips.show(formatText(LanguageManager::GetTextByKey("major_section_OpenLevel"), lockLevel));
  Tran_LevelTips.setActive(isShowLevelTips);
  Tran_Lock.setActive(isShowLockImage);
}
