#pragma once
// Where generals are sent to fight: the story, the tower, the arena and the challenges. Sections hold stations, joined by "|";
// `NecessaryAward` is sure, `AwardShow` possible. Names are text keys, pictures sprites.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// The story's chapters.
struct ConfigSection {
  std::int32_t Id{};
  std::int32_t Type{};       // 1 normal, 2 hard
  std::int32_t OpenLevel{};  // of the lord
  std::string SectionName, ChapterPic;
  std::string OutputWarrior;  // the general to be won there, or "0"
  std::string StationID;
  std::string Award1, Award2, Award3;  // its chests
  std::int32_t CountAward1{}, CountAward2{}, CountAward3{};
};

struct ConfigStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};  // its chapter, its number there
  std::string Preposition;              // what must be won first
  std::int32_t Type{};                  // 1 goes by its own state, 2 by what must be won first
  std::int32_t OpenLevel{};
  std::int32_t StationType{};
  std::string DungeonPic, DungeonPic2, DungeonName, RankName;
  std::string Position;            // on the map: "x|y", in pixels from the upper left
  std::int32_t Cost{}, WinCost{};  // stamina
  std::int32_t ClearCount{};       // a day; 0: any number
  std::int32_t StageId{};
  std::string IntroStar1, IntroStar2, IntroStar3;                     // what earns each star
  std::int32_t ConditionType1{}, ConditionType2{}, ConditionType3{};  // how its value is shown: 2 seconds, 3 a count
  std::int32_t ConditionStar1{}, ConditionStar2{}, ConditionStar3{};  // the second is a time limit in milliseconds
  std::string NecessaryAward, AwardShow;
  std::int32_t StoryBeforeId{}, StoryAfterId{};  // ConfigStory
  std::int32_t GuidID{};                         // a tour that begins after it
};

// What is said before and after battles, line by line: the id is the conversation * 100 + 1, 2 ...
struct ConfigStory {
  std::int32_t Id{};
  std::int32_t PlayTime{}, ProtectionTime{};  // milliseconds until it goes on by itself; until it may be tapped away
  std::string Character;                      // portrait; "0": the lord's own
  std::int32_t Position{};                    // 1 left
  std::string CharacterName;                  // "story_name_player": the lord's
  std::string Dialogue;
  std::string Background;
  std::string Bgm;
};

// Floors.
struct ConfigTower {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::int32_t Cost{};
  std::string FirstAward, Award;  // the first time, and again
  std::string ExpectAward;        // of a milestone, or "0"
};

// Awards by rank.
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

// Ranks that the computer holds.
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

// Its chests, by the day's victories.
struct ConfigTheaterCount {
  std::int32_t Id{};
  std::string Award;
};

struct ConfigChallengeSection {
  std::int32_t Id{};
  std::string Name, Desc, Resource, WJResource;
  std::string StationID;
  std::string TimeOpenWeekay;  // days of the week
  std::string SpecialNotice;
};

struct ConfigChallengeStation {
  std::int32_t Id{};
  std::int32_t Preposition{};  // 0: open from the start; else after the one before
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
  std::string ScoreDay;  // days of the season that count twice
};

struct ConfigBarbarianStation {
  std::int32_t Id{};
  std::string Preposition;  // "0": open from the start
  std::int32_t Section{}, Difficulty{};
  std::string EnemyDesc;
  std::int32_t TotalProgress{};
  std::string Recommend;  // generals for each season, joined by "_"
  std::string NecessaryAward, AwardShow;
  std::int32_t Cost{}, WinCost{};
  std::int32_t StageId{};
};

// Sections of the matchless.
struct ConfigActiveCopy {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
  std::string StationID;
};

struct ConfigUnmatchedWarriors {
  std::int32_t Id{};
  std::int32_t Preposition{};  // 0: open from the start; else after the one before
  std::int32_t OpenLevel{};
  std::string Name, EnemyDesc, RecommendDesc, Resource;
  std::int32_t Cost{}, WinCost{};
  std::string ItemCost;  // an award: the tokens that it takes
  std::int32_t StageId{};
  std::string NecessaryAward, AwardShow;
};

struct ConfigJingzhouSection {
  std::int32_t Id{};
  std::int32_t Type{};  // 2 hard
  std::int32_t OpenLevel{};
  std::string SectionName, ChapterPic;
  std::string StationID;
};

struct ConfigJingzhouStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};  // section 0: the saint of war himself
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
