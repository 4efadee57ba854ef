#include "tools/gm/UserDataManagerGM.h"

#include "data/UserDataManagerServer.h"
#include "engine/script/class.h"
#include "engine/script/hook.h"
#include "handlers/Notice.h"

namespace {

constexpr char owner[] = "UserDataManagerGM";

// For scripts alone: they change the client's copy, and tell nobody.
const script::Class<void> exposed{
    owner,
    {
        {"SetUserUUID", &UserDataManagerServer::SetUserUUID},
        {"SetUserCode", &UserDataManagerServer::SetUserCode},
        {"SetUserInfoGetAll", &UserDataManagerServer::SetUserInfoGetAll},
        {"SetUserInfoBase", +[](const CLS_Info_Base& info) { UserDataManager::Instance().UserInfoBase = info; }},
        {"SetUserInfoMisc", &UserDataManagerServer::SetUserInfoMisc},
        {"ModifyUserName", &UserDataManagerServer::ModifyUserName},
        {"ModifyMiscValue", &UserDataManagerServer::ModifyMiscValue},
    }};

const bool known = [] {
  script::expose(owner, "ArmyPowerMax", [](lua_State* state) { script::push(state, UserDataManagerGM::ArmyPowerMax); });
  return script::know<GMCommand::Arguments>();
}();

}  // namespace

GMCommand::GMCommand(std::string_view name, std::int32_t id) : operation_(std::string(owner) + "." + std::string(name)), id_(id) {
  const auto call = [this](lua_State* state) {
    (*this)(lua_isnoneornil(state, 1) ? Arguments() : script::read<Arguments>(state, 1));
    return 0;
  };
  script::expose(owner, typeid(void), nullptr, {std::string(name), call, true});
}

void GMCommand::operator()(const Arguments& arguments) const {
  if (!script::runReplacement(operation_, arguments)) GameMsgHandler::Send_GM_DebugCmd(id_, arguments);
}
