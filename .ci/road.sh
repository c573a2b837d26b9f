# Sourced by .ci/play.sh: the way of a new player, as far as the game goes.
