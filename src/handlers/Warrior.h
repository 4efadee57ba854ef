#pragma once
// The generals: their roster, and everything that develops one.
#include "net/Sender.h"
#include "protocol/economy/Warrior.h"

namespace DispatcherName {

inline constexpr char UI_General_LockHero[] = "UI_General_LockHero";
inline constexpr char UI_General_WarriorReborn[] = "UI_General_WarriorReborn";
inline constexpr char UI_G2C_Warrior_Star[] = "UI_G2C_Warrior_Star";
inline constexpr char UI_General_WarriorImproveInfo[] = "UI_General_WarriorImproveInfo";
inline constexpr char UI_General_WarriorImprove[] = "UI_General_WarriorImprove";
inline constexpr char UI_General_WarriorUpLv[] = "UI_General_WarriorUpLv";
inline constexpr char UI_General_WarriorRename[] = "UI_General_WarriorRename";
inline constexpr char UI_SkillLevelUp[] = "UI_SkillLevelUp";
inline constexpr char UI_G2C_Warrior_NewMark[] = "UI_G2C_Warrior_NewMark";
inline constexpr char UI_General_WarriorBattle[] = "UI_General_WarriorBattle";
inline constexpr char retUpLvInfo[] = "retUpLvInfo";
inline constexpr char showAddExpEffect[] = "showAddExpEffect";
inline constexpr char UI_General_WarriorSell[] = "UI_General_WarriorSell";
inline constexpr char UI_Warrior_Intensify[] = "UI_Warrior_Intensify";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Warrior_WarriorList> Send_C2G_Warrior_WarriorList{"Send_C2G_Warrior_WarriorList"};
inline const Sender<C2G_Warrior_Lock> Send_C2G_Warrior_Lock{"Send_C2G_Warrior_Lock"};  // or unlocks
inline const Sender<C2G_Warrior_Rename> Send_C2G_Warrior_Rename{"Send_C2G_Warrior_Rename"};
inline const Sender<C2G_Warrior_InBattle> Send_C2G_Warrior_InBattle{"Send_C2G_Warrior_InBattle"};
inline const Sender<C2G_Warrior_Sell> Send_C2G_Warrio_Sell{"Send_C2G_Warrio_Sell"};
inline const Sender<C2G_Warrior_NewMark> Send_C2G_Warrior_NewMark{"Send_C2G_Warrior_NewMark"};  // the player has seen him

// --- growth
void Send_C2G_Warrior_ImproveInfo(std::int64_t id);
inline const Sender<C2G_Warrior_Improve> Send_C2G_Warrior_Improve{"Send_C2G_Warrior_Improve"};
inline const Sender<C2G_Warrior_UpLevelNew> SendRequestImproveWarriorLv{"SendRequestImproveWarriorLv"};
inline const Sender<C2G_Warrior_Advance> SendWarriorAdvance{"SendWarriorAdvance"};
inline const Sender<C2G_Warrior_Star> SendWarriorStar{"SendWarriorStar"};
inline const Sender<C2G_Warrior_Skill> SendSkillLevelUp{"SendSkillLevelUp"};
inline const Sender<C2G_Warrior_Intensify> Send_Warrior_Intensify{"Send_Warrior_Intensify"};

}  // namespace GameMsgHandler
