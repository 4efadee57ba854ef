#pragma once
// Bonuses that a title of nobility gives to all generals of the player.
#include "data/tables/lord.h"

struct NobilityBonus {
  const char *label, *gainLabel;  // text keys: `label` for Page_JueWei, `gainLabel` for Page_Title_Promotion
  double ConfigNobility::* value;
};
inline constexpr NobilityBonus nobilityBonuses[]{{"LangDaliyTask_08", "public_stats_name_101", &ConfigNobility::Atk},
                                                 {"LangDaliyTask_09", "public_stats_name_102", &ConfigNobility::Def},
                                                 {"LangDaliyTask_10", "public_stats_name_103", &ConfigNobility::Inte},
                                                 {"LangDaliyTask_11", "public_stats_name_100", &ConfigNobility::Army},
                                                 {"LangDaliyTask_12", "public_stats_name_104", &ConfigNobility::Break}};
