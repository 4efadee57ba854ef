#pragma once
// Levels where generals fight: the story, the tower, the arena, the drill hall and the challenges. A section (a chapter) consists
// of stations, and a station is one fight. `StationID` lists the stations of a section, joined by "|". `NecessaryAward` lists
// guaranteed awards, `AwardShow` possible awards. Names are text keys, and images are sprites.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// Chapters of the story.
struct ConfigSection {
  std::int32_t Id{};
  std::int32_t Type{};       // 1 normal, 2 hard
  std::int32_t OpenLevel{};  // required level of the lord
  std::string SectionName, ChapterPic;
  std::string OutputWarrior;  // the general who can be won in the chapter, or "0"
  std::string StationID;
  std::string Award1, Award2, Award3;  // awards in the chapter's chests
  std::int32_t CountAward1{}, CountAward2{}, CountAward3{};
};

struct ConfigStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};  // chapter of the station, and the station's number in the chapter
  std::string Preposition;              // stations that must be won first
  std::int32_t Type{};                  // 1 normal, 2 hard
  std::int32_t OpenLevel{};
  std::int32_t StationType{};
  std::string DungeonPic, DungeonPic2, DungeonName, RankName;
  std::string Position;            // on the map: "x|y" in pixels from the upper left corner
  std::int32_t Cost{}, WinCost{};  // stamina for an attempt, and additional stamina for a victory
  std::int32_t ClearCount{};       // attempts per day; 0: unlimited
  std::int32_t StageId{};
  std::string IntroStar1, IntroStar2, IntroStar3;                     // texts of the conditions for each star
  std::int32_t ConditionType1{}, ConditionType2{}, ConditionType3{};  // 2: ConditionStar is shown in seconds; 3: as a number
  std::int32_t ConditionStar1{}, ConditionStar2{}, ConditionStar3{};  // ConditionStar2: milliseconds that must be left
  std::string NecessaryAward, AwardShow;
  std::int32_t StoryBeforeId{}, StoryAfterId{};  // ids of conversations in ConfigStory
  std::int32_t GuidID{};                         // tour (SyTeacher) that begins after a victory
};

// Conversations before and after battles, line by line. The id is the conversation's number * 100 + 1, 2 and so on.
struct ConfigStory {
  std::int32_t Id{};
  std::int32_t PlayTime{}, ProtectionTime{};  // milliseconds until the next line; milliseconds until a tap can skip the line
  std::string Character;                      // portrait; "0": the lord's
  std::int32_t Position{};                    // 1: on the left
  std::string CharacterName;                  // "story_name_player" stands for the lord's name
  std::string Dialogue;
  std::string Background;
  std::string Bgm;
};

// Floors of the tower.
struct ConfigTower {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::int32_t Cost{};
  std::string FirstAward, Award;  // awards for the first victory and for later ones
  std::string ExpectAward;        // award of a milestone, or "0"
};

// Awards of the arena, by rank.
struct ConfigArena {
  std::int32_t Id{};
  std::string Name;
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string HistoryAward;
  std::int32_t Type{}, Rate{};
  std::string WinAward, DefeatAward;
  std::int32_t WeekAwardType{};
  std::string DayAward, WeekAward;
};

// Computer opponents that hold ranks in the arena.
struct ConfigArenaKeeper {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t IntervalMin{}, IntervalMax{};
  std::int32_t StageId{};
};

// Awards of the drill hall, by rank.
struct ConfigTheaterAward {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string AwardDay, AwardWeek;
};

// Chests of the drill hall. The id is the number of victories in one day that opens the chest.
struct ConfigTheaterCount {
  std::int32_t Id{};
  std::string Award;
};

struct ConfigChallengeSection {
  std::int32_t Id{};
  std::string Name, Desc, Resource, WJResource;
  std::string StationID;
  std::string TimeOpenWeekay;  // days of the week on which the section is open
  std::string SpecialNotice;
};

struct ConfigChallengeStation {
  std::int32_t Id{};
  std::int32_t Preposition{};  // 0: open from the start; otherwise it opens after the previous station
  std::int32_t Difficulty{};
  std::string EnemyDesc, RecommendDesc;
  std::int32_t OpenLevel{};
  std::int32_t StageId{};
  std::int32_t AwardType{};
  std::string AwardShow, NecessaryAward1;
};

struct ConfigBarbarianSection {
  std::int32_t Id{};
  std::string Name, Desc, Resource, WJResource;
  std::string StationID;
  std::string ScoreDay;  // days of the season with double points
};

struct ConfigBarbarianStation {
  std::int32_t Id{};
  std::string Preposition;  // "0": open from the start; otherwise it opens after the previous station
  std::int32_t Section{}, Difficulty{};
  std::string EnemyDesc;
  std::int32_t TotalProgress{};
  std::string Recommend;  // recommended generals: seasons joined by "|", generals by "_"
  std::string NecessaryAward, AwardShow;
  std::int32_t Cost{}, WinCost{};
  std::int32_t StageId{};
};

// Sections of the levels against matchless generals.
struct ConfigActiveCopy {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
  std::string StationID;
};

struct ConfigUnmatchedWarriors {
  std::int32_t Id{};
  std::int32_t Preposition{};  // 0: open from the start; otherwise it opens after the previous station
  std::int32_t OpenLevel{};
  std::string Name, EnemyDesc, RecommendDesc, Resource;
  std::int32_t Cost{}, WinCost{};
  std::string ItemCost;  // the required tokens, in the format of awards
  std::int32_t StageId{};
  std::string NecessaryAward, AwardShow;
};

struct ConfigJingzhouSection {
  std::int32_t Id{};
  std::int32_t Type{};  // 2: hard section
  std::int32_t OpenLevel{};
  std::string SectionName, ChapterPic;
  std::string StationID;
};

struct ConfigJingzhouStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};  // section 0 contains only the fight against the boss, the saint of war
  std::int32_t OpenLevel{};
  std::int32_t ItemCost{};
  std::int32_t StageId{};
  std::string DungeonPic, DungeonPic2, DungeonName;
  std::string Position;
  std::string IntroStar1, IntroStar2, IntroStar3;
  std::int32_t ConditionType1{}, ConditionType2{}, ConditionType3{};
  std::int32_t ConditionStar1{}, ConditionStar2{}, ConditionStar3{};
  std::string NecessaryAward, AwardShow;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigSection> mConfigSectionData;
inline constinit const DataConfigDictionary<ConfigStation> mConfigStationData;
inline constinit const DataConfigDictionary<ConfigStory> mConfigStoryData;
inline constinit const DataConfigDictionary<ConfigTower> mConfigTowerData;
inline constinit const DataConfigDictionary<ConfigArena> mConfigArenaData;
inline constinit const DataConfigDictionary<ConfigArenaKeeper> mConfigArenaKeeperData;
inline constinit const DataConfigDictionary<ConfigTheaterAward> mConfigTheaterAwardData;
inline constinit const DataConfigDictionary<ConfigTheaterCount> mConfigTheaterCountData;
inline constinit const DataConfigDictionary<ConfigChallengeSection> mConfigChallengeSectionData;
inline constinit const DataConfigDictionary<ConfigChallengeStation> mConfigChallengeStationData;
inline constinit const DataConfigDictionary<ConfigBarbarianSection> mConfigBarbarianSectionData;
inline constinit const DataConfigDictionary<ConfigBarbarianStation> mConfigBarbarianStationData;
inline constinit const DataConfigDictionary<ConfigActiveCopy> mConfigActiveCopyData;
inline constinit const DataConfigDictionary<ConfigUnmatchedWarriors> mConfigUnmatchedWarriorsData;
inline constinit const DataConfigDictionary<ConfigJingzhouSection> mConfigJingzhouSectionData;
inline constinit const DataConfigDictionary<ConfigJingzhouStation> mConfigJingzhouStationData;

}  // namespace ConfigUtil
