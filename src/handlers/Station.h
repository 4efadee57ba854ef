#pragma once
// The story. Its levels are called stations, and its chapters are called sections.
#include <cstdint>

#include "net/Sender.h"
#include "protocol/battle/Station.h"

namespace GameMsgHandler {

// Requests the story's chapters (sections). When they arrive, their handler requests the levels (stations) of one chapter.
inline const Sender<C2G_Station_Section> Send_C2G_GameLevelStory{"Send_C2G_GameLevelStory"};
void Send_C2G_Station_Info(std::int32_t section);  // requests the chapter's levels; also sets StoryLevelData::mCurrentSectionId
inline const Sender<C2G_Station_Rush> Send_C2G_Station_Rush{"Send_C2G_Station_Rush"};
inline const Sender<C2G_Station_TimesReset> Send_C2G_Station_TimesReset{"Send_C2G_Station_TimesReset"};
inline const Sender<C2G_Station_Reward> Send_C2G_Station_Reward{"Send_C2G_Station_Reward"};
inline const Sender<C2G_Station_BuySpirit> Send_C2G_Station_BuySpirit{"Send_C2G_Station_BuySpirit"};

}  // namespace GameMsgHandler
