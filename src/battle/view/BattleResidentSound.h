/*
 * Provides a fixed list of sound names, built at compile time and shared by all files that include
 * it.
 */
#pragma once
// Names of sounds that are loaded before each battle.
#include <array>

// The compiler derives the array's length from the entries, so a name can be added or removed
// without changing a number. The last nine names are the sound names from the troop table in
// FormationType.cpp, each with 1, 2 or 3 added. If a troop type gets a new sound name there, its
// numbered variants must be added here to be loaded before the battle, too.
inline constexpr std::array BattleResidentSound{"battle_ui_win",
                                                "battle_ui_lose",
                                                "zhandoujiesuanstar",
                                                "battle_genericskill_kaizhan",
                                                "battle_genericskill_kaizhanhuhan",
                                                "battle_bgm_zhangufx",
                                                "battle_genericskill_dust",
                                                "battle_genericskill_wall_hit1",
                                                "battle_genericskill_wall_die",
                                                "battle_genericskill_skill",
                                                "battle_inspire",
                                                "Random_click_move",
                                                "Random_click_attack",
                                                "shibing_bubing1",
                                                "shibing_bubing2",
                                                "shibing_bubing3",
                                                "shibing_gongbing1",
                                                "shibing_gongbing2",
                                                "shibing_gongbing3",
                                                "shibing_qibing1",
                                                "shibing_qibing2",
                                                "shibing_qibing3"};
