#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/competitions/TournamentStorageData.hpp"
#include "features/competitions/panel/TournamentRow.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/raids/IFakePlayersService.hpp"

namespace Features::Competitions {

// Rivals have the same faces here as in raids.
class TournamentRows final : public engine::Object {
public:
    std::vector<TournamentRow> Of(const TournamentSaveData& run, float progress) const;

private:
    engine::SpriteHandle FaceOf(const TournamentMemberData& member) const;

    engine::Inject<Player::IPlayerService> _playerService;
    engine::Inject<Raids::IFakePlayersService> _fakePlayersService;
};

}
