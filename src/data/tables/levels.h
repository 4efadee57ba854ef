#pragma once
// Battles of the story, the tower, the arena, the drill hall, the challenges and some events. A section (chapter) consists of
// stations, and each station is one battle. Columns: see content/tables.
#include <cstdint>
#include <string>
#include <string_view>

#include "data/ConfigUtil.h"

// A chapter of the story. Each chapter also exists as a hard one.
struct ConfigSection {
  std::int32_t Id{};
  std::int32_t Type{};
  std::int32_t OpenLevel{};
  std::string SectionName, ChapterPic;
  std::string OutputWarrior = "0";
  std::string StationID;
  std::string Award1, Award2, Award3;
  std::int32_t CountAward1{}, CountAward2{}, CountAward3{};
};

// A battle of the story.
struct ConfigStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};
  std::string Preposition = "0";
  std::int32_t Type{};
  std::int32_t OpenLevel{};
  std::int32_t StationType{};
  std::string DungeonPic, DungeonPic2, DungeonName, RankName;
  std::string Position;
  std::int32_t Cost{}, WinCost{};
  std::int32_t ClearCount{};
  std::int32_t StageId{};
  std::string IntroStar1, IntroStar2, IntroStar3;
  std::int32_t ConditionType1{}, ConditionType2{}, ConditionType3{};
  std::int32_t ConditionStar1{}, ConditionStar2{}, ConditionStar3{};
  std::string NecessaryAward, AwardShow;
  std::int32_t StoryBeforeId{}, StoryAfterId{};
  std::int32_t GuidID{};
};

// A line of a conversation before or after a battle.
struct ConfigStory {
  std::int32_t Id{};
  std::int32_t PlayTime{}, ProtectionTime{};
  std::string Character = "0";
  std::int32_t Position{};
  std::string CharacterName;
  std::string Dialogue;
  std::string Background;
  std::string Bgm = "0";
};

// A floor of the tower.
struct ConfigTower {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::int32_t Cost{};
  std::string FirstAward, Award;
  std::string ExpectAward = "0";
};

// The arena's awards for a range of ranks.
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

// A computer opponent for ranks of the arena that no player has.
struct ConfigArenaKeeper {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t IntervalMin{}, IntervalMax{};
  std::int32_t StageId{};
};

// Awards for players by their rank in the drill hall, where players fight each other.
struct ConfigTheaterAward {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string AwardDay, AwardWeek;
};

// A chest of the drill hall.
struct ConfigTheaterCount {
  std::int32_t Id{};
  std::string Award;
};

// A challenge. Each challenge has battles of five difficulties.
struct ConfigChallengeSection {
  static constexpr std::string_view columnWithZeros = "TimeOpenWeekay";  // 0 is Sunday

  std::int32_t Id{};
  std::string Name, Desc, Resource, WJResource;
  std::string StationID;
  std::string TimeOpenWeekay;
  std::string SpecialNotice;
};

// A battle of a challenge.
struct ConfigChallengeStation {
  std::int32_t Id{};
  std::int32_t Preposition{};
  std::int32_t Difficulty{};
  std::string EnemyDesc, RecommendDesc;
  std::int32_t OpenLevel{};
  std::int32_t StageId{};
  std::int32_t AwardType{};
  std::string AwardShow, NecessaryAward1;
};

// A people of the frontier. Players fight against these barbarians in autumn, the third part of a season.
struct ConfigBarbarianSection {
  std::int32_t Id{};
  std::string Name, Desc, Resource, WJResource;
  std::string StationID;
  std::string ScoreDay;
};

// A battle against barbarians. The player must win it `TotalProgress` times to unlock the next one.
struct ConfigBarbarianStation {
  std::int32_t Id{};
  std::string Preposition = "0";
  std::int32_t Section{}, Difficulty{};
  std::string EnemyDesc;
  std::int32_t TotalProgress{};
  std::string Recommend;
  std::string NecessaryAward, AwardShow;
  std::int32_t Cost{}, WinCost{};
  std::int32_t StageId{};
};

// A group of matchless generals, who are strong enemies.
struct ConfigActiveCopy {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
  std::string StationID;
};

// A matchless general, who is a strong enemy.
struct ConfigUnmatchedWarriors {
  std::int32_t Id{};
  std::int32_t Preposition{};
  std::int32_t OpenLevel{};
  std::string Name, EnemyDesc, RecommendDesc, Resource;
  std::int32_t Cost{}, WinCost{};
  std::string ItemCost;
  std::int32_t StageId{};
  std::string NecessaryAward, AwardShow;
};

// A group of battles in the Jingzhou event.
struct ConfigJingzhouSection {
  std::int32_t Id{};
  std::int32_t Type{};
  std::int32_t OpenLevel{};
  std::string SectionName, ChapterPic;
  std::string StationID;
};

// A battle of the Jingzhou event.
struct ConfigJingzhouStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};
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
