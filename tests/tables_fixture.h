#pragma once
// Replaces the rows of a design table for a test. The rows are Lua code, as in content/tables.
#include <fmt/format.h>

#include "data/ConfigUtil.h"
#include "resources/LuaScriptManager.h"

inline void giveTable(std::string_view name, std::string_view rows) {
  MainManager::Lua().Init();
  MainManager::Lua().mLuaEnv->run(
      fmt::format("package.loaded['Data/{0}'] = nil; package.preload['Data/{0}'] = function() {0} = {{ {1} }} end", name, rows));
  ConfigUtil::ReInit();
}

// Replaces the tables of items, generals and equipment by a few rows for tests. Item 1901 represents money and resources.
inline void giveBelongings() {
  giveTable("ConfigItem", R"(
    ["1001"] = {Id = 1001, Name = "ore", Icon = "ore", Quality = 1, CanUse = 1, NeedRedPoint = 1, Level = 10},
    ["1004"] = {Id = 1004, Name = "soul", Icon = "soul", Icon2 = "shard", Quality = 5, GoodsType = 301},
    ["1901"] = {Id = 1901, Name = "ingots", Icon = "ingots", Quality = 4})");
  giveTable("ConfigWarrior", R"(["305"] = {Id = 305, Name = "赵云", SmallIcon = "head", Icon = "figure", Quality = 5, Job = 2})");
  giveTable("ConfigEquip", R"(["2001"] = {Id = 2001, Name = "sword", Icon = "sword", Quality = 6})");
  giveTable("ResourceItemConfig", R"(
    ["1"] = {Id = 1, ItemId = 1901}, ["2"] = {Id = 2, ItemId = 1901, Resource = "gold"},
    ["11"] = {Id = 11, ItemId = 1901}, ["13"] = {Id = 13, ItemId = 1901}, ["15"] = {Id = 15, ItemId = 1901})");
}
