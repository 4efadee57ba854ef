#pragma once
// Functions that the clan's screens share.
#include "app/Util.h"
#include "app/prompt.h"
#include "features/clan/clan_rules.h"
#include "stores/ClanDataManager.h"
#include "ui/ScrollList.h"

namespace clan {

inline ClanDataManager& data() { return ClanDataManager::Instance(); }
const CLS_GuildInfoDetails& own();  // the player's clan. Empty until the data arrives
std::int64_t ownId();
bool checkLeader();  // returns true if the player leads his clan; otherwise tells him that only the leader may do this

std::string searchedName();  // while a search is being answered: the name that the player is looking for; otherwise empty
void showNumber(const Text& text, std::int64_t number);
void showSprite(const Image& image, std::string_view sprite);
void showState(const Image& map, std::int32_t state);
// Shows a region of the map (`state`): the region's sprite on `plate`, and its name in the first text control inside `plate`.
void showNamePlate(const Image& plate, std::int32_t state);
void showJoinButton(const Image& button, const Text& caption, std::uint8_t joinMode);

// Sets the window's title and hides the window. When it is open, its close button, its cancel button and a tap on the background
// (Img_Bg) close it.
void makeWindow(UIBase& screen, Node& window, std::string_view title = {});

void chatWith(const CLS_PubPlayerBase& player);
void GotoTheCity(std::int32_t city);  // opens the world map and moves the camera to the city

}  // namespace clan
