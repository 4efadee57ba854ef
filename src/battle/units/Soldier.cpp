#include "battle/units/Soldier.h"

#include "battle/units/SoldierState.h"
#include "engine/log.h"

void Soldier::Initialization(Formation&, Soldier*, int) { notBuilt("Soldier.Initialization"); }
void Soldier::SetState(std::shared_ptr<SoldierState>) { notBuilt("Soldier.SetState"); }
SState Soldier::State() const { return notBuilt("Soldier.State", SState()); }
void Soldier::SetMovePos(glm::vec3) { notBuilt("Soldier.SetMovePos"); }
glm::vec3 Soldier::DefPos() const { return notBuilt("Soldier.DefPos", glm::vec3(0)); }
void Soldier::onEvent() { notBuilt("Soldier.onEvent"); }
void Soldier::clear() { notBuilt("Soldier.clear"); }
void Soldier::Show() { notBuilt("Soldier.Show"); }
void Soldier::Hide() { notBuilt("Soldier.Hide"); }
void Soldier::OnPauseGame() { notBuilt("Soldier.OnPauseGame"); }
void Soldier::OnResumeGame() { notBuilt("Soldier.OnResumeGame"); }
void Soldier::onUpdate() { notBuilt("Soldier.onUpdate"); }
