/*
 * Instantiates the table dictionary for chapters, battles, dialogue and awards of the game's
 * combat modes. A new row type needs its own line here to be instantiated with the others.
 */
#include "data/tables/levels.h"

#include "data/read_table.h"

template class DataConfigDictionary<ConfigSection>;
template class DataConfigDictionary<ConfigStation>;
template class DataConfigDictionary<ConfigStory>;
template class DataConfigDictionary<ConfigTower>;
template class DataConfigDictionary<ConfigArena>;
template class DataConfigDictionary<ConfigArenaKeeper>;
template class DataConfigDictionary<ConfigTheaterAward>;
template class DataConfigDictionary<ConfigTheaterCount>;
// Of the row types here, only this one declares columnWithZeros, so the dictionary's code must
// compile both with and without that member.
template class DataConfigDictionary<ConfigChallengeSection>;
template class DataConfigDictionary<ConfigChallengeStation>;
template class DataConfigDictionary<ConfigBarbarianSection>;
template class DataConfigDictionary<ConfigBarbarianStation>;
template class DataConfigDictionary<ConfigActiveCopy>;
template class DataConfigDictionary<ConfigUnmatchedWarriors>;
template class DataConfigDictionary<ConfigJingzhouSection>;
template class DataConfigDictionary<ConfigJingzhouStation>;
