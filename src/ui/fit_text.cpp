#include "ui/fit_text.h"

#include "engine/node.h"
#include "engine/ui/text.h"
#include "engine/utf8.h"

namespace {

// Returns the x position of each letter. The last element is the end of the text.
std::vector<float> placesOf(std::string_view message, const ui::Text& text) {
  const ui::TextStyle style{.size = text.fontSize(), .letterSpacing = text.letterSpacing()};
  return ui::breakLines(ui::readLetters(message, false), style, 0).places;
}

}  // namespace

int UIDataManager::CalculateLengthOfText(std::string_view message, const ui::Text& text) {
  return message.empty() ? 0 : int(placesOf(message, text).back());
}

void UIDataManager::StripLengthWithSuffix(std::string_view str, ui::Text& text) {
  constexpr int margin = 10;
  const float room = text.node().size().x - margin;
  if (CalculateLengthOfText(str, text) <= room) return text.setText(std::string(str));

  // A letter that fits only partly is kept if at least half of its width fits.
  const auto places = placesOf(str, text);
  const float edge = room - float(CalculateLengthOfText("…", text));
  std::size_t fits = 0;
  while (fits + 1 < places.size() && places[fits + 1] <= edge) ++fits;
  if (fits + 1 < places.size() && places[fits + 1] - edge <= edge - places[fits]) ++fits;
  text.setText(utf8::encode(utf8::decode(str).substr(0, fits)) + "…");
}
