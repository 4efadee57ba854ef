// Lets scripts use the controls of a screen in the same way as C++ code:
//
//   self.Txt_title:say("Mail_Title")
//   self.Img_icon:show("icon_silver")
//   self:setOnClick(function() self:refresh() end, self.Btn_ok)
//   self:listen("G2C_Mail_List", function(answer) end)
#include "app/unknown_event.h"
#include "engine/script/table.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIBase.h"

namespace {

// Scripts call text:say(key, values...).
int say(lua_State* state) {
  // The text is argument 1, the key argument 2, and the values follow.
  auto* text = script::read<ui::Text*>(state, 1);
  if (!text) throw script::ScriptError("say: the object must be a text");
  // For text:say(key, a, b) the top of the stack is 4, which leaves 2 values.
  const int values = lua_gettop(state) - 2;
  // Without values, the text of the key is shown as it is. The 0 after the comma tells Lua that
  // there are no results.
  if (values <= 0) return text->setText(LanguageManager::GetTextByKey(script::read<std::string>(state, 2))), 0;
  // Calls the scripts' own Util.StringFormat, so the values stay Lua values and needn't be
  // converted to C++ types here.
  lua_getglobal(state, "Util");
  lua_getfield(state, -1, "StringFormat");
  // Pushes the key and the values. With 2 values these are the arguments 2 to 4, which matches the
  // count of 3 in the call.
  for (int i = 2; i <= values + 2; ++i) lua_pushvalue(state, i);
  script::call(state, values + 1, 1);
  return text->setText(script::read<std::string>(state, -1)), 0;
}
// The constant exists for its initializer, which registers `say` during static initialization; the
// comma operator then yields true.
const bool says = (script::expose("Text", typeid(ui::Text),
                                  [](Object* object) { return dynamic_cast<ui::Text*>(object) != nullptr; }, {"say", say}),
                   true);

void show(ui::Image& image, std::string sprite, bool nativeSize, bool gray) {
  LoadSpriteManager::Instance().setImageSprite(&image, sprite, nativeSize, gray);
}

// Removes the control's previous handler first, because UIBase::setOnClick() ignores a second handler.
void setOnClick(UIBase& screen, std::function<void()> handler, Node* control, std::string sound) {
  if (!control) throw script::ScriptError("setOnClick: there is no such control");
  screen.ReleaseClick(*control);
  screen.setOnClick(std::move(handler), *control, std::move(sound));
}

void listen(UIBase& screen, std::string event, script::Function handler) {
  // A missing callback is reported when the script registers it, not when the first message
  // arrives.
  if (!handler) throw script::ScriptError("listen: the callback for " + event + " must be a function");
  reportUnknownEvent(event, handler);
  const auto receive = [&screen, handler](const Message& message) {
    // A message that arrives while the screen is disabled is dropped, not kept for later.
    if (!screen.enabled()) return;
    lua_State* state = handler.push();
    script::push(state, message.Data);
    script::call(state, 1, 0);
  };
  // The handler refers to the screen by reference, so the listener is bound to the screen's scope.
  MessageDispatcher::AddListener(screen.scope(), MessageDispatcher::EventOf(event), receive);
}

const script::Table<ui::Image> images{"Image", {{"show", &show}}};
const script::Table<UIBase> screens{"UIBase", {{"setOnClick", &setOnClick}, {"listen", &listen}}};

}  // namespace
