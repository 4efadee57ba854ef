/*
 * Turns a link into a row's title, progress text and jump target. SetData() hands the link to one
 * of two setters, which fill GotoString; a tap then passes it on with the link data.
 */
#include "ui/SolTujingChapter.h"

#include "app/Util.h"
#include "data/tables/functions.h"
#include "data/tables/levels.h"
#include "stores/StoryLevelData.h"

void SolTujingChapter::OnLoadedUIObj() {
  Txt_EnterChapter.say("LangIns20190521_21");
  setOnClick([this] { ClickEnter(mData, GotoString); }, Btn_EnterChapter);
}

void SolTujingChapter::SetData(const LinkData& data) {
  mData = data;
  // Only a station with a limited number of clears sets this text again, so a reused row must not
  // keep the old one.
  Txt_ChapProg.show("");
  if (data.mType == ELinkType::Station) SetStationLink(data.mLinkId);
  else SetSysLink(data.mLinkId);
  Btn_EnterChapter.setActive(data.mUnlock);
  Img_Lock.setActive(!data.mUnlock);
}

void SolTujingChapter::SetStationLink(const std::string& stationId) {
  const auto* station = ConfigUtil::mConfigStationData[stationId];
  if (!station) return;
  // Sections 100 to 199 get the other prefix. The title drops the hundreds: section 205, station 3
  // is shown as 5-3, while its link keeps them: FieldBuild_story_205_03.
  const bool elite = station->SectionID < 100 || station->SectionID > 199;
  Txt_Chapter.show(fmt::format("{}{}-{}", LanguageManager::GetTextByKey(elite ? "LangIns20190521_127" : "LangIns20190521_20"),
                               station->SectionID % 100, station->Station));
  if (station->ClearCount > 0)
    Txt_ChapProg.say("LangIns20190521_27", station->ClearCount - StoryLevelData::Instance().GetBattleTimes(station->Id));
  GotoString = fmt::format("FieldBuild_story_{:03}_{:02}", station->SectionID, station->Station);
}

void SolTujingChapter::SetSysLink(const std::string& link) {
  GotoString = link;
  const auto* function = ConfigUtil::mConfigInterfaceFunctionData.find(link);
  if (function) Txt_Chapter.say(function->Title);
  else logs::error("道具获取途径跳转配置错误{}", link);
}
