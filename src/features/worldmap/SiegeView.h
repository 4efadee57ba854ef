#pragma once
// Opens and closes the screen for the siege of a city on the world map. Also shows the background of a siege or of the royal
// contest: outside or inside the walls.

class SiegeView {
public:
  enum class Scenery { None, Outside, Inside };

  void open();   // opens the siege screen for the tapped city
  void leave();  // closes the siege screen and returns to the map
  void end();    // shows the map again, but doesn't close the siege screen
  void show(Scenery scenery);
  void showMapControls();  // shows the controls that were hidden during the siege
};
