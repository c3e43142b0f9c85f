#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/competitions/TournamentStorageData.hpp"

namespace Features::Competitions {

// One member as the board shows him.
struct TournamentRow {
    TournamentMemberData Member;
    int Score = 0; // now
    engine::SpriteHandle Face;
    TournamentRewardData Reward; // of his place
};

}
