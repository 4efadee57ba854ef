#pragma once
// Owns an object of a C library and releases it with the library's function: Owned<SDL_Surface, SDL_FreeSurface>.
#include <memory>

template <auto release>
struct Release {
  template <class T>
  void operator()(T* object) const {
    release(object);
  }
};

template <class T, auto release>
using Owned = std::unique_ptr<T, Release<release>>;
