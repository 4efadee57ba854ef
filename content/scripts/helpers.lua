-- Loads the functions and tables that scripts can use besides the game's C++ classes.
require "bundles"
require "events"
require "fields"
require "messages"
require "types"
require "util"
