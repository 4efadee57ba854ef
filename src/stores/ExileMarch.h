#pragma once
// An army under way, whoever's it is and whichever way it goes. Between two maps it marches from its start to the exit gate,
// travels unseen, and marches from the entry gate to its end.
#include <optional>

#include "rules/marches.h"
#include "stores/ExileArmyTool.h"

enum class EMapLineType { 队伍出征, 敌军进攻, 友军支援 };  // the player's own, against him, to his help

using rules::isMarching, rules::isReturning;

// Of a span of time, now.
double shareDone(DateTime start, DateTime end);  // 0 to 1
int secondsUntil(DateTime end);                  // 0 once it has passed

struct ExileMarch {
  explicit ExileMarch(const CLS_ExileInfoArmyAtt& army);
  explicit ExileMarch(const CLS_ExileInfoArmyInva& army);
  explicit ExileMarch(const CLS_ExileInfoArmySupport& army);

  EMapLineType kind;
  std::int64_t uid;
  EExileArmyState state;
  CLS_ExileInfoSimple other;  // the base that isn't the player's
  ExileMap fromMap, toMap;
  CLS_Vector2 start, exit, entry, end;
  DateTime DtStart, DtEnd;

  bool operator==(const ExileMarch& other) const;  // nothing has changed that a map shows

  float timeShare() const;  // scouts are faster
  EMarchLineType phase() const;
  ExileMap mapNow() const;  // where to look for the army

  struct Leg {
    glm::vec3 from, to;
    bool withArmy;  // it is to be seen there now
  };
  std::optional<Leg> legOn(ExileMap map) const;
  bool fightsOn(ExileMap map) const;

private:
  template <class Army>
  ExileMarch(EMapLineType kind, const Army& army, EExileArmyState state, const CLS_ExileInfoSimple& other, ExileMap from,
             ExileMap to);
};
