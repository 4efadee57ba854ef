/*
 * Makes a random name for a lord from a surname and a given name that suits Gender.
 */
#include "data/TVCharacterDataPro.h"

#include "app/random.h"
#include "data/tables/names.h"

namespace {

// An empty table gives an empty text, so no row is read from it.
template <class Row>
std::string draw(const DataConfigDictionary<Row>& names) {
  return names.size() == 0 ? "" : names.begin()[Util::Random(0, int(names.size()))].Lang;
}

}  // namespace

std::string TVCharacterDataPro::GetRoundName() const {
  const auto given = Gender == 0 ? draw(ConfigUtil::mConfigMalenameData) : draw(ConfigUtil::mConfigFemalenameData);
  return draw(ConfigUtil::mConfigSurnameData) + given;
}
