#pragma once
// What the clan's screens all do.
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "features/clan/clan_rules.h"
#include "stores/ClanDataManager.h"
#include "ui/ScrollList.h"

namespace clan {

inline ClanDataManager& data() { return ClanDataManager::Instance(); }
CLS_GuildInfoDetails& own();  // empty ones until they have come
std::int64_t ownId();

// An event's answer goes to an operation of the screen; data of another kind is ignored.
template <class Listener, class Answer>
void hear(Listener* screen, std::string_view event, void (Listener::*handle)(const Answer&)) {
  screen->listen(event, [screen, handle](const Payload& data) {
    if (const auto* answer = data.get<Answer>()) (screen->*handle)(*answer);
  });
}
template <class Listener>
void hear(Listener* screen, std::string_view event, void (Listener::*handle)()) {
  screen->listen(event, [screen, handle](const Payload&) { (screen->*handle)(); });
}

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
void everySecond(UIBase& screen, std::function<void()> call);  // from now on
void prompt(std::string_view key);

// A window's backdrop Img_Bg and its close or cancel button hide it; its Tran_Title gets the title.
void makeWindow(UIBase& screen, Node& window, std::string_view title = {});

void chatWith(const CLS_PubPlayerBase& player);
void GotoTheCity(std::int32_t city);  // on the world map

}  // namespace clan
