#pragma once
// What a store holds has changed. The store says so wherever it writes, and whoever shows it looks again, whatever has changed
// it:
//
//   changed<FiefChanged>();
//   listen<FiefChanged>([this] { refresh(); });
//
// An answer is for what has happened (a sound, "+300"), the news for what is. One message changes many things: each kind of
// news is told once, when all of it has been taken in, and before any other event, whose listeners find everything up to date.
#include <initializer_list>
#include <string_view>

#include "engine/type_name.h"

namespace news {

void tell(std::string_view kind);
void tellWaiting();

// While one lives, news wait for its end, or for the next other event.
class Together {
public:
  Together();
  ~Together();
  Together(const Together&) = delete;
  Together& operator=(const Together&) = delete;
};

// Names by which scripts know them:  static const news::Names<FiefChanged> names{DispatcherName::Build_RefreshBuildingData};
void alsoCalled(std::string_view kind, std::initializer_list<std::string_view> events);
template <class Kind>
struct Names {
  Names(std::initializer_list<std::string_view> events) { alsoCalled(typeName<Kind>(), events); }
};

}  // namespace news

template <class Kind>
void changed() {
  news::tell(typeName<Kind>());
}
