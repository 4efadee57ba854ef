#include "handlers/Exile.h"

#include "app/DispatcherName.h"
#include "features/exile/ExileArmyData.h"
#include "net/Handlers.h"
#include "ui/UIManager.h"

static const Handlers handlers{
    on<G2C_Exile_PushExileInfoMy>("ReciveExile_PushExileInfoMy",
                                  [](const auto& push) { ExileArmyData::Instance().mExileInfoMy = push.body.ExileInfoMy; })
        .push()
        .signal(DispatcherName::Exile_PushExileInfoMyRefreshMap)
        .announce(DispatcherName::Exile_PushExileInfoMy)
        .signal("Exile_RefreshCityUI"),
    on<G2C_Exile_DefenseSoldiers>("ReciveExile_DefenseSoldiers", [](const auto&) { MainManager::UI().setHurryPrompt("fortress_tips1"); }),
};
