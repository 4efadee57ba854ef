#pragma once
// For screens and widgets whose cross does more than to close them: the device's back key then does the same. Any other screen
// it just closes, and any other widget stays as long as its screen.
class WayBack {
public:
  virtual bool back() = 0;  // false: there is no way back from here

protected:
  ~WayBack() = default;
};
