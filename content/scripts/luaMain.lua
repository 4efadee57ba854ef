-- The game runs this script once when it starts, after it has installed any update. Updates can replace functions of the game
-- with hotfix("Class.Function", f).
require "helpers"
