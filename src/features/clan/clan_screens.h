#pragma once
// What the clan's screens all do.
#include "app/Util.h"
#include "app/prompt.h"
#include "features/clan/clan_rules.h"
#include "stores/ClanDataManager.h"
#include "ui/ScrollList.h"

namespace clan {

inline ClanDataManager& data() { return ClanDataManager::Instance(); }
const CLS_GuildInfoDetails& own();  // empty ones until they have come
std::int64_t ownId();

// A row for each entry, of which the list keeps a copy. `fill` takes the row and its entry.
template <class Row, class Entry, class Fill>
void showList(ScrollList<Row>& list, std::vector<Entry> entries, Fill fill) {
  const auto count = int(entries.size());
  list.show(count,
            [entries = std::move(entries), fill](Row& row, int index) { std::invoke(fill, row, entries[std::size_t(index)]); });
}

void showNumber(const Text& text, std::int64_t number);
void showSprite(const Image& image, std::string_view sprite);
void showState(const Image& map, std::int32_t state);
void showNamePlate(const Image& plate, std::int32_t state);  // its child "Text" tells the name
void showJoinButton(const Image& button, const Text& caption, std::uint8_t joinMode);

// A window's backdrop Img_Bg and its close or cancel button hide it; its Tran_Title gets the title.
void makeWindow(UIBase& screen, Node& window, std::string_view title = {});

void chatWith(const CLS_PubPlayerBase& player);
void GotoTheCity(std::int32_t city);  // on the world map

}  // namespace clan
