/*
 * Lets scripts write the client's user data, and makes each tester's command something that
 * scripts can call or replace. A GMCommand registers its hook on construction. Calling the command
 * runs the script's replacement if there is one and otherwise sends the number and arguments to
 * the server; the hook's own call function leads back to the same operator.
 */
#include "tools/gm/UserDataManagerGM.h"

#include "data/UserDataManagerServer.h"
#include "engine/script/table.h"
#include "handlers/Notice.h"

namespace {

constexpr char owner[] = "UserDataManagerGM";

// Functions with which scripts can change the client's data. The server's data stays the same.
const script::Table<void> exposed{
    owner,
    {{"SetUserUUID", &UserDataManagerServer::SetUserUUID},
     {"SetUserCode", &UserDataManagerServer::SetUserCode},
     {"SetUserInfoGetAll", &UserDataManagerServer::SetUserInfoGetAll},
     {"SetUserInfoBase", +[](const CLS_Info_Base& info) { UserDataManager::Instance().UserInfoBase = info; }},
     {"SetUserInfoMisc", &UserDataManagerServer::SetUserInfoMisc},
     {"ModifyUserName", &UserDataManagerServer::ModifyUserName},
     {"ModifyMiscValue", &UserDataManagerServer::ModifyMiscValue}}};

}  // namespace

// hook_ points to the characters of name_ and to the command itself. So name_ must be initialised
// first, as the order of the fields ensures, and a command must stay at its address.
GMCommand::GMCommand(std::string_view name, std::int32_t id)
    : name_(std::string(owner) + "." + std::string(name)),
      hook_{{.name = name_.c_str(),
             .declared = "arguments",
             .parameters = script::Signature<void, const Arguments&>::parameters,
             .call =
                 [](const script::Operation& self, void* const* given) {
                   (*static_cast<const Hook&>(self).command)(*static_cast<const Arguments*>(*given));
                   return script::Value();
                 }},
            this},
      id_(id) {
  script::add(hook_);
}

void GMCommand::operator()(const Arguments& arguments) const {
  void* const given[]{const_cast<Arguments*>(&arguments), nullptr};
  if (hook_.replaced()) script::run(hook_, given, nullptr);
  else GameMsgHandler::Send_GM_DebugCmd(id_, arguments);
}
