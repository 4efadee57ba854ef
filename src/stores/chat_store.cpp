/*
 * Turns a chat link into the coloured name of its place, splitting at '*' for the label and at '#'
 * for the colour.
 */
#include "stores/chat_store.h"

#include <fmt/format.h>

#include "data/account.h"
#include "engine/split.h"
#include "engine/ui/plain.h"

ChatStore& ChatStore::Instance() { return account<ChatStore>(); }

std::string_view UIDataManager::jumpLabel(const std::vector<std::string_view>& parts) {
  constexpr std::size_t behind = 3;  // number of parts after the label: kind, id, closing tag
  // For the six parts prefix, a, b, kind, id and closing tag, the label ends at part 6 - 3 - 1 = 2
  // and reads a*b.
  const auto last = parts.size() > behind + 1 ? parts[parts.size() - behind - 1] : parts[1];
  // One view spans all parts of the label with the '*' between them, so the parts must point into
  // the same string.
  return {parts[1].data(), last.data() + last.size()};
}

std::string UIDataManager::ReplaceChatJumpStr(const std::string& showText) {
  const auto parts = split(showText, '*');
  if (parts.size() < 2) return showText;
  const auto colour = split(parts[0], '#');
  if (colour.size() < 2) return showText;
  return fmt::format("<color=#{}>{}</color>", colour[1].substr(0, colour[1].find('>')), ui::plain(jumpLabel(parts)));
}
