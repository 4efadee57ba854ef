#pragma once
// Controls are declared as members of their screen, with their path in the screen's layout:
//
//   class Page_Mail : public UIBase {
//     Text Txt_title{this, "Tran_top/Txt_title"};
//     Button Btn_delete{this, "Btn_delete"};
//     RowTemplate<SolMail> Sol_mail{this, "Tran_list/Sol_mail"};
//
//   Txt_title.say("Mail_Title");  // shows the text that belongs to this text key
//   Txt_count.show(mails.size());
//
// The screen finds its controls when its layout is attached, and creates the controls that the layout lacks. When the screen has
// closed, its controls are null.
#include <concepts>
#include <string>
#include <string_view>

#include "app/Util.h"
#include "engine/node.h"
#include "engine/ui/button.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/scrollbar.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"

class UIBase;

class ControlBase {
public:
  ControlBase(UIBase* owner, std::string_view path);
  virtual ~ControlBase() = default;
  ControlBase(const ControlBase&) = delete;
  ControlBase& operator=(const ControlBase&) = delete;

  std::string_view path() const { return path_; }
  std::string_view name() const { return path().substr(path_.rfind('/') + 1); }
  Node& node() const { return *node_; }
  explicit operator bool() const { return bool(node_); }
  void setActive(bool active) const { node_->setActive(active); }
  void setOpen(bool open) const;  // shows or hides a panel; does nothing during a background refresh (net/current_request.h)

  virtual Object* forScripts() const { return node_.get(); }
  virtual std::string_view kind() const = 0;       // XML tag of this control in layout files, such as "button"
  virtual void makeTemplate(Node&) const {}        // creates the child nodes, if the layout lacks the control
  virtual void bind(Node& node) { node_ = node; }  // runs when the layout is attached; `node` is the control's node

private:
  std::string path_;
  Ref<Node> node_;
};

std::string_view controlKind(const std::type_info& component);

template <class T>
class Control : public ControlBase {
public:
  using ControlBase::ControlBase;

  T* operator->() const { return &*component_; }
  T& operator*() const { return *component_; }
  T* get() const { return component_.get(); }

  std::string_view kind() const override { return controlKind(typeid(T)); }
  void bind(Node& node) override;

private:
  Ref<T> component_;
};

template <class T>
void Control<T>::bind(Node& node) {
  ControlBase::bind(node);
  component_ = node.getOrAdd<T>();
}

template <>
class Control<Node> : public ControlBase {
public:
  using ControlBase::ControlBase;
  Node* operator->() const { return &node(); }
  Node& operator*() const { return node(); }
  std::string_view kind() const override { return "group"; }
};

using Tran = Control<Node>;

class Text : public Control<ui::Text> {
public:
  using Control::Control;
  void show(std::string text) const;
  void show(std::integral auto number) const { show(std::to_string(number)); }
  void say(std::string_view key) const;  // shows the text that belongs to a text key
  template <class Value, class... More>
  void say(const std::string& key, const Value& value, const More&... more) const {  // also fills the text's placeholders
    show(Util::StringFormat(key, value, more...));
  }
};

class Image : public Control<ui::Image> {
public:
  using Control::Control;
  void show(std::string_view sprite, bool nativeSize = false, bool gray = false) const;  // does nothing if `sprite` is "" or "0"
};

using RawImage = Control<ui::RawImage>;
using Button = Control<ui::Button>;
using Toggle = Control<ui::Toggle>;
using Input = Control<ui::Input>;
using Slider = Control<ui::Slider>;
using Scrollbar = Control<ui::Scrollbar>;
using Dropdown = Control<ui::Dropdown>;
using ScrollRect = Control<ui::ScrollView>;

// Instantiated once, in controls.cpp.
extern template class Control<ui::Text>;
extern template class Control<ui::Image>;
extern template class Control<ui::RawImage>;
extern template class Control<ui::Button>;
extern template class Control<ui::Toggle>;
extern template class Control<ui::Input>;
extern template class Control<ui::Slider>;
extern template class Control<ui::Scrollbar>;
extern template class Control<ui::Dropdown>;
extern template class Control<ui::ScrollView>;
