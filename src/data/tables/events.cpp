/*
 * Generates the code of the table dictionary for the rows of events, sign-ins, rank races and
 * seasons. Explicit instantiation covers the class's ordinary members even if nothing calls them,
 * so each row type must compile with all of them.
 */
#include "data/tables/events.h"

#include "data/read_table.h"

// The program may contain only one such definition per row type, so don't repeat these lines in
// another source file.
template class DataConfigDictionary<ConfigActivity>;
template class DataConfigDictionary<ConfigActivityCarousel>;
template class DataConfigDictionary<ConfigActivityIcon>;
template class DataConfigDictionary<ConfigCityActivity>;
template class DataConfigDictionary<ConfigTodayActivity>;
// rankAwards(true) copies the RankAwardWeek strings and rankAwards(false) the RankAward strings,
// so index 0 holds RankAwardWeek1 or RankAward1.
template class DataConfigDictionary<ConfigActivityRank>;
template class DataConfigDictionary<ConfigActivityShop>;
template class DataConfigDictionary<ConfigSign>;
template class DataConfigDictionary<ConfigOnLineReward>;
template class DataConfigDictionary<ConfigWoundedDaily>;
template class DataConfigDictionary<ConfigWoundedTotal>;
template class DataConfigDictionary<ConfigJingzhouDispatch>;
template class DataConfigDictionary<ConfigJingzhouSignin>;
template class DataConfigDictionary<ConfigJingzhouCumulate>;
template class DataConfigDictionary<ConfigSeason>;
template class DataConfigDictionary<ConfigSeasonAttackCity>;
template class DataConfigDictionary<ConfigSeasonAward>;
template class DataConfigDictionary<ConfigSeasonRank>;
template class DataConfigDictionary<ConfigSeasonRankCurrent>;
template class DataConfigDictionary<ConfigSeasonRankGuild>;
template class DataConfigDictionary<ConfigSeasonWelfare>;
