#pragma once
// A march of the player's own army, or of another player's army towards the player's base. If the target is on another map, the
// army marches to the exit gate, is out of sight for some time, and then marches from the entry gate to the target.
#include <optional>

#include "rules/marches.h"
#include "stores/ExileArmyTool.h"

enum class EMapLineType { 队伍出征, 敌军进攻, 友军支援 };  // own army, attacking army, supporting army

using rules::isMarching, rules::isReturning;

double shareDone(DateTime start, DateTime end);  // elapsed share of the time between start and end, from 0 to 1
int secondsUntil(DateTime end);                  // 0 if the time has passed

struct ExileMarch {
  explicit ExileMarch(const CLS_ExileInfoArmyAtt& army);
  explicit ExileMarch(const CLS_ExileInfoArmyInva& army);
  explicit ExileMarch(const CLS_ExileInfoArmySupport& army);

  EMapLineType kind;
  std::int64_t uid;
  EExileArmyState state;
  CLS_ExileInfoSimple other;  // the other player's base (target or origin of the army); empty on a treasure hunt
  ExileMap fromMap, toMap;
  CLS_Vector2 start, exit, entry, end;
  DateTime DtStart, DtEnd;

  bool operator==(const ExileMarch& other) const;  // true if both marches look the same on a map

  float timeShare() const;  // factor for the marching time: below 1 for the player's own scouts, otherwise 1
  EMarchLineType phase() const;
  ExileMap currentMap() const;

  struct Leg {
    glm::vec3 from, to;
    bool hasVisibleArmy;
  };
  std::optional<Leg> legOn(ExileMap map) const;
  bool isFightingOn(ExileMap map) const;

private:
  template <class Army>
  ExileMarch(EMapLineType kind, const Army& army, EExileArmyState state, const CLS_ExileInfoSimple& other, ExileMap from,
             ExileMap to);
};
