#pragma once
// Lets the player choose one of several options. The child "Label" shows the chosen option. A tap opens the list.
#include <string>
#include <vector>

#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class Dropdown : public Component, public PointerHandler {
public:
  Signal<int> changed;  // called when the player or setValue() has chosen another option

  int value() const { return value_; }
  void setValue(int index);
  const std::vector<std::string>& options() const { return options_; }
  void setOptions(std::vector<std::string> options);

  void open();
  void close();

  bool handles(PointerEvent::Kind kind) const override { return kind == PointerEvent::Kind::Click; }
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onCreate() override { show(); }
  void onDisable() override { close(); }
  void copyFrom(const Component& other) override;

private:
  int value_ = 0;
  std::vector<std::string> options_;
  ChildLink label_{*this, "Label"};
  Ref<Node> list_;

  void show();
  void place(Node& window, const Node& rows);
};

}  // namespace ui
