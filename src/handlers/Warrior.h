/*
 * Declares the requests about generals that other code can send, and the names of two events. Each
 * Sender is an inline constant, so all files that include this header share one object. Sending
 * gives the caller no answer here: handlers/Warrior.cpp receives it and stores or announces the
 * result.
 */
#pragma once
// Generals: listing, selling and improving them.
#include "net/Sender.h"
#include "protocol/economy/Warrior.h"

namespace DispatcherName {
inline constexpr char retUpLvInfo[] = "retUpLvInfo";
// Sent only while the player still has the general. Its data is the whole G2C_Warrior_UpLevelNew
// answer.
inline constexpr char showAddExpEffect[] = "showAddExpEffect";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Warrior_WarriorList> Send_C2G_Warrior_WarriorList{"Send_C2G_Warrior_WarriorList"};
inline const Sender<C2G_Warrior_Lock> Send_C2G_Warrior_Lock{"Send_C2G_Warrior_Lock"};  // locks or unlocks a general
inline const Sender<C2G_Warrior_Rename> Send_C2G_Warrior_Rename{"Send_C2G_Warrior_Rename"};
inline const Sender<C2G_Warrior_InBattle> Send_C2G_Warrior_InBattle{"Send_C2G_Warrior_InBattle"};
inline const Sender<C2G_Warrior_Sell> Send_C2G_Warrio_Sell{"Send_C2G_Warrio_Sell"};
// Tells the server that the player has viewed a new general.
inline const Sender<C2G_Warrior_NewMark> Send_C2G_Warrior_NewMark{"Send_C2G_Warrior_NewMark"};

// --- growth
void Send_C2G_Warrior_ImproveInfo(std::int64_t id);
inline const Sender<C2G_Warrior_Improve> Send_C2G_Warrior_Improve{"Send_C2G_Warrior_Improve"};
// Before the answer arrives, WarriorData must hold the level before the upgrade and the id of the
// used item, because the prompt depends on both.
inline const Sender<C2G_Warrior_UpLevelNew> SendRequestImproveWarriorLv{"SendRequestImproveWarriorLv"};
inline const Sender<C2G_Warrior_Advance> SendWarriorAdvance{"SendWarriorAdvance"};
inline const Sender<C2G_Warrior_Star> SendWarriorStar{"SendWarriorStar"};
inline const Sender<C2G_Warrior_Skill> SendSkillLevelUp{"SendSkillLevelUp"};
inline const Sender<C2G_Warrior_Intensify> Send_Warrior_Intensify{"Send_Warrior_Intensify"};

}  // namespace GameMsgHandler
