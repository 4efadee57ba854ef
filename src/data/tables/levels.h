#pragma once
// Battles of the story, the tower, the arena, the drill hall, the challenges and some events. A section (chapter) consists of
// stations, and each station is one battle.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// Chapters of the story.
struct ConfigSection {
  std::int32_t Id{};
  std::int32_t Type{};       // 1 normal, 2 hard
  std::int32_t OpenLevel{};  // required level of the lord
  std::string SectionName, ChapterPic;
  std::string OutputWarrior;           // general who can be won in the chapter: EAwardType, id and count; "0": none
  std::string StationID;               // battles of the chapter (ConfigStation::Id), joined by "|"
  std::string Award1, Award2, Award3;  // awards in the chapter's chests
  std::int32_t CountAward1{}, CountAward2{}, CountAward3{};
};

struct ConfigStation {
  std::int32_t Id{};
  std::int32_t SectionID{}, Station{};  // chapter of the station, and the station's number in the chapter
  std::string Preposition;              // battles (ConfigStation::Id) that must be won first, joined by "|"
  std::int32_t Type{};                  // 1 normal, 2 hard
  std::int32_t OpenLevel{};
  std::int32_t StationType{};
  std::string DungeonPic, DungeonPic2, DungeonName, RankName;
  std::string Position;            // position on the chapter's map, from its upper left corner: "x|y"
  std::int32_t Cost{}, WinCost{};  // stamina for an attempt, and additional stamina for a victory
  std::int32_t ClearCount{};       // attempts per day; 0: unlimited
  std::int32_t StageId{};
  std::string IntroStar1, IntroStar2, IntroStar3;  // texts of the conditions for each star
  // The value to insert into the text IntroStar. 1: none; 2: ConditionStar, converted to seconds; 3: ConditionStar.
  std::int32_t ConditionType1{}, ConditionType2{}, ConditionType3{};
  // ConditionStar2: battle time that must remain at the victory, in milliseconds.
  std::int32_t ConditionStar1{}, ConditionStar2{}, ConditionStar3{};
  std::string NecessaryAward, AwardShow;         // guaranteed awards, possible awards
  std::int32_t StoryBeforeId{}, StoryAfterId{};  // numbers of conversations (see ConfigStory); 0: none
  std::int32_t GuidID{};                         // tour (SyTeacher) that explains a feature after a victory; 0: none
};

// A line of a conversation before or after a battle. The lines of conversation 12 have the ids 1201, 1202 and so on.
struct ConfigStory {
  std::int32_t Id{};
  std::int32_t PlayTime{}, ProtectionTime{};  // milliseconds until the next line; milliseconds until a tap can skip the line
  std::string Character;                      // portrait of the speaker; if Position is 1, "0" stands for the lord's own portrait
  std::int32_t Position{};                    // the speaker's position; 1: left, otherwise right
  std::string CharacterName;                  // name of the speaker; "story_name_player" stands for the lord's name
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
  std::string ExpectAward;        // special award of this floor; the tower's screen announces it in advance; "0": none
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

// Computer opponents for the arena's ranks that no player has.
struct ConfigArenaKeeper {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t IntervalMin{}, IntervalMax{};
  std::int32_t StageId{};
};

// Awards for the players' ranks in the drill hall, where players fight each other.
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
  std::string TimeOpenWeekay;  // weekdays on which the section is open, joined by "|"; 0: Sunday
  std::string SpecialNotice;
};

struct ConfigChallengeStation {
  std::int32_t Id{};
  std::int32_t Preposition{};  // not 0: the player must first win the battle in the previous row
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
  std::string Preposition;  // not "0": the player must first complete the station in the previous row
  std::int32_t Section{}, Difficulty{};
  std::string EnemyDesc;
  std::int32_t TotalProgress{};
  std::string Recommend;  // recommended generals for each season, such as "3102_3106|3002_3204"
  std::string NecessaryAward, AwardShow;
  std::int32_t Cost{}, WinCost{};
  std::int32_t StageId{};
};

// Sections of the battles against matchless generals (ConfigUnmatchedWarriors).
struct ConfigActiveCopy {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
  std::string StationID;
};

struct ConfigUnmatchedWarriors {
  std::int32_t Id{};
  std::int32_t Preposition{};  // not 0: the player must first win the battle in the previous row
  std::int32_t OpenLevel{};
  std::string Name, EnemyDesc, RecommendDesc, Resource;
  std::int32_t Cost{}, WinCost{};
  std::string ItemCost;  // tokens that a battle costs, such as "21_63000903_1": EAwardType, id and count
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
