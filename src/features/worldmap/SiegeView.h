#pragma once
// Siege of a city on the world map: its screen, and two backgrounds, outside and inside the walls. The scenes of the contests
// have these backgrounds, too.

class SiegeView {
public:
  enum class Scenery { None, Outside, Inside };

  void open();   // opens the siege screen for the tapped city
  void leave();  // closes the siege screen and returns to the map
  void end();    // shows the map again, but doesn't close the siege screen
  void show(Scenery scenery);
  void showMapControls();  // shows the controls that were hidden during the siege
};
