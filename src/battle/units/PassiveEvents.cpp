#include "battle/units/PassiveEvents.h"

#include "engine/log.h"

PassiveEvents::Result PassiveEvents::CheckRunEvent(Formation&, Formation*, Event, HurtInfo hurt) {
  return notBuilt("PassiveEvents.CheckRunEvent", Result{hurt});
}
void PassiveEvents::Execute(Event, Formation&, SkillInfo&, const std::string&) { notBuilt("PassiveEvents.Execute"); }
