#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/raids/FakePlayer.hpp"

namespace Ui {

// Turns the text beside it into the player's own name, once there is one.
class PlayerNameText final : public engine::Component {
public:
    void OnEnabled() override {
        const auto* player = _playerService.Find();
        if (player && !player->Data().Name.empty())
            Get<engine::Text>()->SetText(player->Data().Name);
    }

private:
    engine::Inject<Features::Player::IPlayerService> _playerService;
};

}
