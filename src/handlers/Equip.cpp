/*
 * Handles the answers about worn equipment and the smithy, and sends the request to reset affixes.
 * Answers that change what a general wears update UserDataManagerServer first and then send an
 * event to the screens. Most of the other entries in the table store nothing here and only
 * announce their event.
 */
#include "handlers/Equip.h"

#include "app/MessageDispatcher.h"
#include "data/UserDataManagerServer.h"
#include "net/Handlers.h"

namespace {

// Works for any answer that has a DictEquip; both the list and the removal use it.
constexpr auto keepUnworn = [](const auto& answer) { UserDataManagerServer::SetWarriorEquip(answer.body.DictEquip); };

// Updates the general before sending the event, so listeners find the new data. For a general who
// isn't in the local collection, it does neither.
template <class Answer>
void dress(const Answer& answer, std::string_view event) {
  const auto& general = answer.WarriorInfo;
  if (!UserDataManager::Instance().warriors.contains(general.Id)) return;
  UserDataManagerServer::UpdateWarriorData(general);
  MessageDispatcher::SendMessage(event, answer);
}

// Wielding and removing have no announce() here, because dress sends their events itself.
const Handlers handlers{
    on<G2C_Equip_WarriorList>("ReciveEquipWarriorListe", keepUnworn).reads().announce("UI_General_EquipWarriorList"),
    acts<G2C_Equip_WarriorWield>("ReciveEquipWarriorWield",
                                 [](const auto& answer) { dress(answer.body, DispatcherName::UI_General_EquipWarriorWield); }),
    acts<G2C_Equip_WarriorRemove>("ReciveEquipWarriorRemove",
                                  [](const auto& answer) {
                                    // Stored before dress runs, so the equipment is kept even if
                                    // dress stops at an unknown general, and is already current
                                    // when the event goes out.
                                    keepUnworn(answer);
                                    dress(answer.body, DispatcherName::UI_General_EquipWarriorRemove);
                                  }),
    on<G2C_Equip_Resolve>("ReciveEquipWarriorResolve").announce("UI_General_EquipWarriorResolve"),
    on<G2C_Equip_ResolveQuality>("ReciveEquipWarriorResolveQuality").announce("UI_General_EquipWarriorResolveQuality"),
    on<G2C_Equip_Sell>("ReciveEquipWarriorSell").announce("UI_General_EquipWarriorSell"),

    // --- the smithy
    on<G2C_Smith_Start>("ReceiveSmithStart").reads().announce("UI_SmithStart_Event", &G2C_Smith_Start::DicSmithInfo),
    on<G2C_Smith_Do>("ReceiveSmithDo").announce("UI_SmithDo_Event"),
    on<G2C_Equip_IntensifyInfo>("ReceiveIntensifyInfo")
        .reads()
        .announce("UI_IntensifyInfo_Event", &G2C_Equip_IntensifyInfo::IntensityInfo),
    on<G2C_Equip_Intensify>("ReceiveIntenSuccessed").announce("UI_IntensifySuccessed_Event"),
    acts<G2C_Equip_ResetSuffix>("ReceiveResetAffixInfo").announce("UI_WorkShopResetAffix_Event"),
    acts<G2C_Equip_ResetBase>("ReceiveResetBaseInfo").announce("UI_WorkShopResetBase_Event"),
};

}  // namespace

// Both lists have the same type, so swapping them compiles: highAffix becomes ListResetLock and
// intensifyAffix becomes ListResetLock2.
void GameMsgHandler::SendRequestResetAffix(const std::vector<int>& highAffix, const std::vector<int>& intensifyAffix,
                                           std::int64_t equipId) {
  send(C2G_Equip_ResetSuffix{.EquipUid = equipId, .ListResetLock = highAffix, .ListResetLock2 = intensifyAffix});
}
