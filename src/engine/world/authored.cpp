/*
 * Converts the text of scene files to field values, and keeps a table of component kinds by name.
 * registerKind() fills the table, and find() returns null for a name that isn't in it.
 */
#include "engine/world/authored.h"

#include <cmath>

#include "engine/markup.h"

namespace world {

namespace authored {

namespace {

std::map<std::string, Kind, std::less<>>& kinds() {
  // Created at the first call, because static objects in other files register their kinds before
  // main() starts, perhaps before a global table here would exist.
  static std::map<std::string, Kind, std::less<>> kinds;
  return kinds;
}

}  // namespace

void read(std::string_view text, bool& value) { value = markup::yes(text); }
void read(std::string_view text, float& value) { value = markup::number(text); }
void read(std::string_view text, std::string& value) { value = text; }

void read(std::string_view text, int& value) {
  const float number = markup::number(text);
  // Checked before the conversion: 2.5 and 2000000 are refused, -3 is accepted.
  if (number != std::trunc(number) || std::abs(number) > 1e6f)
    throw markup::Unusable(fmt::format("\"{}\" isn't a whole number up to a million", text));
  value = int(number);
}

void read(std::string_view text, glm::vec3& value) {
  const auto numbers = markup::numbers(text);
  if (numbers.size() == 1) value = glm::vec3(numbers[0]);
  else if (numbers.size() == 3) value = {numbers[0], numbers[1], numbers[2]};
  else throw markup::Unusable("one number is needed, or three: x y z");
}

void read(std::string_view text, std::vector<glm::vec3>& value) {
  const auto numbers = markup::numbers(text);
  if (numbers.size() % 3 != 0) throw markup::Unusable("three numbers are needed for each point");
  value.clear();
  for (std::size_t i = 0; i < numbers.size(); i += 3) value.emplace_back(numbers[i], numbers[i + 1], numbers[i + 2]);
}

const Kind* find(std::string_view name) {
  const auto known = kinds().find(name);
  return known == kinds().end() ? nullptr : &known->second;
}

// A second kind with the same name replaces the first.
void registerKind(std::string name, Kind kind) { kinds().insert_or_assign(std::move(name), std::move(kind)); }

}  // namespace authored

}  // namespace world
